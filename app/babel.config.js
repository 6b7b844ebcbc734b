const worklets = require('react-native-worklets/plugin');

module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  if (!isBrowser) return { presets: ['babel-preset-expo'] };
  // A browser has one thread: it needs no second copy of each animation's code as text.
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [[worklets, { omitNativeOnlyData: true, substituteWebPlatformChecks: true }]],
  };
};
