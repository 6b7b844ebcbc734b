/*
 * Draws the sheet in which text size, font, line spacing, furigana, four switches and the
 * narrating voice are chosen. It holds no state of its own: the current values come in as props, a
 * press goes out through a callback, and the controls change only when the parent passes new
 * values back. Most settings travel through the one generic callback as a field name and a value,
 * while furigana and the voice have their own. The outer component deals with the sheet and hands
 * everything else to the content.
 */
import { ARTICLE_AUDIO_VOICES } from '@wendle/common';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { SwitchRow } from '@/components/shared/list/switch-row';
import { FURIGANA_MODES, type FuriganaMode } from '@/components/shared/ruby/furigana-mode';
import { Sheet } from '@/components/shared/sheet/sheet';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { ReaderFlag, ReaderPreferences, UpdateReaderPreference } from '../settings/reader-preferences';
import { TextSizePreview } from './text-size-preview';
import { VoiceRow } from './voice-row';

interface ReaderSettingsSheetProps {
  visible: boolean;
  onClose: () => void;
  preferences: ReaderPreferences;
  onChange: UpdateReaderPreference;
  /**
   * Furigana does not pass through onChange, so a parent has to handle both callbacks to catch
   * every change made here.
   */
  onFuriganaChange: (mode: FuriganaMode) => void;
  /**
   * Compared with the id of each listed voice; an id that matches none leaves every row
   * unselected.
   */
  speakerId: string;
  /** The characters of a dialogue have voices of their own. */
  voiceLocked: boolean;
  onSelectVoice: (speakerId: string) => void;
}

/**
 * The order here is the order of the rows. Each name is used as the key of the preference, as the
 * key of its label and as the field passed to onChange, so a new switch needs a translation under
 * the very same name.
 */
const SWITCHES = [
  'showRomaji',
  'showTranslation',
  'highlightSaved',
  'followAudio',
] as const satisfies ReaderFlag[];

/**
 * Takes out the two props that concern the sheet and spreads the rest, so a setting added to the
 * props reaches the content without a change here.
 */
export function ReaderSettingsSheet({ visible, onClose, ...settings }: ReaderSettingsSheetProps) {
  const text = useT().readerScreen.settings;
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={text.title}
      closeLabel={text.close}
      wide="side"
      className="gap-5"
    >
      <SettingsContent {...settings} />
    </Sheet>
  );
}

/**
 * Renders as a fragment, so that its settings are direct children of the sheet and the gap set
 * there falls between them.
 */
function SettingsContent({
  preferences,
  onChange,
  onFuriganaChange,
  speakerId,
  voiceLocked,
  onSelectVoice,
}: Omit<ReaderSettingsSheetProps, 'visible' | 'onClose'>) {
  const text = useT().readerScreen.settings;
  return (
    <>
      <TextSizePreview preferences={preferences} onChange={(fontSize) => onChange('fontSize', fontSize)} />
      <Setting title={text.font}>
        <SegmentedControl
          options={[
            { value: 'sans', label: text.fontRounded },
            { value: 'serif', label: text.fontSerif },
          ]}
          value={preferences.fontFamily}
          onChange={(fontFamily) => onChange('fontFamily', fontFamily)}
        />
      </Setting>
      <Setting title={text.lineSpacing}>
        <SegmentedControl
          options={[
            { value: 'compact', label: text.compact },
            { value: 'relaxed', label: text.relaxed },
          ]}
          value={preferences.lineSpacing}
          onChange={(lineSpacing) => onChange('lineSpacing', lineSpacing)}
        />
      </Setting>
      <Setting title={text.furigana}>
        <SegmentedControl
          options={FURIGANA_MODES.map((value) => ({ value, label: text.furiganaModes[value] }))}
          value={preferences.furigana}
          onChange={onFuriganaChange}
        />
        {preferences.furigana === 'above-level' && <Hint>{text.furiganaAboveLevelHint}</Hint>}
      </Setting>
      <GroupedList>
        {SWITCHES.map((field) => (
          <SwitchRow
            key={field}
            label={text[field]}
            checked={preferences[field]}
            onToggle={(on) => onChange(field, on)}
            labelClassName="font-normal"
          />
        ))}
      </GroupedList>
      <Setting title={text.voice}>
        {voiceLocked ? (
          <Hint>{text.voiceLocked}</Hint>
        ) : (
          ARTICLE_AUDIO_VOICES.map((voice) => (
            <VoiceRow
              key={voice.speakerId}
              voice={voice}
              selected={voice.speakerId === speakerId}
              onPress={() => onSelectVoice(voice.speakerId)}
            />
          ))
        )}
      </Setting>
    </>
  );
}

/**
 * Puts a heading above one control or several, such as the whole list of voices.
 */
function Setting({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View className="gap-2">
      <Text className="text-[13px] font-bold text-muted dark:text-muted-dark">{title}</Text>
      {children}
    </View>
  );
}

/**
 * Stands below a control to explain it, or in place of the voices when they are locked.
 */
function Hint({ children }: { children: string }) {
  return <Text className="text-[12px] leading-[18px] text-muted dark:text-muted-dark">{children}</Text>;
}
