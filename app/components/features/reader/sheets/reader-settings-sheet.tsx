import { ARTICLE_AUDIO_VOICES } from '@wendle/common';
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { KeyboardAwareScrollView } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { FURIGANA_MODES, type FuriganaMode } from '@/components/shared/ruby/furigana-mode';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';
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
  onFuriganaChange: (mode: FuriganaMode) => void;
  speakerId: string;
  /** The characters of a dialogue have voices of their own. */
  voiceLocked: boolean;
  onSelectVoice: (speakerId: string) => void;
}

const SHEET_HEIGHT = 0.86;
const SWITCHES = [
  'showRomaji',
  'showTranslation',
  'highlightSaved',
  'followAudio',
] as const satisfies ReaderFlag[];

export function ReaderSettingsSheet({ visible, onClose, ...settings }: ReaderSettingsSheetProps) {
  const text = useT().readerScreen.settings;
  const { height } = useWindowDimensions();
  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      accessibilityLabel={text.close}
      maxHeight={height * SHEET_HEIGHT}
      wide="side"
    >
      <SheetHeader title={text.title} />
      <SettingsContent {...settings} />
    </SwipeDismissDrawer>
  );
}

function SettingsContent({
  preferences,
  onChange,
  onFuriganaChange,
  speakerId,
  voiceLocked,
  onSelectVoice,
}: Omit<ReaderSettingsSheetProps, 'visible' | 'onClose'>) {
  const text = useT().readerScreen.settings;
  const paddingBottom = useSheetBottomInset();
  return (
    <KeyboardAwareScrollView
      bounces={false}
      className="shrink"
      contentContainerClassName="gap-5 px-5"
      contentContainerStyle={{ paddingBottom }}
    >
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
            on={preferences[field]}
            onPress={() => onChange(field, !preferences[field])}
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
    </KeyboardAwareScrollView>
  );
}

function Setting({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View className="gap-2">
      <Text className="text-[13px] font-bold text-muted dark:text-muted-dark">{title}</Text>
      {children}
    </View>
  );
}

function Hint({ children }: { children: string }) {
  return <Text className="text-[12px] leading-[18px] text-muted dark:text-muted-dark">{children}</Text>;
}

function SwitchRow({ label, on, onPress }: { label: string; on: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="switch"
      aria-label={label}
      aria-checked={on}
      onPress={onPress}
      className="min-h-[52px] flex-row items-center gap-3 px-4 py-2"
    >
      <Text className="flex-1 text-[15px] text-ink dark:text-ink-dark">{label}</Text>
      <PillSwitch on={on} />
    </Pressable>
  );
}
