const worklets = require('react-native-worklets/plugin');
const lazyDefaultImports = require('./lazy-default-imports');

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  if (!isBrowser) return { presets: ['babel-preset-expo'], plugins: [lazyDefaultImports] };
  // A browser has one thread: it needs no second copy of each animation's code as text.
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [
      [worklets, { omitNativeOnlyData: true, substituteWebPlatformChecks: true }],
      lazyDefaultImports,
    ],
  };
};
