/*
 * Lists a post's questions as numbered cards that open on a press. BlogQuestions gives the order
 * and the numbers, while each QuestionRow holds its own open state, so several answers can be open
 * together.
 */
import type { BlogPage } from '@wendle/common/contract';
import { useState } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { SectionTitle } from './section-title';

type Question = BlogPage['post']['questions'][number];

export function BlogQuestions({ questions }: { questions: readonly Question[] }) {
  const { post } = useT().blog;
  // Stands after useT, since hooks must run in the same order for an empty list too.
  if (questions.length === 0) return null;
  // The key joins position and text, so repeated questions stay distinct and another question in
  // the same place starts closed.
  return (
    <View>
      <SectionTitle>{post.questions}</SectionTitle>
      <View className="mt-3 gap-2.5">
        {questions.map((question, index) => (
          <QuestionRow key={`${index} ${question.question}`} number={index + 1} {...question} />
        ))}
      </View>
    </View>
  );
}

function QuestionRow({ number, question, answer }: Question & { number: number }) {
  const [expanded, setExpanded] = useState(false);
  // Numbers are padded to two digits, 3 as 03 and 12 as it is, and tabular figures keep them
  // equally wide so that the questions line up. The answer is mounted only while open.
  return (
    <SurfaceCard>
      <Pressable
        role="button"
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        className="flex-row items-center gap-3 p-4 active:opacity-70"
      >
        <Text
          className="font-bold text-[13px] text-brand-dark dark:text-brand-light"
          style={{ fontVariant: ['tabular-nums'] }}
        >
          {String(number).padStart(2, '0')}
        </Text>
        <Text className="min-w-0 flex-1 font-semibold text-[15px] text-ink leading-[22px] dark:text-ink-dark">
          {question}
        </Text>
        <AppIcon name={expanded ? 'chevron-up' : 'chevron-down'} size={18} color="subtle" />
      </Pressable>
      {expanded && (
        <View className="mx-4 border-line border-t py-4 dark:border-line-dark">
          <Text className="text-[15px] text-muted leading-[24px] dark:text-muted-dark">{answer}</Text>
        </View>
      )}
    </SurfaceCard>
  );
}
