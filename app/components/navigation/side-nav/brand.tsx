import { View } from 'react-native';
import appIcon from '@/assets/icon/app-icon-1024.png';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { Image } from '@/platform/image';

export function Brand({ rail }: { rail: boolean }) {
  return (
    <View aria-hidden className={cn('flex-row items-center gap-3', rail ? 'justify-center' : 'px-3')}>
      <Image source={appIcon} style={{ width: 34, height: 34, borderRadius: 9 }} />
      {!rail && (
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          className="font-bold text-[20px] text-ink dark:text-ink-dark"
        >
          Wendle
        </Text>
      )}
    </View>
  );
}
