const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withUniwindConfig } = require('uniwind/metro');
const numberModules = require('./module-numbers');

const config = getDefaultConfig(__dirname);

// Each module runs when something first uses it, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The bundler itself doesn't see when the way changes in which files are transformed. The outcome names the shared
// package's files by their place, and folders side by side share one cache.
config.cacheVersion = createHash('sha1')
  .update(__dirname)
  .update(readFileSync(path.join(__dirname, 'lean-modules.js')))
  .update(readFileSync(path.join(__dirname, '../common/src/index.ts')))
  .digest('hex');

if (process.env.WENDLE_LATER_CODE) config.serializer.createModuleIdFactory = numberModules;

// Other entries, such as the gallery's, take the place of the app's own, so that no bundle of the app holds them.
const start = path.join(__dirname, 'index.js');
const entry = process.env.WENDLE_ENTRY;
const texts = path.join(__dirname, 'i18n');

/**
 * What a browser gets in place of a package's own module: `by` asks for `name`. Without `ours` it gets nothing,
 * because nothing of it is used.
 */
const browserModules = [
  // The router's own record of a tab's history loses the way forward.
  { by: 'expo-router/build/fork/useLinking.js', name: './createMemoryHistory', ours: 'browser-history' },
  { by: 'expo-router/build/qualified-entry.js', name: './head', ours: 'page-head' },
  { by: 'expo-router/build/ExpoRoot.js', name: 'react-native-safe-area-context', ours: 'safe-area' },
  {
    by: 'expo-router/build/react-navigation/native-stack/',
    name: './views/NativeStackView',
    ours: 'screen-stack',
  },
  // A second animation library, for headers.
  { by: 'expo-router/build/react-navigation/elements/', name: './Background' },
  { by: 'expo-router/build/index.js', name: './color' },
  { by: 'expo-router/build/index.js', name: './link' },
  { by: 'uniwind/dist/module/core/web/webUtils.js', name: 'culori', ours: 'browser-colors' },
  {
    by: 'react-native-web/dist/exports/StyleSheet/compiler/',
    name: '/prefixStyles',
    ours: 'unprefixed-styles',
  },
  {
    by: 'react-native-web/dist/vendor/react-native/Batchinator/',
    name: 'InteractionManager',
    ours: 'list-updates',
  },
  // A second set of gestures, for browsers without pointer events.
  { by: 'react-native-gesture-handler/lib/module/', name: 'web_hammer/' },
  { by: '@orpc/shared/dist/index.mjs', name: 'radash' },
  { by: '@solar-icons/react-native/', name: 'react-native-svg', ours: 'icon-shapes' },
];

config.resolver.resolveRequest = (context, name, platform) => {
  const from = context.originModulePath;
  if (entry && from === start) return context.resolveRequest(context, entry, platform);
  // A browser loads the languages one by one, as they are wanted.
  if (platform === 'web' && !entry && name === './language-texts' && from.startsWith(texts))
    return context.resolveRequest(context, './language-texts-by-file', platform);
  if (platform === 'web') {
    const posixFrom = from.split(path.sep).join('/');
    const found = browserModules.find(
      (module) => name.includes(module.name) && posixFrom.includes(module.by),
    );
    if (found?.ours)
      return context.resolveRequest(context, path.join(__dirname, 'platform', found.ours), platform);
    if (found) return { type: 'empty' };
  }
  return context.resolveRequest(context, name, platform);
};

const styled = withUniwindConfig(config, {
  cssEntryFile: './global.css',
  dtsFile: './uniwind-types.d.ts',
});
const resolveStyled = styled.resolver.resolveRequest;

/**
 * In a browser our own elements and styles stand before the toolkit's. They draw those where a page asks much of one,
 * and name them by their file: whoever asks from the same folder by the same name gets the same module.
 */
styled.resolver.resolveRequest = (context, name, platform) => {
  const found = resolveStyled(context, name, platform);
  const ours = (file) => ({ ...found, filePath: path.join(__dirname, 'platform', file) });
  if (/react-native-web.dist.exports.StyleSheet.index\.js$/.test(found.filePath))
    return ours('browser-styles.web.ts');
  const [, element] = /uniwind.dist.module.components.web.(View|Text)\.js$/.exec(found.filePath ?? '') ?? [];
  if (!element) return found;
  if (name.endsWith('/index')) return { ...found, filePath: require.resolve(name) };
  return ours(`browser-${element.toLowerCase()}.web.tsx`);
};

module.exports = styled;
