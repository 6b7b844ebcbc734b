const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');
const { numberModules } = require('./quick-start/module-numbers');
const { checkReplacedModules, replaceElements, replaceModules } = require('./quick-start/replaced-modules');

const config = getDefaultConfig(__dirname);

// Each module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The bundler itself doesn't see when the way changes in which files are transformed. The outcome holds the settings,
// and names the shared package's files by their place; folders side by side share one cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha1')
  .update(__dirname)
  .update(JSON.stringify(settings.sort()))
  .update(readFileSync(path.join(__dirname, 'quick-start/lean-modules.js')))
  .update(readFileSync(path.join(__dirname, '../common/src/index.ts')))
  .digest('hex');

if (process.env.WENDLE_QUICK_START) {
  config.serializer.createModuleIdFactory = numberModules;
  config.serializer.experimentalSerializerHook = checkReplacedModules;
}

// Other entries, such as the gallery's, take the place of the app's own, so that no bundle of the app holds them.
const start = path.join(__dirname, 'index.js');
const entry = process.env.WENDLE_ENTRY;
const texts = path.join(__dirname, 'i18n');

config.resolver.resolveRequest = replaceModules((context, name, platform) => {
  const from = context.originModulePath;
  if (entry && from === start) return context.resolveRequest(context, entry, platform);
  // A browser loads the languages one by one, as they are wanted.
  if (platform === 'web' && !entry && name === './language-texts' && from.startsWith(texts))
    return context.resolveRequest(context, './language-texts-by-file', platform);
  return context.resolveRequest(context, name, platform);
});

const styled = withUniwindConfig(config, {
  cssEntryFile: './global.css',
  dtsFile: './uniwind-types.d.ts',
});
styled.resolver.resolveRequest = replaceElements(styled.resolver.resolveRequest);

module.exports = styled;
