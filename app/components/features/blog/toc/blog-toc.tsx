import { View } from 'react-native';
import { SideSection } from '@/components/shared/layout/web-columns';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { BlogTocHeading } from './blog-toc-headings';

interface BlogTocProps {
  headings: readonly BlogTocHeading[];
  active: number;
  onJump: (index: number) => void;
}

export function BlogToc({ headings, active, onJump }: BlogTocProps) {
  return (
    <SideSection title={useT().wideNav.blogOnThisPage}>
      <View className="border-line border-l dark:border-line-dark">
        {headings.map(({ index, text }) => {
          const isActive = index === active;
          return (
            <Pressable
              key={index}
              role="link"
              aria-selected={isActive}
              onPress={() => onJump(index)}
              className="py-1.5 pl-4 active:opacity-60"
            >
              {isActive && <View className="absolute inset-y-1.5 -left-px w-0.5 rounded-pill bg-brand" />}
              <Text
                numberOfLines={2}
                className={cn(
                  'text-[14px] leading-[20px]',
                  isActive ? 'font-semibold text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
                )}
              >
                {text}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </SideSection>
  );
}
