import { memo, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { WebContainer } from '@/components/shared/layout/web-columns';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { HubTools } from '../tools/hub-tools';
import { TopicGridSection } from '../topics/list/topic-grid-section';
import { DailyCards } from './daily-cards';
import { DictionarySearchEntry } from './dictionary-search-entry';
import { HubAction } from './hub-section';
import { LevelGrid } from './level-grid';
import { openDictionarySearch, openToolEditor } from './open-from-hub';
import { useLearnLevel } from './use-learn-level';
import { useVocabularyHub } from './use-vocabulary-hub';

/** The vocabulary tab of wide windows. */
export const VocabularyWebHome = memo(function VocabularyWebHome() {
  const { vocabulary, vocabularyTopics, widePages, search } = useT();
  const texts = widePages.dictionary;
  const { top } = useSafeAreaInsets();
  const { levels } = useVocabularyHub();
  const learnLevel = useLearnLevel();
  const { width, onLayout } = useContainerWidth();
  return (
    <ScrollView
      className="flex-1 bg-app dark:bg-app-dark"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: top + 28, paddingBottom: 48 }}
    >
      <WebContainer className="gap-10">
        <View className="items-center" onLayout={onLayout}>
          <Text
            role="heading"
            className="text-center font-bold text-[30px] text-ink leading-[40px] dark:text-ink-dark"
          >
            {texts.title}
          </Text>
          <Text className="mt-1 text-center text-[15px] text-muted leading-[22px] dark:text-muted-dark">
            {texts.subtitle}
          </Text>
          <View className="mt-5 w-full max-w-[560px] flex-row items-center gap-3">
            <View className="min-w-0 flex-1">
              <DictionarySearchEntry />
            </View>
            <ChunkyButton size="lg" label={search.inputLabel} onPress={openDictionarySearch} />
          </View>
        </View>
        <View>
          <SectionHead eyebrow={texts.dailyEyebrow} title={texts.dailyTitle} detail={texts.dailyDetail} />
          <DailyCards />
        </View>
        <View>
          <SectionHead eyebrow={texts.levelsEyebrow} title={texts.levelsTitle} detail={texts.levelsDetail} />
          <LevelGrid levels={levels} width={width} onLearn={learnLevel} />
        </View>
        <TopicGridSection
          header={(allTopics) => (
            <SectionHead
              eyebrow={vocabularyTopics.list.title}
              title={vocabularyTopics.shelf.title}
              detail={vocabularyTopics.shelf.subtitle}
              right={allTopics}
            />
          )}
        />
        <View>
          <SectionHead
            eyebrow={texts.toolsEyebrow}
            title={vocabulary.hub.tools.title}
            right={
              <HubAction
                label={vocabulary.hub.tools.edit}
                accessibilityLabel={vocabulary.hub.tools.editLabel}
                onPress={openToolEditor}
              />
            }
          />
          <HubTools />
        </View>
      </WebContainer>
    </ScrollView>
  );
});

interface SectionHeadProps {
  eyebrow: string;
  title: string;
  detail?: string;
  right?: ReactNode;
}

const SectionHead = ({ eyebrow, title, detail, right }: SectionHeadProps) => (
  <View className="mb-4 flex-row items-end gap-4">
    <View className="min-w-0 flex-1">
      <Text className="font-semibold text-[11px] text-brand-dark uppercase tracking-[1.8px] dark:text-brand-light">
        {eyebrow}
      </Text>
      <Text role="heading" className="mt-1 font-bold text-[22px] text-ink leading-[30px] dark:text-ink-dark">
        {title}
      </Text>
      {detail && <Text className="mt-0.5 text-[14px] text-muted dark:text-muted-dark">{detail}</Text>}
    </View>
    {right}
  </View>
);
