import { useMemo } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import { buildReaderWords } from '@/components/shared/ruby/reader-words';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { shareAnchorOptions } from '@/lib/share-anchor';
import { shareText } from '@/platform/share';
import type { LookUpWord } from '../../dictionary/lookup-target';
import { furiganaShareText } from './furigana-converter';
import { FuriganaOptions } from './furigana-options';
import { FuriganaReadAloud } from './furigana-read-aloud';
import { FuriganaResultView } from './furigana-result-view';
import { countKanji, FURIGANA_VIEWS } from './furigana-text';
import { FuriganaTranslationCard } from './furigana-translation-card';
import type { FuriganaConversion } from './use-furigana-conversion';
import type { FuriganaDisplay } from './use-furigana-display';
import { useFuriganaTranslation } from './use-furigana-translation';

interface FuriganaOutputProps {
  conversion: FuriganaConversion;
  display: FuriganaDisplay;
  onLookUp: LookUpWord;
}

/** The converted text, and what can be done with it. */
export function FuriganaOutput({ conversion, display, onLookUp }: FuriganaOutputProps) {
  const texts = useT().toolScreens.furigana;
  const { text, tokens, kanjiLevels } = conversion;
  const { view, setView, mode, setMode, level, setLevel } = display;
  const { language, translation, translating, requestTranslation, consentSheet } =
    useFuriganaTranslation(text);
  const words = useMemo(() => buildReaderWords(tokens), [tokens]);
  const policy = useMemo<FuriganaSettings>(() => ({ mode, level, kanjiLevels }), [mode, level, kanjiLevels]);

  const share = (event: GestureResponderEvent, format: 'text' | 'html') =>
    shareText(
      furiganaShareText(view, words, policy, { format, translation }),
      shareAnchorOptions(event),
    ).catch(() => appToast.error(getMessages().toolScreens.common.shareFailed));

  return (
    <>
      <SegmentedControl
        fit="content"
        value={view}
        onChange={setView}
        options={FURIGANA_VIEWS.map((value) => ({ value, label: texts.views[value] }))}
      />
      {view === 'furigana' && (
        <FuriganaOptions mode={mode} level={level} onModeChange={setMode} onLevelChange={setLevel} />
      )}
      <SurfaceCard className="gap-3 p-4">
        <Text className="text-[12px] text-muted dark:text-muted-dark">
          {texts.stats([...text].length, countKanji(text))}
        </Text>
        <FuriganaResultView
          conversion={conversion}
          words={words}
          view={view}
          policy={policy}
          onLookUp={onLookUp}
        />
        {view === 'furigana' && (
          <Text className="text-[12px] text-muted dark:text-muted-dark">{texts.lookupHint}</Text>
        )}
      </SurfaceCard>
      <View className="flex-row flex-wrap gap-2">
        {view === 'furigana' ? (
          <>
            <Chip
              icon="share-social-outline"
              label={texts.shareText}
              accessibilityLabel={texts.shareTextLabel}
              onPress={(event) => share(event, 'text')}
            />
            <Chip
              icon="copy"
              label={texts.shareHtml}
              accessibilityLabel={texts.shareHtmlLabel}
              onPress={(event) => share(event, 'html')}
            />
          </>
        ) : (
          <Chip icon="share-social-outline" label={texts.share} onPress={(event) => share(event, 'text')} />
        )}
      </View>
      <FuriganaReadAloud key={text} text={text} />
      <FuriganaTranslationCard
        translation={translation}
        language={language}
        loading={translating}
        onTranslate={requestTranslation}
      />
      {consentSheet}
    </>
  );
}
