/*
 * Lays out the level test: the current level, the last result and any offer to change level, then
 * the test itself, then a grid for choosing a level by hand. useLevelTest supplies the state and
 * the actions, and useLevelTestSteps scrolls to each new step. One action, advance, serves the
 * main button in all its states as well as the enter key.
 */
import { isJlptLevel, JLPT_LEVEL_LONG_LABELS } from '@wendle/common';
import { type RefObject, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { useKeyCommands } from '@/components/shared/keyboard/key-commands';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { SignInGate } from '../auth/sign-in-gate';
import { LevelChoiceGrid } from '../today/level-choice-grid';
import { CurrentLevelCard } from './current-level-card';
import { LevelSyncCard } from './level-sync-card';
import { LevelTestBatch } from './level-test-batch';
import { LevelTestResultCard } from './level-test-result-card';
import { useLevelTestSteps } from './level-test-step';
import { useLevelTest } from './use-level-test';

export function LevelTestScreen() {
  const { title, subtitle, signInTitle, signInDetail } = useT().levelTest;
  // Made out here because StackScreen owns the scroll view, while the content inside is what moves
  // it.
  const scroll = useRef<ScrollView>(null);
  return (
    <StackScreen title={title} subtitle={subtitle} scrollRef={scroll}>
      <SignInGate title={signInTitle} detail={signInDetail} icon="level-test">
        <LevelTestContent scroll={scroll} />
      </SignInGate>
    </StackScreen>
  );
}

/**
 * The test's hooks live in a component below SignInGate, so they don't run before the gate draws
 * its children.
 */
function LevelTestContent({ scroll }: { scroll: RefObject<ScrollView | null> }) {
  const texts = useT().levelTest;
  const test = useLevelTest();
  const { batch, result, profile, syncOffer, savingLevel, busy, advance } = test;
  // Both refs have to be attached below: the section's place is measured against the content, and
  // without either of them the screen scrolls to the top.
  const { content, section, step } = useLevelTestSteps(scroll, batch, result !== null);

  const readingLevel = profile?.articleReadingLevel ?? null;
  const assessedLevel = profile?.assessedJlptLevel ?? undefined;
  // The level chosen for reading goes before the assessed one: with N3 chosen and N4 assessed, the
  // card shows N3. With neither, isJlptLevel fails and the text for an unset level is shown.
  const level = readingLevel ?? assessedLevel;
  const levelLabel = isJlptLevel(level) ? JLPT_LEVEL_LONG_LABELS[level] : texts.notSet;

  // The batch is asked first, so a round on the screen is submitted even if there is a result as
  // well.
  const next: { label: string; icon: AppIconName } = batch
    ? { label: texts.submitRound, icon: 'checkmark-circle' }
    : result
      ? { label: texts.retake, icon: 'refresh-outline' }
      : { label: texts.start, icon: 'play-solid' };
  // The key doesn't pass through the button, so busy has to be checked here too. It is tied to the
  // focus so that a screen left mounted out of sight doesn't act on it.
  useKeyCommands([{ input: 'enter', title: next.label, onPress: () => busy || advance() }], {
    enabled: useScreenFocused(),
  });

  // Without a profile the card shows a dash in place of the text for an unset level, and the grid
  // is disabled.
  return (
    // Reaches over the column's own padding, so that a place within it is one within the scroll view.
    <View ref={content} className="-mt-2 gap-4 pt-2">
      <CurrentLevelCard label={profile ? levelLabel : '—'} />
      {result && <LevelTestResultCard result={result} />}
      {syncOffer && (
        <LevelSyncCard
          offer={syncOffer}
          saving={savingLevel}
          onAccept={test.acceptSync}
          onKeep={test.keepLevel}
        />
      )}
      <LatePressGuard ref={section} step={step} className="gap-3">
        <SectionHeading>{texts.vocabularyTest}</SectionHeading>
        {batch ? (
          <LevelTestBatch batch={batch} choices={test.choices} onToggle={test.toggleWord} />
        ) : (
          <Text className="text-[14px] text-muted leading-[21px] dark:text-muted-dark">{texts.intro}</Text>
        )}
        <ChunkyButton size="lg" {...next} loading={busy} onPress={advance} />
      </LatePressGuard>
      <View className="gap-3">
        <SectionHeading>{texts.manual}</SectionHeading>
        <LevelChoiceGrid
          selectedLevel={readingLevel}
          assessedLevel={assessedLevel}
          disabled={savingLevel || !profile}
          onSelect={test.selectReadingLevel}
        />
      </View>
    </View>
  );
}

const SectionHeading = ({ children }: { children: string }) => (
  <Text role="heading" className="mt-2 font-bold text-[17px] text-ink dark:text-ink-dark">
    {children}
  </Text>
);
