import { View } from 'react-native';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';

interface ToolStatusTextProps {
  icon: AppIconName;
  tone: Tone;
  title: string;
  detail: string;
}

/** Says how a job is getting on, or why there is nothing to show. */
export const ToolStatusText = ({ icon, tone, title, detail }: ToolStatusTextProps) => (
  <View className="flex-row gap-3">
    <ToneIcon icon={icon} tone={tone} />
    <View className="min-w-0 flex-1 gap-0.5">
      <Text className="text-[15px] font-bold text-ink dark:text-ink-dark">{title}</Text>
      <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">{detail}</Text>
    </View>
  </View>
);
