import { useEffect } from 'react';
import { View } from 'react-native';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import { Badge } from '@/components/shared/badge';
import { ChunkyButton } from '@/components/shared/chunky-button';
import { IconButton } from '@/components/shared/icon-button';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard-aware-scroll-view';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { Skeleton } from '@/components/shared/skeleton';
import { Text } from '@/components/shared/text';
import { useSpeech } from '@/components/shared/use-speech';
import { useT } from '@/i18n';
import { LookupActions } from './lookup-actions';
import { useWordLookup, type WordLookup } from './use-word-lookup';
import type { WordLookupProps } from './word-lookup-sheet';

interface WordLookupBodyProps extends WordLookupProps {
  /** Closes the sheet around it. */
  close?: () => void;
  /** Shows a close button. */
  onClose?: () => void;
  closeLabel?: string;
}

export function WordLookupBody({
  close,
  onClose,
  closeLabel,
  onToggleBookmark,
  onBeforeSpeak,
  ...input
}: WordLookupBodyProps) {
  const word = useWordLookup(input);
  const speech = useSpeech(onBeforeSpeak);
  const { stop } = speech;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another word silences the one before
  useEffect(() => stop, [word.text, stop]);
  return (
    <View className="min-h-0 flex-1">
      <Headword word={word} onClose={onClose} closeLabel={closeLabel} />
      <KeyboardAwareScrollView className="flex-1" contentContainerClassName="gap-4 px-5 pb-4">
        <Meaning word={word} close={close} />
      </KeyboardAwareScrollView>
      <LookupActions word={word} speech={speech} onToggleBookmark={onToggleBookmark} />
    </View>
  );
}

function Headword({
  word,
  onClose,
  closeLabel,
}: { word: WordLookup } & Pick<WordLookupBodyProps, 'onClose' | 'closeLabel'>) {
  const text = useT().reader.lookup;
  const { inflections, surface } = word;
  const labels = inflections.map((key) => text.inflections[key]).join(' · ');
  const origin = surface
    ? `${surface} ← ${word.text}${labels && `（${labels}）`}`
    : word.functionWord
      ? text.functionWord
      : '';
  return (
    <View className="flex-row items-start gap-3 px-5 pb-3 pt-1">
      <View className="min-w-0 flex-1 gap-1">
        <JapaneseWordText
          text={word.text}
          reading={word.reading}
          className="text-[30px] font-bold leading-[40px] text-ink dark:text-ink-dark"
          readingClassName="text-[13px] text-brand dark:text-brand-mode-dark"
        />
        {origin !== '' && (
          <Text className="text-[13px] leading-[19px] text-muted dark:text-muted-dark">{origin}</Text>
        )}
      </View>
      {word.isKeyWord && <Badge label={text.keyWord} tone="brand" size="md" />}
      {onClose && (
        <IconButton
          size="compact"
          name="close"
          accessibilityLabel={closeLabel ?? text.close}
          onPress={onClose}
        />
      )}
    </View>
  );
}

function Meaning({ word, close }: { word: WordLookup; close: (() => void) | undefined }) {
  const text = useT().reader.lookup;
  const { meaning, contextMeaning, loading, failed, needsSignIn } = word;
  if (loading && !meaning && !contextMeaning) {
    return (
      <View role="progressbar" aria-label={text.loadingMeaning} className="gap-2.5">
        <Skeleton className="h-4 w-[180px]" />
        <Skeleton className="h-3.5 w-[240px]" />
      </View>
    );
  }
  return (
    <>
      {contextMeaning !== '' && contextMeaning !== meaning && (
        <View className="gap-1">
          <Text className="text-[12px] font-bold text-brand dark:text-brand-mode-dark">{text.inContext}</Text>
          <Text className="text-[17px] leading-[25px] text-ink dark:text-ink-dark">{contextMeaning}</Text>
        </View>
      )}
      {meaning !== '' && (
        <Text className="text-[16px] leading-[24px] text-ink dark:text-ink-dark">{meaning}</Text>
      )}
      {meaning === '' && contextMeaning === '' && !failed && !needsSignIn && (
        <Text className="text-[14px] text-muted dark:text-muted-dark">{text.noMeaning}</Text>
      )}
      {failed && meaning === '' && <FailedNotice onRetry={word.retry} />}
      {needsSignIn && <SignInNotice close={close} />}
    </>
  );
}

function FailedNotice({ onRetry }: { onRetry: () => void }) {
  const text = useT().reader.lookup;
  return (
    <View className="items-start gap-3">
      <Text className="text-[14px] leading-[21px] text-muted dark:text-muted-dark">
        {`${text.meaningFailed}. ${text.meaningFailedDetail}`}
      </Text>
      <ChunkyButton size="sm" variant="outline" label={text.retry} onPress={onRetry} />
    </View>
  );
}

function SignInNotice({ close }: { close: (() => void) | undefined }) {
  const { signIn, signInGate } = useT().reader.lookup;
  const { requireSignIn } = useFeatureGate();
  return (
    <View className="items-start gap-3 rounded-card bg-surface p-4 dark:bg-surface-dark">
      <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">{signInGate.detail}</Text>
      <ChunkyButton
        size="sm"
        label={signIn}
        onPress={() => requireSignIn(signInGate, undefined, { closeFirst: close })}
      />
    </View>
  );
}
