import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { Pressable } from '@/components/shared/press/pressable';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { afterSheet } from './after-sheet';
import { LockedLookup } from './locked-lookup';
import { LookupActions } from './lookup-actions';
import { LookupCharacters } from './lookup-characters';
import { LookupHeadword } from './lookup-headword';
import { LookupMeaning } from './lookup-meaning';
import { useWordLookup } from './use-word-lookup';
import type { WordLookupProps } from './word-lookup-sheet';

interface WordLookupBodyProps extends WordLookupProps {
  /** Whether examples, related words and kanji have room. */
  expanded: boolean;
  onExpand?: () => void;
  /** Slides the sheet around it out, and tells when it has gone. */
  close?: () => Promise<void>;
  /** Shows a close button. */
  onClose?: () => void;
  closeLabel?: string;
}

type Tab = 'meaning' | 'characters';

/** What is known of a tapped word. Only users see it. */
export function WordLookupBody(props: WordLookupBodyProps) {
  const { status } = useAuthState();
  if (status === 'authenticated') return <WordLookupContent {...props} />;
  const { target, close, onClose, closeLabel } = props;
  return (
    <LockedLookup
      text={target?.text ?? ''}
      loading={status === 'loading'}
      close={close}
      onClose={onClose}
      closeLabel={closeLabel}
    />
  );
}

function WordLookupContent({
  expanded,
  onExpand,
  close,
  onClose,
  closeLabel,
  onToggleBookmark,
  onBeforeSpeak,
  ...input
}: WordLookupBodyProps) {
  const { reader, bookmarks } = useT();
  const text = reader.lookup;
  const { target } = input;
  const [opened, setOpened] = useState<{ tab: Tab; target: typeof target }>({ tab: 'meaning', target });
  const tab = expanded && opened.target === target ? opened.tab : 'meaning';

  const word = useWordLookup({ ...input, showingMeaning: expanded && tab === 'meaning' });
  const { requireSignIn } = useFeatureGate();
  const openWord = (written: string) =>
    afterSheet(close, () => router.push({ pathname: '/vocabulary/[text]', params: { text: written } }));
  const speech = useSpeech(onBeforeSpeak);
  const { stop } = speech;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another word silences the one before
  useEffect(() => stop, [word.text, stop]);

  const collapsedProps = !expanded && {
    onScrollBeginDrag: onExpand,
    onScroll: onExpand,
    showsVerticalScrollIndicator: false,
  };
  return (
    <View className="min-h-0 flex-1">
      <LookupHeadword word={word} onClose={onClose} closeLabel={closeLabel} />
      {expanded && word.hasCharacters && (
        <View className="px-5 pb-3">
          <SegmentedControl<Tab>
            options={[
              { value: 'meaning', label: text.meaningTab },
              { value: 'characters', label: text.charactersTab },
            ]}
            value={tab}
            onChange={(next) => setOpened({ tab: next, target })}
          />
        </View>
      )}
      <View className="min-h-0 flex-1">
        <KeyboardAwareScrollView
          key={tab}
          className="flex-1"
          contentContainerClassName={expanded ? 'px-5 pb-5' : 'px-5 pb-11'}
          {...collapsedProps}
        >
          {tab === 'characters' ? (
            <LookupCharacters word={word} speech={speech} onOpenWord={openWord} />
          ) : (
            <Pressable
              disabled={expanded}
              accessible={false}
              accessibilityHint={text.expandHint}
              onPress={onExpand}
            >
              <LookupMeaning
                word={word}
                expanded={expanded}
                speech={speech}
                onOpenWord={openWord}
                onOpenTopic={(open) => afterSheet(close, open)}
                onSignIn={() => requireSignIn(text.signInGate, undefined, { closeFirst: close })}
              />
            </Pressable>
          )}
        </KeyboardAwareScrollView>
        {!expanded && <ExpandBar onPress={onExpand} />}
      </View>
      <LookupActions
        word={word}
        speech={speech}
        onOpenEntry={() => openWord(word.text)}
        onToggleBookmark={(result) =>
          requireSignIn(bookmarks.wordGate, () => onToggleBookmark(result), { closeFirst: close })
        }
      />
    </View>
  );
}

/** Lies over the end of what a low sheet can show. */
function ExpandBar({ onPress }: { onPress: (() => void) | undefined }) {
  const { expand, expandLabel } = useT().reader.lookup;
  return (
    <Pressable
      role="button"
      aria-label={expand}
      onPress={onPress}
      className="absolute inset-x-0 bottom-0 h-10 flex-row items-center justify-center gap-1.5 bg-elevated active:opacity-70 dark:bg-elevated-dark"
    >
      <AppIcon name="chevron-up" size={15} color="brandDark" />
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.25}
        className="shrink font-semibold text-[13px] text-brand-dark dark:text-brand-light"
      >
        {expandLabel}
      </Text>
    </Pressable>
  );
}
