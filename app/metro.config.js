const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');

const config = getDefaultConfig(__dirname);

// Each module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Other entries, such as the gallery's, take the place of the app's own, so that no bundle of the app holds them.
const entry = process.env.WENDLE_ENTRY;
if (entry) {
  const start = path.join(__dirname, 'index.js');
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, context.originModulePath === start ? entry : name, platform);
}

module.exports = withUniwindConfig(config, {
  cssEntryFile: './global.css',
  dtsFile: './uniwind-types.d.ts',
});
