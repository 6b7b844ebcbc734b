/*
 * Draws the running text of a topic and the plain frames around it. A paragraph is cut into runs
 * at its inline marks, and each run becomes a text nested in the paragraph's own, styled by its
 * marks and its language.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { MixedText } from '@/components/shared/text/mixed-text';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { isJapaneseText, type ProseRun, parseInlineMarks, splitTopicTerm } from '../topic-prose';

/** A paragraph of a topic's texts. Its terms stand out, and its wrong examples are struck through. */
export const TopicProse = ({ text, className }: { text: string; className?: string }) => (
  <Text selectable className={cn('text-[14px] text-ink leading-[22px] dark:text-ink-dark', className)}>
    {parseInlineMarks(text).map((run, index) => (
      <Run key={index} {...run} />
    ))}
  </Text>
);

/**
 * Bold is tested first, so a run that is both bold and italic shows as a term. A term with an
 * empty reading gets no brackets.
 */
function Run({ text, bold, italic }: ProseRun) {
  // Decides what italic means further down: a Japanese run is struck through, any other is
  // slanted.
  const lang = isJapaneseText(text) ? 'ja' : undefined;
  if (bold) {
    // The language is tested again on the term alone, because `lang` was judged on the whole run.
    const { ja, reading } = splitTopicTerm(text);
    return (
      <>
        <Text lang={isJapaneseText(ja) ? 'ja' : undefined} className="font-bold">
          {ja}
        </Text>
        {reading !== '' && (
          <Text lang="ja" className="text-muted dark:text-muted-dark">{`（${reading}）`}</Text>
        )}
      </>
    );
  }
  if (!italic) return <MixedText japanese="">{text}</MixedText>;
  return (
    <Text lang={lang} className={lang ? 'text-muted line-through dark:text-muted-dark' : 'italic'}>
      {text}
    </Text>
  );
}

export const TopicPanel = ({ className, children }: { className?: string; children: ReactNode }) => (
  <SurfaceCard className={cn('p-4', className)}>{children}</SurfaceCard>
);

export const TopicSectionTitle = ({ title, detail }: { title: string; detail?: string }) => (
  <View className="mb-3">
    <Text role="heading" className="font-bold text-[18px] text-ink dark:text-ink-dark">
      {title}
    </Text>
    {detail && <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{detail}</Text>}
  </View>
);
