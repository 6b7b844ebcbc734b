/*
 * Sets whole sample stories with the reader's own segments, under a row of controls for each
 * setting. A setting starts from the address or a default, lives as a string in one state object,
 * and is turned into typography, furigana and segment props on each render. Selection and the open
 * actions are held here for all paragraphs together, so at most one token is selected and one
 * paragraph has its actions open.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { ReaderSegment } from '@/components/features/reader/segment/reader-segment';
import type { SegmentSpeaker } from '@/components/features/reader/segment/reader-segments-cache';
import type { ReaderToken } from '@/components/features/reader/text/reader-tokens';
import { useReaderTypography } from '@/components/features/reader/text/reader-typography';
import { staticSpokenWords } from '@/components/features/reader/word/spoken-words';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { CONTENT_WIDTH, columnGutter } from '@/components/shared/layout/content-column';
import { FURIGANA_MODES, isFuriganaMode } from '@/components/shared/ruby/furigana-mode';
import { spacing } from '@/components/shared/theme/theme';
import { usePageWidth } from '@/platform/page-width';
import { kanjiLevels, readerSamples } from './reader-samples';

/**
 * A new key gets a control and an address parameter by itself, but does nothing until the page
 * reads it. The strings are label and value at once, and the code below compares with some of
 * them, so renaming `serif` or `spoken` here means changing it there too.
 */
const choices = {
  story: Object.keys(readerSamples),
  furigana: FURIGANA_MODES,
  romaji: ['no romaji', 'romaji'],
  size: ['18', '20', '22', '24', '26', '28'],
  font: ['sans', 'serif'],
  lines: ['relaxed', 'compact'],
  speakers: ['prose', 'names', 'bubbles'],
  narration: ['silent', 'spoken'],
} as const;

type Setting = keyof typeof choices;

const address = new URLSearchParams(globalThis.location?.search);
/**
 * The address wins, otherwise the first option counts. The list for `size` is replaced by one that
 * holds just 22, because its first option would be 18.
 */
const firstSettings = Object.fromEntries(
  Object.entries({ ...choices, size: ['22'] }).map(([name, [first = '']]) => [
    name,
    address.get(name) ?? first,
  ]),
) as Record<Setting, string>;

/**
 * Made once for the module, so the segments get the same object on each render.
 */
const silence = staticSpokenWords();
const speech = staticSpokenWords([4], [2, 3, 4, 5, 6, 7, 8]);
/**
 * Paragraphs take turns: index 0 gets the first speaker, index 1 the second, index 2 the first
 * again.
 */
const speakers: SegmentSpeaker[] = [
  { name: 'ユイ', tone: 'brand', side: 'start', showName: true },
  { name: 'ハル', tone: 'info', side: 'end', showName: true },
];

/** Whole stories as the reader sets them. `&size=28&furigana=off` opens the page with choices made. */
export function ReaderPage() {
  const [settings, setSettings] = useState(firstSettings);
  // The token object itself is kept, not its start, because tokens in different paragraphs can
  // start at the same place. This relies on the samples being built once: `includes` compares by
  // identity, and tokens built anew would never match. After a change of story the old token is in
  // none of the paragraphs, so nothing is marked.
  const [selected, setSelected] = useState<ReaderToken | null>(null);
  // Opening the actions of one segment replaces the ID of another, which closes that one.
  const [actionsId, setActionsId] = useState<string | null>(null);
  const width = usePageWidth();
  const typography = useReaderTypography({
    fontFamily: settings.font === 'serif' ? 'serif' : 'sans',
    fontSize: Number(settings.size),
    lineSpacing: settings.lines === 'compact' ? 'compact' : 'relaxed',
    highlightSaved: true,
  });
  // An address can carry a mode that doesn't exist; it is shown as `all`.
  const mode = isFuriganaMode(settings.furigana) ? settings.furigana : 'all';
  // Keeps the object's identity until the mode changes, so that other state changes don't hand
  // each segment a new `furigana`.
  const furigana = useMemo(() => ({ mode, level: 'N5' as const, kanjiLevels }), [mode]);

  return (
    <View style={{ paddingHorizontal: columnGutter(width, CONTENT_WIDTH.reading, spacing.reader) }}>
      <View className="gap-2 py-6">
        {(Object.keys(choices) as Setting[]).map((name) => (
          <SegmentedControl
            key={name}
            options={choices[name].map((value) => ({ value, label: value }))}
            value={settings[name]}
            onChange={(value) => setSettings({ ...settings, [name]: value })}
          />
        ))}
      </View>
      {(readerSamples[settings.story] ?? []).map((tokens, index) => {
        // The story is part of the ID, as in `slope0`, so another story gets new keys and its
        // segments start without state from the last one.
        const id = `${settings.story}${index}`;
        // Only the second paragraph is ever spoken, which leaves silent ones around it to compare
        // with. It also shows its translation.
        const isSpoken = settings.narration === 'spoken' && index === 1;
        return (
          <ReaderSegment
            key={id}
            segmentId={id}
            tokens={tokens}
            translation="The same paragraph in the learner's own language."
            typography={typography}
            furigana={furigana}
            showRomaji={settings.romaji === 'romaji'}
            showTranslation={isSpoken}
            showComparison
            speaker={settings.speakers === 'prose' ? null : (speakers[index % 2] ?? null)}
            dialogueBubbles={settings.speakers === 'bubbles'}
            spoken={isSpoken ? speech : silence}
            selectedStart={selected && tokens.includes(selected) ? selected.start : undefined}
            isAudioSegment={isSpoken}
            segmentStatus={isSpoken ? 'playing' : 'idle'}
            segmentPlayable={settings.narration === 'spoken' ? 'enabled' : 'hidden'}
            hasAudio
            actionsOpen={actionsId === id}
            onSelectToken={(_, token) => setSelected(token)}
            onOpenActions={setActionsId}
            onActionsLaidOut={() => {}}
            onAction={() => {}}
          />
        );
      })}
    </View>
  );
}
