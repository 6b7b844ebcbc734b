import { readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildAndroidApp } from './build-android';
import { buildBrowserApp, buildGallery } from './build-browser';
import { findChromium } from './find-chromium';
import { type RunResult, rootFolder, run } from './run';

interface Step {
  name: string;
  work: () => Promise<RunResult & { count?: number }>;
}

const appFolder = join(rootFolder, 'app');
const scratch = join(tmpdir(), `wendle-test-${process.pid}`);
const production = { ...process.env, CI: '1', NODE_ENV: 'production' };

const stages: Step[][] = [
  [
    { name: 'types', work: () => run('npm', ['run', '-s', 'types']) },
    { name: 'lint', work: () => run('npm', ['run', '-s', 'lint']) },
    { name: 'unit tests', work: runUnitTests },
  ],
  [
    { name: 'browser build', work: () => settle(buildBrowserApp().then(buildGallery)) },
    { name: 'Android bundle', work: buildAndroidApp },
  ],
  [
    { name: 'Android project', work: generateAndroidProject },
    { name: 'phone journeys', work: () => runJourneys('e2e/phone') },
    {
      name: 'journeys',
      work: async () =>
        runJourneys('e2e', {
          WENDLE_CHROMIUM: await findChromium(),
          WENDLE_WORKERS: String(Math.max(1, Math.floor(availableParallelism() / 2))),
        }),
    },
  ],
];

/** What the generated project's files must say. */
const ANDROID_PROJECT = {
  'src/main/AndroidManifest.xml': [
    'android:scheme="wendle"',
    'REQUEST_INSTALL_PACKAGES',
    'AudioControlsService',
  ],
  'build.gradle': ['signingConfig signingConfigs.release'],
};

const passed: string[] = [];
let tests = 0;
for (const stage of stages) {
  const results = await Promise.all(
    stage.map(async (step) => {
      const start = Date.now();
      const result = await step.work();
      console.log(
        `${result.ok ? 'ok    ' : 'FAILED'} ${step.name} (${Math.round((Date.now() - start) / 1000)} s)`,
      );
      return { step, result };
    }),
  );
  const failures = results.filter(({ result }) => !result.ok);
  for (const { step, result } of failures) console.error(`\n=== ${step.name}\n${result.output}`);
  for (const { step, result } of results) {
    if (!result.ok) continue;
    tests += result.count ?? 1;
    passed.push(result.count === undefined ? step.name : `${result.count} ${step.name}`);
  }
  if (failures.length > 0) {
    rmSync(scratch, { recursive: true, force: true });
    console.error(`\nFailed: ${failures.map(({ step }) => step.name).join(', ')}`);
    process.exit(1);
  }
}
rmSync(scratch, { recursive: true, force: true });
console.log(`${tests} passed, 0 failed`);
console.log(`Passed: ${passed.join(', ')}`);

async function runUnitTests(): Promise<RunResult & { count?: number }> {
  const report = join(scratch, 'unit.json');
  const result = await run('npx', [
    'vitest',
    'run',
    '--reporter=default',
    '--reporter=json',
    `--outputFile=${report}`,
  ]);
  return result.ok ? { ...result, count: readCount(report, 'numPassedTests') } : result;
}

/** The native project is made from the app's settings; a setting that no longer fits a package fails here. */
async function generateAndroidProject(): Promise<RunResult> {
  const result = await run('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install', '--clean'], {
    cwd: appFolder,
    env: production,
  });
  if (!result.ok) return result;
  const missing = Object.entries(ANDROID_PROJECT).flatMap(([file, parts]) => {
    const text = readFileSync(join(appFolder, 'android/app', file), 'utf8');
    return parts.filter((part) => !text.includes(part)).map((part) => `${file} lacks ${part}`);
  });
  return missing.length === 0 ? result : { ok: false, output: missing.join('\n') };
}

async function runJourneys(
  folder: string,
  settings: Record<string, string> = {},
): Promise<RunResult & { count?: number }> {
  const report = join(scratch, folder, 'journeys.json');
  const result = await run('npx', ['playwright', 'test', '--config', folder, '--reporter=list,json'], {
    env: { ...process.env, PLAYWRIGHT_JSON_OUTPUT_NAME: report, ...settings },
  });
  return result.ok ? { ...result, count: readCount(report, 'expected') } : result;
}

function readCount(report: string, name: string): number {
  const match = new RegExp(`"${name}": ?(\\d+)`).exec(readFileSync(report, 'utf8'));
  return Number(match?.[1] ?? 0);
}

async function settle(work: Promise<void>): Promise<RunResult> {
  try {
    await work;
    return { ok: true, output: '' };
  } catch (error) {
    return { ok: false, output: error instanceof Error ? error.message : String(error) };
  }
}
