const path = require('node:path');

/** A build doesn't check styles, but would load what does. */
const STYLE_CHECKS = { by: 'react-native-web/dist/exports/StyleSheet/index.js', name: './validate' };

/**
 * What a browser gets in place of a package's own module: `by` asks for `name`. Without `ours` it gets nothing,
 * because nothing of it is used.
 */
const REPLACED = [
  // These mend faults, and have nothing to do with a quick start.
  {
    by: 'expo-router/build/fork/useLinking.js',
    name: './createMemoryHistory',
    ours: 'platform/browser-history',
  },
  {
    by: 'react-native-web/dist/vendor/react-native/Batchinator/',
    name: 'InteractionManager',
    ours: 'platform/list-updates',
  },

  { by: 'expo-router/build/qualified-entry.js', name: './head', ours: 'quick-start/page-head' },
  { by: 'expo-router/build/ExpoRoot.js', name: 'react-native-safe-area-context', ours: 'platform/safe-area' },
  {
    by: 'expo-router/build/react-navigation/native-stack/',
    name: './views/NativeStackView',
    ours: 'quick-start/screen-stack',
  },
  // A second animation library, for headers.
  { by: 'expo-router/build/react-navigation/elements/', name: './Background' },
  { by: 'expo-router/build/index.js', name: './color' },
  { by: 'expo-router/build/index.js', name: './link' },
  { by: 'expo-modules-core/src/polyfill/', name: '/uuid/' },
  // Tool bars that only an iPhone has.
  { by: 'expo-router/build/layouts/', name: '/toolbar' },
  { by: 'uniwind/dist/module/core/web/webUtils.js', name: 'culori', ours: 'quick-start/browser-colors' },
  {
    by: 'react-native-web/dist/exports/StyleSheet/compiler/',
    name: '/prefixStyles',
    ours: 'quick-start/unprefixed-styles',
  },
  ...(process.env.NODE_ENV === 'production' ? [STYLE_CHECKS] : []),
  // A second set of gestures, for browsers without pointer events.
  { by: 'react-native-gesture-handler/lib/module/', name: 'web_hammer/' },
  { by: '@orpc/shared/dist/index.mjs', name: 'radash' },
  { by: '@solar-icons/react-native/', name: 'react-native-svg', ours: 'platform/icon-shapes' },
];

/** Our own elements stand before the toolkit's, to which those of the styling package lead. */
const ELEMENTS = {
  'uniwind/dist/module/components/web/View.js': 'quick-start/browser-view.web.tsx',
  'uniwind/dist/module/components/web/Text.js': 'quick-start/browser-text.web.tsx',
};

const appFolder = path.join(__dirname, '..');
const waiting = new Set([...REPLACED, ...Object.keys(ELEMENTS)]);

/** Resolves like the given function, except for what is replaced in a browser. */
exports.replaceModules = (resolve) => (context, name, platform) => {
  const from = withSlashes(context.originModulePath);
  const replaced =
    platform === 'web' && REPLACED.find((module) => name.includes(module.name) && from.includes(module.by));
  if (!replaced) return resolve(context, name, platform);
  waiting.delete(replaced);
  return replaced.ours ? resolve(context, path.join(appFolder, replaced.ours), platform) : { type: 'empty' };
};

/** The same for the elements, which are known by the file that was found. */
exports.replaceElements = (resolve) => (context, name, platform) => {
  const found = resolve(context, name, platform);
  const file = found.filePath && withSlashes(found.filePath);
  const element = file && Object.keys(ELEMENTS).find((place) => file.endsWith(place));
  if (!element) return found;
  // Ours ask for the toolkit's by this name.
  if (name.endsWith('/index')) return { ...found, filePath: require.resolve(name) };
  waiting.delete(element);
  return { ...found, filePath: path.join(appFolder, ELEMENTS[element]) };
};

/** Packages change their inner files without a word: the build of the whole app must have met every one of these. */
exports.checkReplacedModules = () => {
  if (waiting.size === 0) return;
  const names = [...waiting].map((module) => (module.name ? `${module.name} of ${module.by}` : module));
  throw new Error(`app/quick-start/replaced-modules.js replaces what nobody asks for:\n${names.join('\n')}`);
};

const withSlashes = (file) => file.split(path.sep).join('/');
