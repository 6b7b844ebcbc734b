import { useMemo, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ReaderText } from '@/components/features/reader/reader-text';
import type { ReaderToken } from '@/components/features/reader/reader-tokens';
import { useReaderTypography } from '@/components/features/reader/reader-typography';
import { staticSpokenWords } from '@/components/features/reader/spoken-words';
import { CONTENT_WIDTH, columnGutter } from '@/components/shared/content-column';
import { FURIGANA_MODES, isFuriganaMode } from '@/components/shared/ruby/furigana-mode';
import { SegmentedControl } from '@/components/shared/segmented-control';
import { spacing } from '@/components/shared/theme';
import { kanjiLevels, readerSamples } from './reader-samples';

const choices = {
  story: Object.keys(readerSamples),
  furigana: FURIGANA_MODES,
  romaji: ['no romaji', 'romaji'],
  size: ['18', '20', '22', '24', '26', '28'],
  font: ['sans', 'serif'],
  lines: ['relaxed', 'compact'],
  narration: ['silent', 'spoken'],
} as const;

type Settings = Record<keyof typeof choices, string>;

const address = new URLSearchParams(globalThis.location?.search);
const firstSettings: Settings = {
  story: 'slope',
  furigana: 'all',
  romaji: 'no romaji',
  size: '22',
  font: 'sans',
  lines: 'relaxed',
  narration: 'silent',
  ...Object.fromEntries([...address].filter(([name]) => name in choices)),
};

const silence = staticSpokenWords();
const speech = staticSpokenWords([4], [2, 3, 4, 5, 6, 7, 8]);

/** Whole stories as the reader sets them. `&size=28&furigana=off` opens the page with a choice made. */
export function ReaderPage() {
  const [settings, setSettings] = useState(firstSettings);
  const [selected, setSelected] = useState<ReaderToken | null>(null);
  const { width } = useWindowDimensions();
  const typography = useReaderTypography({
    fontFamily: settings.font === 'serif' ? 'serif' : 'sans',
    fontSize: Number(settings.size),
    lineSpacing: settings.lines === 'compact' ? 'compact' : 'relaxed',
    highlightSaved: true,
  });
  const mode = isFuriganaMode(settings.furigana) ? settings.furigana : 'all';
  const furigana = useMemo(() => ({ mode, level: 'N5' as const, kanjiLevels }), [mode]);

  return (
    <View style={{ paddingHorizontal: columnGutter(width, CONTENT_WIDTH.reading, spacing.reader + 8) }}>
      <View className="gap-2 py-6">
        {Object.entries(choices).map(([name, options]) => (
          <SegmentedControl
            key={name}
            options={options.map((value) => ({ value, label: value }))}
            value={settings[name as keyof Settings]}
            onChange={(value) => setSettings({ ...settings, [name]: value })}
          />
        ))}
      </View>
      {(readerSamples[settings.story] ?? []).map((tokens, index) => (
        <View key={`${settings.story}${index}`} className="pb-6">
          <ReaderText
            tokens={tokens}
            furigana={furigana}
            showRomaji={settings.romaji === 'romaji'}
            typography={typography}
            spoken={settings.narration === 'spoken' && index === 1 ? speech : silence}
            selectedStart={selected && tokens.includes(selected) ? selected.start : undefined}
            onSelectToken={setSelected}
            onLongPress={() => setSelected(null)}
          />
        </View>
      ))}
    </View>
  );
}
