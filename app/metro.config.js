const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');

const config = getDefaultConfig(__dirname);

// The gallery shows the shared components on pages of their own. It takes the place of the app's entry, so
// that no bundle of the app holds it.
if (process.env.WENDLE_GALLERY) {
  const start = path.join(__dirname, 'index.js');
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, context.originModulePath === start ? './gallery/entry' : name, platform);
}

module.exports = withUniwindConfig(config, {
  cssEntryFile: './global.css',
  dtsFile: './uniwind-types.d.ts',
});
