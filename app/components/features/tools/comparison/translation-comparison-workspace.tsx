/*
 * Joins the parts of the comparison screen. useTranslationComparison holds the text, the jobs and
 * the result; comparisonComposer derives from them what may be pressed and what is said; the input
 * card, footer, result panel and history only draw that and report back. Starting and retrying
 * both pass through the consent gate before they reach the comparison.
 */
import { getLanguageLabel, handoffSearchSchema } from '@wendle/common';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { firstParameter } from '@/lib/first-parameter';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useAiConsentGate } from '../consent/use-ai-consent-gate';
import { ToolColumns } from '../frame/tool-columns';
import { ToolGenerateFooter } from '../frame/tool-generate-footer';
import { ToolInputCard } from '../frame/tool-input-card';
import { ToolJobHistory } from '../frame/tool-job-history';
import { ToolPage } from '../frame/tool-page';
import { comparisonComposer, comparisonHistoryItem } from './comparison-composer';
import { ToolExampleChips } from './tool-example-chips';
import { TranslationResultPanel } from './translation-result-panel';
import { useTranslationComparison } from './use-translation-comparison';

export function TranslationComparisonWorkspace({ userId }: { userId: string }) {
  const texts = useT().toolScreens.comparison;
  const parameters = useLocalSearchParams();
  // Read once, on the first render. Later changes of the route parameters don't swap the record
  // under a user who has begun to type.
  const [sentenceId] = useState(() => handedOverSentence(parameters));
  // Its sheet has to be rendered too, which happens at the end of the tree, outside of the page.
  const consent = useAiConsentGate('translation');
  const comparison = useTranslationComparison(userId, sentenceId);
  const { text, access, busy, result, changeText } = comparison;
  // The result's own input is compared with the field, so the note about changed text appears only
  // once the two differ, and not before there is a result.
  const composer = comparisonComposer({ access: access.data, text, busy, resultText: result?.input.text });
  const { min, max, count } = composer;

  // The example chips are memoised, and typing renders this component on each keystroke; a fresh
  // callback would redraw them every time.
  const pickExample = useStableCallback(changeText);
  // Serves the memoised result panel in the same way, and sends a retry through consent just like
  // a first run.
  const retry = useStableCallback(() => consent.run(comparison.retryFailed));

  // The normalised text is what gets sent, while the field keeps what was typed. While a job is
  // busy the field is locked, and both the clear button and the note about changes are hidden.
  // `enabled` is compared with false so that access still loading doesn't read as unavailable, and
  // an access error is held back while another attempt is under way.
  return (
    <>
      <ToolPage
        title={texts.title}
        subtitle={texts.subtitle(getLanguageLabel(comparison.language))}
        scrollRef={comparison.scrollRef}
        right={
          <IconButton
            name="time-outline"
            accessibilityLabel={texts.history}
            onPress={() => comparison.setHistoryOpen(true)}
          />
        }
      >
        <ToolColumns
          stack="output-first"
          input={
            <>
              <View className="gap-2">
                <ToolInputCard
                  accessibilityLabel={texts.inputLabel}
                  inputClassName="min-h-28 text-[18px] leading-[28px]"
                  placeholder={texts.placeholder}
                  value={text}
                  onChangeText={changeText}
                  maxLength={max}
                  editable={!busy}
                  hint={texts.hint(min, max)}
                  count={count}
                  max={max}
                  over={count > max}
                  onClear={text !== '' && !busy ? () => changeText('') : undefined}
                />
                {composer.changed && !busy && (
                  <Text className="text-[13px] text-brand-dark dark:text-brand-light">{texts.changed}</Text>
                )}
              </View>
              {text === '' && <ToolExampleChips onPick={pickExample} />}
              <ToolGenerateFooter
                label={composer.label}
                icon="translation"
                disabled={!composer.canGenerate}
                loading={comparison.requesting}
                onPress={() => consent.run(() => comparison.start(composer.normalized))}
                inlineError={comparison.inlineError}
                unavailableText={access.data?.enabled === false ? texts.unavailable : null}
                accessError={access.isError && !access.isFetching}
                onRetryAccess={access.refetch}
                quotaSummary={composer.quotaSummary}
              />
            </>
          }
          output={
            <TranslationResultPanel
              result={result}
              busy={busy}
              loadingDetail={comparison.opening}
              canRetry={composer.canStart}
              onRetry={retry}
            />
          }
        />
      </ToolPage>
      <ToolJobHistory
        title={texts.history}
        jobs={comparison}
        toItem={comparisonHistoryItem}
        onOpen={comparison.openHistory}
      />
      {consent.sheet}
    </>
  );
}

/** The record that the sentence builder opened this screen with. */
function handedOverSentence(parameters: Readonly<Record<string, unknown>>): string | undefined {
  // A route parameter can arrive as a list when it is repeated, so each is reduced to one value
  // before it is parsed.
  const { rid, from } = handoffSearchSchema.parse({
    rid: firstParameter(parameters.rid),
    from: firstParameter(parameters.from),
  });
  // The id counts only together with its source: with from=sentence-builder the rid is used, and
  // with another source or none it is ignored and the screen opens without a record.
  return from === 'sentence-builder' ? rid : undefined;
}
