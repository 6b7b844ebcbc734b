import { storedTokensMatchText } from '@wendle/common';
import type { Token } from '@wendle/common/contract';
import { useMemo } from 'react';
import { View } from 'react-native';
import { type FuriganaSettings, visibleRuby } from '@/components/shared/ruby/furigana-mode';
import { buildReaderWords } from '@/components/shared/ruby/reader-words';
import { Text } from '@/components/shared/text/text';
import { wrapGroups } from '../text/wrap-groups';

interface ArticleTitleProps {
  title: string;
  tokens: readonly Token[] | undefined;
  furigana: FuriganaSettings;
}

const TITLE_CLASS = 'text-[27px] font-bold leading-[38px] tracking-[-0.6px] text-ink dark:text-ink-dark';

/** The Japanese title, with readings where the learner wants them. */
export function ArticleTitle({ title, tokens, furigana }: ArticleTitleProps) {
  const groups = useMemo(() => {
    const words = tokens && storedTokensMatchText(tokens, title) ? buildReaderWords(tokens) : [];
    return wrapGroups(words.map(({ surface }) => ({ text: surface }))).map((group) =>
      group.flatMap((index) => words[index]?.ruby ?? []),
    );
  }, [title, tokens]);

  if (!groups.some((parts) => parts.some((part) => visibleRuby(part, furigana)))) {
    return (
      <Text role="heading" lang="ja" className={TITLE_CLASS}>
        {title}
      </Text>
    );
  }
  return (
    <View accessible role="heading" aria-label={title} accessibilityLanguage="ja-JP">
      <View aria-hidden className="flex-row flex-wrap items-end">
        {groups.map((parts, group) => (
          <View key={`${group}:${parts[0]?.text}`} className="flex-row items-end">
            {parts.map((part, index) => (
              <View key={`${index}:${part.text}`} className="items-center">
                <Text
                  lang="ja"
                  numberOfLines={1}
                  className="text-[13px] leading-4 text-muted dark:text-muted-dark"
                >
                  {visibleRuby(part, furigana) ? part.reading : ' '}
                </Text>
                <Text lang="ja" className={TITLE_CLASS}>
                  {part.text}
                </Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}
