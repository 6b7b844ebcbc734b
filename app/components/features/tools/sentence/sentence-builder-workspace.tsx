/*
 * Joins the parts of the sentence builder into one screen: picked words, options and the generate
 * button as input, the result as output, and the picker, history and dictionary lookup beside
 * them. The builder hook supplies the picks, options, access and result; the composer derives from
 * them what may be generated and which labels to show. Generating goes through the consent gate
 * first. Speech is shared: the builder receives its stop function, and the lookup sheet gets the
 * same one to call before speaking.
 */
import { getLanguageLabel } from '@wendle/common';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { IconButton } from '@/components/shared/button/icon-button';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { DICTIONARY_LOOKUP, useBlogWordLookup } from '../../dictionary/use-blog-word-lookup';
import { WordLookupSheet } from '../../dictionary/word-lookup-sheet';
import { useAiConsentGate } from '../consent/use-ai-consent-gate';
import { ToolColumns } from '../frame/tool-columns';
import { ToolGenerateFooter } from '../frame/tool-generate-footer';
import { ToolJobHistory } from '../frame/tool-job-history';
import { ToolPage } from '../frame/tool-page';
import { PickedWords } from './picked-words';
import { sentenceComposer, sentenceHistoryItem } from './sentence-composer';
import { SentenceOptions } from './sentence-options';
import { randomPicks, sentenceArrival } from './sentence-picks';
import { SentenceResultPanel } from './sentence-result-panel';
import { SentenceWordPicker } from './sentence-word-picker';
import { useSentenceBuilder } from './use-sentence-builder';
import { useSentenceSpeech } from './use-sentence-speech';

export function SentenceBuilderWorkspace({ userId }: { userId: string }) {
  const texts = useT().sentenceBuilder;
  const parameters = useLocalSearchParams();
  // Worked out from the route parameters on the first render and then kept, so a later change of
  // parameters doesn't alter what the builder was given.
  const [arrival] = useState(() => sentenceArrival(parameters));
  // Opens and closes the picker, no more: its toggles go straight to the builder, so closing has
  // nothing to commit.
  const [picking, setPicking] = useState(false);
  const consent = useAiConsentGate('sentenceBuilder');
  const lookup = useBlogWordLookup();
  const speech = useSentenceSpeech();
  const builder = useSentenceBuilder(userId, { arrival, stopAudio: speech.stop });
  const { picks, length, level, access, busy, result } = builder;
  // Recomputed on each render from the current picks and options. Until access has been answered
  // its data is undefined, and canGenerate is then false.
  const composer = sentenceComposer({ access: access.data, count: picks.length, length, busy });
  const { min, max, canGenerate } = composer;

  // canGenerate is tested again at the press because start also serves the result panel's retry,
  // not just the footer button with its own disabled state.
  const start = useStableCallback(() => {
    if (canGenerate) consent.run(builder.start);
  });
  const another = useStableCallback(() => {
    if (canGenerate) consent.run(builder.another);
  });
  // Speech is keyed by the result's id, the same id that statusOf is asked with, so the button
  // shows the state of this result's sound.
  const play = useStableCallback(() => {
    if (result) speech.toggle(result.id);
  });

  // The footer's unavailable text needs an explicit enabled of false, so an access answer still on
  // its way doesn't read as unavailable; an access error is held back while a refetch runs.
  return (
    <>
      <ToolPage
        title={texts.title}
        subtitle={texts.subtitle(getLanguageLabel(builder.language))}
        scrollRef={builder.scrollRef}
        right={
          <IconButton
            name="time-outline"
            accessibilityLabel={texts.history}
            onPress={() => builder.setHistoryOpen(true)}
          />
        }
      >
        <ToolColumns
          stack="output-first"
          input={
            <>
              <PickedWords
                picks={picks}
                min={min}
                max={max}
                busy={busy}
                onAdd={() => setPicking(true)}
                onRemove={builder.removePick}
              />
              <SentenceOptions
                length={length}
                level={level}
                paragraphOnly={composer.paragraphOnly}
                maxWordsInSentence={composer.maxWordsInSentence}
                busy={busy}
                onLength={builder.setLength}
                onLevel={builder.setLevel}
              />
              <ToolGenerateFooter
                label={composer.label}
                icon="pen-2"
                disabled={!canGenerate}
                loading={builder.requesting}
                onPress={start}
                inlineError={builder.inlineError}
                unavailableText={access.data?.enabled === false ? texts.unavailable : null}
                accessError={access.isError && !access.isFetching}
                onRetryAccess={access.refetch}
                quotaSummary={composer.quotaSummary}
              />
            </>
          }
          output={
            <SentenceResultPanel
              result={result}
              busy={busy}
              opening={builder.opening}
              canRetry={canGenerate}
              onRetry={start}
              onAnother={another}
              onLookUp={lookup.lookUp}
              audioStatus={result ? speech.statusOf(result.id) : 'idle'}
              onPlay={play}
            />
          }
        />
      </ToolPage>
      <SentenceWordPicker
        visible={picking}
        onClose={() => setPicking(false)}
        picks={picks}
        max={max}
        level={level}
        onToggle={builder.toggle}
        onRandom={(items) => builder.setPicks(randomPicks(picks, items, undefined, undefined, max))}
      />
      <ToolJobHistory
        title={texts.history}
        jobs={builder}
        toItem={sentenceHistoryItem}
        onOpen={builder.openHistory}
      />
      <WordLookupSheet
        target={lookup.target}
        source={DICTIONARY_LOOKUP}
        savedWords={lookup.savedWords}
        onClose={lookup.close}
        onToggleBookmark={lookup.toggle}
        onBeforeSpeak={speech.stop}
      />
      {consent.sheet}
    </>
  );
}
