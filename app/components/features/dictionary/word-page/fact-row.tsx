import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';

interface FactRowProps {
  label: string;
  hint?: string;
  children: ReactNode;
}

export const FactRow = ({ label, hint, children }: FactRowProps) => (
  <View
    accessible={hint !== undefined}
    accessibilityHint={hint}
    className="flex-row items-start gap-4 px-4 py-2.5"
  >
    <Text className="max-w-[40%] text-[14px] text-muted leading-[24px] dark:text-muted-dark">{label}</Text>
    <View className="min-w-0 flex-1 flex-row flex-wrap justify-end gap-1">{children}</View>
  </View>
);

interface FactProps {
  label: string;
  lang?: string;
  value: string;
  /** After the value. */
  children?: ReactNode;
}

export const Fact = ({ label, lang, value, children }: FactProps) => (
  <FactRow label={label}>
    <Text
      lang={lang}
      selectable
      className="text-right font-semibold text-[14px] text-ink leading-[24px] dark:text-ink-dark"
    >
      {value}
    </Text>
    {children}
  </FactRow>
);
