const worklets = require('react-native-worklets/plugin');
const leanModules = require('./quick-start/lean-modules');

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  // The first preset has the last word on each file.
  const last = { plugins: [leanModules] };
  if (!isBrowser) return { presets: [last, 'babel-preset-expo'] };
  // A browser has one thread: it needs no second copy of each animation's code as text.
  return {
    presets: [last, ['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [[worklets, { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]],
  };
};
