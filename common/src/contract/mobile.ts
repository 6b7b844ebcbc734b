import { type } from '@orpc/contract';
import { get } from './procedure';
import type { MobileConfig } from './records';

export const mobile = {
  config: get.output(type<MobileConfig>()),
};
