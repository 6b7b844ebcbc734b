const { isAbsolute, join, relative, sep } = require('node:path');

/**
 * Packages, folders and files that no first page needs. What of them is asked for too early comes at once, and holds
 * up the page until it is there.
 */
const LATER = [
  'app/components/features/celebration/celebration-body',
  'common/src/vocabulary/part-of-speech-labels',
  'node_modules/@noble/',
  'node_modules/@radix-ui/',
  'node_modules/color',
  'node_modules/expo-haptics/',
  'node_modules/expo-linking/',
  'node_modules/hoist-non-react-statics/',
  'node_modules/react-is/',
  'node_modules/react-native-gesture-handler/',
  'node_modules/react-native-reanimated/',
  'node_modules/react-native-safe-area-context/',
  'node_modules/react-native-worklets/',
  'node_modules/expo/src/dom/',
  'node_modules/expo-router/assets/',
  'node_modules/expo-router/build/loaders/',
  'node_modules/expo-router/build/native-tabs/',
  'node_modules/expo-router/build/react-navigation/bottom-tabs/',
  'node_modules/expo-router/build/react-navigation/elements/',
  'node_modules/expo-router/build/standard-navigation/',
  'node_modules/react-native-mmkv/lib/hooks/',
  'node_modules/react-native-svg/lib/module/lib/extract/transform',
  'node_modules/react-native-svg/lib/module/xml',
];

/** Folders of which a first page needs a part. What else is in them comes later, by how its name begins. */
const LATER_FILES = {
  'app/components/features/auth/':
    /^(?!auth-drawer-(context|provider)|guest-|use-auth-prompt|use-feature-gate)/,
  'app/components/features/updates/': /^(?!app-update-gate)/,
  'app/components/shared/keyboard/': /^(?!key-command)/,
  'app/components/shared/sheet/': /^(?!drawer-layer|shared-touches|sheet\.|swipe-dismiss-drawer)/,
  'app/i18n/en/':
    /^(dictionary|feedback|kana|reader|sentence|settings|strokes|tool|topic|typing|update|vocabulary-|widgets|worksheet)/,
  'app/lib/notifications/': /^(?!notification-service|opened-notifications)/,
  'node_modules/@solar-icons/react-native/dist/icons/':
    /^(bold\/(pause|star)|line-|linear\/(album|bell|bolt|bug|copy|document|full|global|headphones|keyboard|link|lock|magic|medal|microphone|moon|notebook|pause|pen-new|rewind|settings|share|shield|skip|sound|speaker|speedometer|star\.|text|translation|trash|user|volume|widget))/,
  'node_modules/expo-image/src/utils/': /^(?!blurhash\/use|resolveSources)/,
  'node_modules/expo-router/build/link/':
    /^(?!href|linking|preview\/(Link|PreviewRoute)|useLoaded|zoom\/(Zoom|zoom-.*-prov))/,
  'node_modules/expo-router/build/react-navigation/core/': /^(get(Path|State)From|StaticNavigation)/,
  'node_modules/expo-router/build/react-navigation/native/':
    /^(?!index|Linking|Locale|theming|types|Unhandled)/,
  'node_modules/expo-router/build/react-navigation/routers/': /^(Drawer|Tab)Router/,
  'node_modules/expo-router/build/views/': /^(?!Protected|RootUnmatched|Screen|Splash|Suspense|Try)/,
  'node_modules/react-native-screens/lib/module/components/': /^(?!tabs)/,
  'node_modules/react-native-web/dist/exports/':
    /^(Accessibility|Button|CheckBox|Clipboard|Image|Interaction|Keyboard|Linking|Modal|Picker|Progress|Share|Switch|Text\/index|TextInput|Touchable)/,
  'node_modules/react-native-web/dist/vendor/react-native/':
    /^(Animated|LayoutAnimation|PanResponder|SectionList|TouchHistory|ViewabilityHelper|VirtualizedSectionList)/,
};

const root = join(__dirname, '../..');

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
  const name = relative(root, path).split(sep).join('/');
  return (
    LATER.some((folder) => name.startsWith(folder)) ||
    Object.entries(LATER_FILES).some(
      ([folder, files]) => name.startsWith(folder) && files.test(name.slice(folder.length)),
    )
  );
}
