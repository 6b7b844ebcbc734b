import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { MobileConfig } from '@wendle/common/contract';
import { forAnyone } from './implement';

export const mobile = {
  /** Read afresh from `mobile-config.json` in the data folder, so that an update can be tried while the server runs. */
  config: forAnyone.app.mobile.config.handler(async ({ context }): Promise<MobileConfig> => {
    const path = join(context.settings.dataFolder, 'mobile-config.json');
    const text = await readFile(path, 'utf8').catch(() => '{}');
    return { ...DEFAULTS, ...JSON.parse(text) };
  }),
};

const DEFAULTS: MobileConfig = {
  minSupportedVersion: '0.0.0',
  latestVersion: '0.0.0',
  storeUrl: null,
  features: {},
  capabilities: { vocabularyArticles: true },
};
