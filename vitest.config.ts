import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const appRoot = fileURLToPath(new URL('./app', import.meta.url));

// Where the links in tests lead.
process.env.EXPO_PUBLIC_SITE_URL = 'https://wendle.example';

export default defineConfig({
  test: {
    projects: [
      {
        test: { name: 'common', include: ['common/src/**/*.test.ts'], environment: 'node' },
      },
      {
        test: {
          name: 'server',
          include: ['server/**/*.test.ts'],
          environment: 'node',
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
      {
        resolve: {
          alias: [
            { find: /^@\//, replacement: `${appRoot}/` },
            { find: /^react-native$/, replacement: 'react-native-web' },
            { find: /^react-native-web\/dist\/exports/, replacement: 'react-native-web/dist/cjs/exports' },
            { find: /^react-native-web\/dist\/modules/, replacement: 'react-native-web/dist/cjs/modules' },
            { find: /^@wendle\/common$/, replacement: `${appRoot}/../common/src/index.ts` },
          ],
          extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
        },
        define: { __DEV__: 'true' },
        test: {
          name: 'app',
          include: ['app/**/*.test.{ts,tsx}'],
          environment: 'happy-dom',
          css: { include: /\?raw$/ },
          server: { deps: { inline: ['uniwind'] } },
          setupFiles: [`${appRoot}/test-setup.ts`],
        },
      },
    ],
  },
});
