import { View } from 'react-native';
import { useT } from '@/i18n';
import { AppIcon } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
import { Badge } from '../status/badge';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { toneClasses } from '../theme/tone';
import {
  type BlockHighlight,
  type ComparisonSelection,
  type CorrespondenceRow,
  toneFor,
} from './comparison-highlight';

interface ComparisonLinkRowsProps {
  rows: readonly CorrespondenceRow[];
  highlight: BlockHighlight;
  onSelect: (tapped: ComparisonSelection) => void;
}

/** What corresponds to what, in words. */
export function ComparisonLinkRows({ rows, highlight, onSelect }: ComparisonLinkRowsProps) {
  const { kinds, link, noMatch } = useT().toolScreens.document;
  return (
    <View className="gap-1">
      {rows.map(({ linkIndex, kind, note, source, target }) => {
        const tone = toneFor(linkIndex);
        const selected = highlight.links.has(linkIndex);
        return (
          <Pressable
            key={linkIndex}
            role="button"
            aria-selected={selected}
            aria-label={link(source || noMatch, target || noMatch, kinds[kind], note)}
            onPress={() => onSelect({ side: 'link', index: linkIndex })}
            className={cn(
              'min-h-11 justify-center rounded-[12px] px-2.5 py-2',
              selected ? toneClasses[tone].soft : 'bg-elevated dark:bg-elevated-dark',
            )}
          >
            <View className="flex-row items-center gap-2">
              <View className="min-w-0 flex-1 flex-row items-center gap-2">
                <View className="max-w-[50%]">
                  <Text
                    lang={source ? 'ja' : undefined}
                    numberOfLines={2}
                    className={cn('text-[14px] font-semibold', textColor(source))}
                  >
                    {source || noMatch}
                  </Text>
                </View>
                <AppIcon name="arrow-forward" size={14} color="subtle" />
                <Text numberOfLines={2} className={cn('min-w-0 flex-1 text-[14px]', textColor(target))}>
                  {target || noMatch}
                </Text>
              </View>
              <Badge label={kinds[kind]} tone={tone} weight="semibold" />
            </View>
            {note !== '' && (
              <Text className="mt-0.5 text-[12px] leading-[18px] text-muted dark:text-muted-dark">
                {note}
              </Text>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

const textColor = (text: string) =>
  text ? 'text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark';
