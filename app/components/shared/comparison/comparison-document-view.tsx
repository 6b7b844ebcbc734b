import { type ActiveSource, activeComparisonSources, type ComparisonDocument } from '@wendle/common';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n';
import { AudioPlayBar } from '../sound/audio-play-bar';
import { useRemoteAudio } from '../sound/use-remote-audio';
import { Text } from '../text/text';
import { ComparisonBlockCard } from './comparison-block-card';
import { type ComparisonDensity, DENSITY } from './comparison-density';
import {
  activeSourcesByBlock,
  activeSourcesInRanges,
  type CharacterRange,
  sourceReadings,
} from './comparison-highlight';
import type { SelectedSourceToken } from './source-token';

interface ComparisonDocumentViewProps {
  document: ComparisonDocument;
  density?: ComparisonDensity;
  /** Called for a tapped word that a dictionary can have. It should stay the same, or every card draws again. */
  onSelectToken?: (token: SelectedSourceToken) => void;
  /** Of the comparison's own sound, which it then plays and follows. */
  audioUrl?: string;
  /** What another sound is saying of the source text. */
  spokenRanges?: readonly CharacterRange[];
}

const NO_RANGES: readonly CharacterRange[] = [];

/** A Japanese text over its translation, with lines between the words that say the same. */
export function ComparisonDocumentView({
  document,
  audioUrl,
  spokenRanges = NO_RANGES,
  ...board
}: ComparisonDocumentViewProps) {
  const active = useMemo(() => activeSourcesInRanges(document, spokenRanges), [document, spokenRanges]);
  if (audioUrl) {
    return <ComparisonWithAudio key={audioUrl} document={document} audioUrl={audioUrl} {...board} />;
  }
  return <ComparisonBoard document={document} active={active} {...board} />;
}

type BoardProps = Omit<ComparisonDocumentViewProps, 'audioUrl' | 'spokenRanges'>;

function ComparisonWithAudio({ audioUrl, ...board }: BoardProps & { audioUrl: string }) {
  const { audio } = useT().toolScreens.document;
  const player = useRemoteAudio();
  const isLoaded = player.activeUrl === audioUrl;
  const currentTime = isLoaded ? player.currentTime : -1;
  return (
    <View className={DENSITY[board.density ?? 'comfortable'].gap}>
      <AudioPlayBar
        label={audio}
        playing={isLoaded && player.playing}
        loading={isLoaded && player.loading}
        currentTime={currentTime}
        duration={isLoaded ? player.duration : 0}
        fallbackDurationMs={board.document.cues.at(-1)?.endTimeMs}
        onToggle={() => player.toggle(audioUrl, { authorized: true })}
      />
      <ComparisonBoard {...board} active={activeComparisonSources(board.document, currentTime)} />
    </View>
  );
}

interface ComparisonBoardProps extends BoardProps {
  active: readonly ActiveSource[];
}

function ComparisonBoard({ document, active, density = 'comfortable', onSelectToken }: ComparisonBoardProps) {
  const { label, hint } = useT().toolScreens.document;
  const { blocks, readings, version } = document;
  const blockReadings = useMemo(
    () => blocks.map((block) => sourceReadings(block, readings)),
    [blocks, readings],
  );
  const activeByBlock = activeSourcesByBlock(blocks.length, active);
  return (
    <View role="group" aria-label={label} className={DENSITY[density].gap}>
      {blocks.map((block, index) => (
        <ComparisonBlockCard
          key={`${version}:${index}`}
          block={block}
          readings={blockReadings[index] ?? []}
          activeKey={activeByBlock[index]?.join(',') ?? ''}
          density={density}
          onSelectToken={onSelectToken}
        />
      ))}
      <Text className="text-[12px] leading-[18px] text-muted dark:text-muted-dark">{hint}</Text>
    </View>
  );
}
