/*
 * Lays out the prose of a topic in titled sections: what it is about, advice for learning it,
 * words that are easily confused, classroom activities and subtopics. The first section is always
 * there, and each of the others appears only if its list has entries. The small helpers give the
 * sections and note titles one look, and the only state is whether the classroom part is unfolded.
 */
import type { TopicDetail } from '@wendle/common/contract';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { MixedText } from '@/components/shared/text/mixed-text';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { quotedJapanese } from '../topic-prose';
import { TopicPanel, TopicProse, TopicSectionTitle } from './topic-prose';

/** What there is to know of a topic beside its words. */
export function TopicNotes({ detail }: { detail: TopicDetail }) {
  const texts = useT().vocabularyTopics.detail;
  // The direct answer leads the introduction as its first paragraph. Paragraphs are keyed by
  // position because they have nothing else to go by, whereas advice, confusables and activities
  // are keyed by title, so titles must differ within each of those lists.
  const { directAnswer, intro, howToLearn, confusables, classroom, subtopics } = detail;
  return (
    <View className="gap-7">
      <Section title={texts.about}>
        <TopicPanel className="gap-3">
          {[directAnswer, ...intro].map((paragraph, index) => (
            <TopicProse key={index} text={paragraph} />
          ))}
        </TopicPanel>
      </Section>
      {howToLearn.length > 0 && (
        <Section title={texts.howToLearn}>
          {howToLearn.map(({ title, body }, index) => (
            <TopicPanel key={title} className="flex-row gap-3">
              <View className="size-7 items-center justify-center rounded-full bg-brand-soft dark:bg-brand-soft-dark">
                <Text className="font-bold text-[13px] text-brand-dark dark:text-brand-light">
                  {index + 1}
                </Text>
              </View>
              <View className="min-w-0 flex-1">
                <NoteTitle title={title} />
                <TopicProse text={body} />
              </View>
            </TopicPanel>
          ))}
        </Section>
      )}
      {confusables.length > 0 && (
        <Section title={texts.confusables}>
          {confusables.map(({ title, body }) => (
            <TopicPanel key={title}>
              <NoteTitle title={title} />
              <TopicProse text={body} />
            </TopicPanel>
          ))}
        </Section>
      )}
      {classroom.length > 0 && <Classroom activities={classroom} />}
      {subtopics.length > 0 && (
        <Section title={texts.subtopics}>
          <View className="flex-row flex-wrap gap-2">
            {subtopics.map(({ key, labelJa, label }) => (
              <Badge key={key} size="md" weight="semibold" label={`${labelJa} ${label}`} japanese={labelJa} />
            ))}
          </View>
        </Section>
      )}
    </View>
  );
}

/**
 * Spaces its children evenly below the title. The gap lies between the children, so a section with
 * a single panel gets no extra room.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <TopicSectionTitle title={title} />
    <View className="gap-3">{children}</View>
  </View>
);

/**
 * A title may mix Japanese with the reader's language. quotedJapanese picks the Japanese out of
 * it, and MixedText is given that beside the full title. Shared by the advice, the confusables and
 * the classroom activities.
 */
const NoteTitle = ({ title }: { title: string }) => (
  <MixedText
    japanese={quotedJapanese(title)}
    className="mb-1 font-bold text-[15px] text-ink leading-[22px] dark:text-ink-dark"
  >
    {title}
  </MixedText>
);

/** For teachers, and folded away from everybody else. */
function Classroom({ activities }: { activities: TopicDetail['classroom'] }) {
  // The caller leaves this out when there are no activities, so the heading doesn't open onto
  // nothing.
  const texts = useT().vocabularyTopics.detail;
  // Folded at first, and the activities are mounted only while it is open. The state lives in this
  // component, so it is folded again whenever the notes are mounted anew, as happens on a phone
  // after a visit to another segment.
  const [open, setOpen] = useState(false);
  return (
    <View className="gap-3">
      <Pressable
        role="button"
        aria-label={texts.classroom}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        className="min-h-12 flex-row items-center gap-2 rounded-card border border-line bg-elevated px-4 py-2.5 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
      >
        <Text className="shrink font-bold text-[15px] text-ink dark:text-ink-dark">{texts.classroom}</Text>
        <Badge label={texts.forTeachers} tone="info" />
        <View className="ml-auto">
          <AppIcon name={open ? 'chevron-up' : 'chevron-down'} size={17} color="subtle" />
        </View>
      </Pressable>
      {open &&
        activities.map(({ title, levels, minutes, body }) => (
          <TopicPanel key={title}>
            <NoteTitle title={title} />
            <View className="mb-2 flex-row flex-wrap gap-2">
              <Badge label={texts.dialogueLevel(levels)} tone="success" />
              <Badge label={texts.minutes(minutes)} tone="info" />
            </View>
            <TopicProse text={body} />
          </TopicPanel>
        ))}
    </View>
  );
}
