const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');

const config = getDefaultConfig(__dirname);

// Each module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Other entries, such as the gallery's, take the place of the app's own, so that no bundle of the app holds them.
const start = path.join(__dirname, 'index.js');
const entry = process.env.WENDLE_ENTRY;
const texts = path.join(__dirname, 'i18n');

config.resolver.resolveRequest = (context, name, platform) => {
  const from = context.originModulePath;
  if (entry && from === start) return context.resolveRequest(context, entry, platform);
  // A browser loads the languages one by one, as they are wanted.
  if (platform === 'web' && !entry && name === './language-texts' && from.startsWith(texts))
    return context.resolveRequest(context, './language-texts-by-file', platform);
  // The router's own record of a tab's history loses the way forward.
  if (
    name === './createMemoryHistory' &&
    from.endsWith(path.join('expo-router', 'build', 'fork', 'useLinking.js'))
  ) {
    return context.resolveRequest(context, path.join(__dirname, 'platform/browser-history'), platform);
  }
  return context.resolveRequest(context, name, platform);
};

module.exports = withUniwindConfig(config, {
  cssEntryFile: './global.css',
  dtsFile: './uniwind-types.d.ts',
});
