/*
 * Shows a single word in the middle, on white or, in dark mode, black.
 */
import { Text, View } from 'react-native';

export default function Home() {
  return (
    <View className="flex-1 items-center justify-center bg-white dark:bg-black">
      <Text className="text-2xl text-red-500">Wendle</Text>
    </View>
  );
}
