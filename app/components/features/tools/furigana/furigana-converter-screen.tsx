import { FURIGANA_CONVERTER_MAX_LENGTH } from '@wendle/common';
import { useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useUserVisit } from '@/lib/use-user-state';
import { dismissKeyboard } from '@/platform/keyboard';
import { DICTIONARY_LOOKUP, useBlogWordLookup } from '../../dictionary/use-blog-word-lookup';
import { WordLookupSheet } from '../../dictionary/word-lookup-sheet';
import { ToolColumns } from '../frame/tool-columns';
import { ToolInputCard } from '../frame/tool-input-card';
import { ToolPage } from '../frame/tool-page';
import { FuriganaExamples } from './furigana-examples';
import { FuriganaOutput } from './furigana-output';
import { hasJapaneseText } from './furigana-text';
import { useFuriganaConversion } from './use-furigana-conversion';
import { useFuriganaDisplay } from './use-furigana-display';
import { useShownOutput } from './use-shown-output';

export const FuriganaConverterScreen = () => <FuriganaConverter key={useUserVisit()} />;

function FuriganaConverter() {
  const texts = useT().toolScreens.furigana;
  const [input, setInput] = useState('');
  const { conversion, busy, convert, clear } = useFuriganaConversion();
  const lookup = useBlogWordLookup();
  const speech = useSpeech();
  const display = useFuriganaDisplay();

  const source = input.trim();
  const isJapanese = hasJapaneseText(source);
  const { scroll, content, output } = useShownOutput(conversion, source);
  const pickExample = useStableCallback((text: string) => {
    setInput(text);
    convert(text);
  });
  const clearAll = () => {
    clear();
    setInput('');
    lookup.close();
  };

  return (
    <>
      <ToolPage title={texts.title} subtitle={texts.subtitle} scrollRef={scroll}>
        <View ref={content}>
          <ToolColumns
            input={
              <>
                <View className="gap-2">
                  <ToolInputCard
                    accessibilityLabel={texts.inputLabel}
                    inputClassName="min-h-28 text-[17px] leading-[28px]"
                    placeholder={texts.placeholder}
                    value={input}
                    onChangeText={setInput}
                    maxLength={FURIGANA_CONVERTER_MAX_LENGTH}
                    hint={texts.hint}
                    count={input.length}
                    max={FURIGANA_CONVERTER_MAX_LENGTH}
                    onClear={input !== '' || conversion ? clearAll : undefined}
                  />
                  {source !== '' && !isJapanese && (
                    <Text role="alert" className="text-[12px] text-danger dark:text-danger-mode-dark">
                      {texts.noJapanese}
                    </Text>
                  )}
                </View>
                <ChunkyButton
                  size="lg"
                  icon="sparkles"
                  label={busy ? texts.converting : texts.convert}
                  loading={busy}
                  disabled={!isJapanese}
                  onPress={() => {
                    dismissKeyboard();
                    convert(input);
                  }}
                />
                {input === '' && <FuriganaExamples disabled={busy} onPick={pickExample} />}
              </>
            }
            output={
              conversion && (
                <View ref={output} className="gap-5">
                  <FuriganaOutput conversion={conversion} display={display} onLookUp={lookup.lookUp} />
                </View>
              )
            }
          />
        </View>
      </ToolPage>
      <WordLookupSheet
        target={lookup.target}
        source={DICTIONARY_LOOKUP}
        savedWords={lookup.savedWords}
        onClose={lookup.close}
        onToggleBookmark={lookup.toggle}
        onBeforeSpeak={speech.stop}
      />
    </>
  );
}
