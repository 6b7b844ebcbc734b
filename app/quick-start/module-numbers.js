const { isAbsolute, join, relative, sep } = require('node:path');

/**
 * Whole packages and folders that no first page needs. What of them is asked for too early comes at once, and holds
 * up the page until it is there.
 */
const LATER = [
  '@noble/',
  '@radix-ui/',
  'color',
  'expo-haptics/',
  'expo-linking/',
  'hoist-non-react-statics/',
  'query-string/',
  'react-is/',
  'react-native-gesture-handler/',
  'react-native-reanimated/',
  'react-native-worklets/',
  'expo-image/src/utils/thumbhash/',
  'expo-router/assets/',
  'expo-router/build/loaders/',
  'expo-router/build/native-tabs/',
  'expo-router/build/react-navigation/bottom-tabs/',
  'expo-router/build/react-navigation/elements/',
  'expo-router/build/react-navigation/routers/TabRouter',
  'expo-router/build/standard-navigation/',
  'expo-router/build/views/Sitemap',
  'expo/src/dom/',
  'react-native-mmkv/lib/hooks/',
  'react-native-svg/lib/module/lib/extract/transform',
  'react-native-svg/lib/module/xml',
  'react-native-web/dist/exports/CheckBox/',
  'react-native-web/dist/exports/Image',
  'react-native-web/dist/exports/Modal/',
  'react-native-web/dist/exports/Switch/',
  'react-native-web/dist/exports/TextInput/',
  'react-native-web/dist/exports/Touchable',
  'react-native-web/dist/vendor/react-native/Animated/',
  'react-native-web/dist/vendor/react-native/PanResponder/',
  'react-native-web/dist/vendor/react-native/ViewabilityHelper/',
  'react-native-web/dist/vendor/react-native/VirtualizedSectionList/',
];

const packages = join(__dirname, '../../node_modules');

/** Runs before all others, so that it can bring what they need. */
const FIRST = join(__dirname, '../platform/later-code.web.ts');

/** Numbers the modules of a browser build: below zero are those that a start does without. */
exports.numberModules = () => {
  const numbers = new Map([[FIRST, 0]]);
  let start = 0;
  let later = 0;
  return (path) => {
    if (!numbers.has(path)) numbers.set(path, isLater(path) ? --later : ++start);
    return numbers.get(path);
  };
};

function isLater(path) {
  if (!isAbsolute(path)) return false;
  const name = relative(packages, path).split(sep).join('/');
  return LATER.some((folder) => name.startsWith(folder));
}
