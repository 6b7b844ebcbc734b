import '../global.css';
import '@orpc/client';
import '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import 'expo-audio';
import 'expo-blur';
import 'expo-font';
import 'expo-image';
import 'expo-localization';
import 'expo-router';
import 'expo-status-bar';
import { Text } from 'react-native';
import 'react-native-gesture-handler';
import 'react-native-mmkv';
import 'react-native-reanimated';
import 'react-native-safe-area-context';
import 'react-native-svg';

/** The packages that the app starts with, and one word: what a start costs before the app does anything. */
registerRootComponent(() => <Text testID="empty-app">Wendle</Text>);
