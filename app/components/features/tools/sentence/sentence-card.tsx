/*
 * Shows one built text with readings, marks and a sound button, then its translation, actions,
 * next steps, target words and a closing line of facts. Marks and readings are derived together
 * from the result and its output. A press on the text goes from offset to token to dictionary
 * lookup, and the target words join that path at its last step. Furigana visibility, the sound and
 * the making of another text belong to the parent and are reached through props, while sharing and
 * moving on to a next step are handled here.
 */
import { getLanguageLabel } from '@wendle/common';
import type { SentenceJob, SentenceOutput } from '@wendle/common/contract';
import { router } from 'expo-router';
import { useMemo } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Pressable } from '@/components/shared/press/pressable';
import { exampleRubyLines } from '@/components/shared/ruby/example-ruby-lines';
import { EXAMPLE_AUDIO_INSET } from '@/components/shared/ruby/example-sentence';
import { rubyRowHeight } from '@/components/shared/ruby/ruby-paragraphs';
import { RubySentence } from '@/components/shared/ruby/ruby-sentence';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { formatDateTime } from '@/lib/format-date-time';
import { shareAnchorOptions } from '@/lib/share-anchor';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useFontScale } from '@/platform/font-scale';
import { shareText } from '@/platform/share';
import { type LookUpWord, sentenceAt } from '../../dictionary/lookup-target';
import { sentenceNextSteps } from './sentence-next-steps';
import {
  copyText,
  lookupHeadword,
  outOfLevelRanges,
  outOfLevelWords,
  readingInText,
  targetRanges,
  tokenAt,
} from './sentence-output';
import { SentenceTargets } from './sentence-targets';

/**
 * Sets the least height of the text group and centres the button on the first row. AudioButton is
 * given the size "sm" and not this number, so the two have to agree.
 */
const AUDIO_BUTTON_SIZE = 32;

interface SentenceCardProps {
  /**
   * Used for the next steps and the creation time; the text and its marks come from output, which
   * has to belong to the same job.
   */
  result: SentenceJob;
  output: SentenceOutput;
  canAnother: boolean;
  onAnother: () => void;
  onLookUp: LookUpWord;
  audioStatus: AudioStatus;
  onPlay: () => void;
  showFurigana: boolean;
  onShowFuriganaChange: (show: boolean) => void;
}

/** A built text with its marks, and what can be done with it. */
export function SentenceCard({
  result,
  output,
  canAnother,
  onAnother,
  onLookUp,
  audioStatus,
  onPlay,
  showFurigana,
  onShowFuriganaChange,
}: SentenceCardProps) {
  const texts = useT().sentenceBuilder;
  // A scale of 0 becomes 1, so the row height further down isn't computed from zero.
  const fontScale = useFontScale() || 1;
  // These depend on result and output alone, so the parent should pass stable references, or they
  // are worked out again on each render. hasReadings looks through the ruby lines for one
  // non-empty reading; without any, the furigana chip is left out and the sound button is placed
  // for a row without readings.
  const { highlights, underlines, hardWords, hasReadings, nextSteps } = useMemo(
    () => ({
      highlights: targetRanges(output),
      underlines: outOfLevelRanges(output),
      hardWords: outOfLevelWords(output),
      hasReadings: exampleRubyLines(output.text, output.morphemes)
        .flat(2)
        .some(({ reading }) => reading !== ''),
      nextSteps: sentenceNextSteps(result),
    }),
    [result, output],
  );
  // start is an offset into output.text, since sentenceAt gets the whole text with it; the target
  // list uses this function too and has to pass offsets of the same kind.
  const lookUp = (word: string, start: number) =>
    onLookUp(word, { reading: readingInText(output, word), ...sentenceAt(output.text, start) });
  // An offset that hits no word, such as one on 。, gives undefined and does nothing. Otherwise the
  // headword is looked up, while start stays that of the token as written: a press on the last
  // character of 食べた passes the offset of 食.
  const pressAt = useStableCallback((offset: number) => {
    const word = tokenAt(output, offset);
    if (word) lookUp(lookupHeadword(word), word.start);
  });
  // The mode decides which text copyText builds; the press event goes along to give the share
  // sheet its anchor. A rejected share ends in a toast here, so the buttons needn't handle the
  // promise.
  const share = (mode: 'japanese' | 'full', event?: GestureResponderEvent) =>
    shareText(copyText(output, mode), shareAnchorOptions(event)).catch(() =>
      appToast.error(getMessages().toolScreens.common.shareFailed),
    );
  const note = 'text-[12px] leading-[18px] text-muted dark:text-muted-dark';

  // The sound button lies over the first row at half the height left over: a row 48 high gives a
  // top of (48 - 32) / 2 = 8. The row height is asked for with readings just when they are
  // switched on and the text has some, so the button follows the furigana chip.
  return (
    <>
      <SurfaceCard className="gap-3 p-4">
        <View role="group" aria-label={texts.result} style={{ minHeight: AUDIO_BUTTON_SIZE }}>
          <RubySentence
            text={output.text}
            tokens={output.morphemes}
            showReading={showFurigana}
            firstRowInset={EXAMPLE_AUDIO_INSET}
            highlights={highlights}
            underlines={underlines}
            onPressAt={pressAt}
          />
          <View
            className="absolute right-0"
            style={{ top: (rubyRowHeight(fontScale, showFurigana && hasReadings) - AUDIO_BUTTON_SIZE) / 2 }}
          >
            <AudioButton
              size="sm"
              status={audioStatus}
              label={texts.read}
              playingLabel={texts.stopReading}
              onPress={onPlay}
            />
          </View>
        </View>
        <Text className={note}>
          {hardWords.length > 0 ? texts.aboveLevel(hardWords.join('、')) : texts.tapWord}
        </Text>
        <Text selectable className="text-[15px] leading-[23px] text-ink dark:text-ink-dark">
          {output.translation}
        </Text>
        <View className="flex-row flex-wrap items-center gap-2">
          <ChunkyButton
            size="sm"
            variant="soft"
            icon="refresh-outline"
            label={texts.another}
            accessibilityLabel={`${texts.another}, ${texts.anotherHint}`}
            disabled={!canAnother}
            onPress={onAnother}
          />
          {hasReadings && (
            <Chip
              icon={showFurigana ? 'eye-outline' : 'eye-closed'}
              label={texts.furigana}
              selected={showFurigana}
              accessibilityLabel={showFurigana ? texts.hideFurigana : texts.showFurigana}
              onPress={() => onShowFuriganaChange(!showFurigana)}
            />
          )}
          <ChunkyButton
            size="sm"
            variant="outline"
            icon="share-social-outline"
            label={texts.share}
            accessibilityLabel={texts.shareAll}
            onPress={(event) => share('full', event)}
          />
        </View>
        <Pressable
          role="button"
          onPress={(event) => share('japanese', event)}
          className="min-h-11 justify-center self-start active:opacity-70"
        >
          <Text className="text-[13px] font-semibold text-brand-dark dark:text-brand-light">
            {texts.shareJapanese}
          </Text>
        </Pressable>
      </SurfaceCard>
      {nextSteps.length > 0 && (
        <View className="gap-2.5">
          <Text role="heading" className="text-[15px] font-bold text-ink dark:text-ink-dark">
            {texts.nextStep}
          </Text>
          <View className="flex-row flex-wrap gap-2">
            {nextSteps.map(({ target, route }) => (
              <Chip
                key={target}
                icon={target === 'typing' ? 'keyboard' : 'translation'}
                label={target === 'typing' ? texts.typeIt : texts.compareIt}
                onPress={() => router.push(route)}
              />
            ))}
          </View>
        </View>
      )}
      {output.targets.length > 0 && <SentenceTargets targets={output.targets} onLookUp={lookUp} />}
      <View className="gap-1">
        <Text className={note}>
          {[getLanguageLabel(output.language), jlptLabel(output.level), formatDateTime(result.createdAt)]
            .filter(Boolean)
            .join(' · ')}
        </Text>
        <Text className={note}>{texts.aiNote}</Text>
      </View>
    </>
  );
}
