/*
 * Turns the reader's current state and callbacks into the ordered list of entries for the study
 * tools menu. Switches come first and carry their present value; actions follow, and those with
 * nothing to open are dropped. The function keeps no state: a press calls back into the input, and
 * the list has to be built again to show the result.
 */
import type { AppIconName } from '@/components/shared/icon/app-icon';
import type { Tone } from '@/components/shared/theme/tone';
import type { Messages } from '@/i18n';
import type { ArticleAudioControls } from '../audio/use-article-audio';
import type { ReaderFlag, ReaderPreferences } from '../settings/reader-preferences';
import type { ReaderSheet } from '../use-reader-interactions';

/** An entry of the study tools: a switch when it has a value, else an action. */
export interface ReaderTool {
  key: string;
  icon: AppIconName;
  label: string;
  detail?: string;
  tone: Tone;
  /**
   * False still makes a switch, one that is turned off; only a missing value makes an action.
   */
  value?: boolean;
  /** Receives the way to close the menu around it. */
  onPress: (close: () => void) => void;
}

export interface ReaderToolsInput {
  preferences: ReaderPreferences;
  toggle: (flag: ReaderFlag) => void;
  toggleFurigana: () => void;
  audio: Pick<ArticleAudioControls, 'looping' | 'setLooping'>;
  text: Messages['readerScreen'];
  comparisonEnabled: boolean;
  onToggleComparison: () => void;
  isDialogue: boolean;
  onOpenSheet: (sheet: ReaderSheet) => void;
  /**
   * Undefined when there is no video to play, which removes the entry.
   */
  onPlayVideo: (() => void) | undefined;
  keyVocabularyCount: number;
  exerciseCount: number;
  answeredCount: number;
  onShare: () => void;
}

export function buildReaderTools(input: ReaderToolsInput): ReaderTool[] {
  const { preferences, text, audio, onOpenSheet, onPlayVideo } = input;
  const { tools, settings } = text;
  // Builds a switch whose value and toggle both come from the same preference field, so the two
  // can't drift apart.
  const flag = (
    key: string,
    field: ReaderFlag,
    icon: AppIconName,
    label: string,
    tone: Tone,
  ): ReaderTool => ({
    key,
    icon,
    label,
    tone,
    value: preferences[field],
    // Ignores `close`, so flipping a switch doesn't by itself ask the menu to close.
    onPress: () => input.toggle(field),
  });
  const font = preferences.fontFamily === 'serif' ? settings.fontSerif : settings.fontRounded;

  // Furigana is written out rather than built by `flag`, because it has several modes: the switch
  // is on for any mode but off, and the detail names the mode kept in `furiganaOn`.
  const switches: ReaderTool[] = [
    {
      key: 'furigana',
      icon: 'reading',
      label: tools.furigana,
      detail: settings.furiganaModes[preferences.furiganaOn],
      tone: 'info',
      value: preferences.furigana !== 'off',
      onPress: input.toggleFurigana,
    },
    flag('romaji', 'showRomaji', 'language-outline', tools.romaji, 'accent'),
    flag('translation', 'showTranslation', 'language-outline', tools.translation, 'success'),
    {
      key: 'comparison',
      icon: 'translation',
      label: tools.comparison,
      tone: 'accent',
      value: input.comparisonEnabled,
      onPress: input.onToggleComparison,
    },
    ...(input.isDialogue
      ? [flag('dialogue-layout', 'dialogueBubbles', 'dialogue', tools.dialogueLayout, 'warning')]
      : []),
    {
      key: 'loop',
      icon: 'repeat',
      label: tools.loop,
      tone: 'accent',
      value: audio.looping,
      // The new value is worked out from the `audio` this list was built with, so a list that
      // outlives a change of looping would set the same value again.
      onPress: () => audio.setLooping(!audio.looping),
    },
  ];

  // Conditional entries leave undefined or false in their place, which keeps the order readable
  // here and is filtered out below.
  const actions: (ReaderTool | false | undefined)[] = [
    {
      key: 'settings',
      icon: 'tuning',
      label: tools.settings,
      detail: tools.settingsDetail(preferences.fontSize, font),
      tone: 'brand',
      onPress: () => onOpenSheet('settings'),
    },
    onPlayVideo && {
      key: 'video',
      icon: 'play-solid',
      label: tools.video,
      tone: 'danger',
      onPress: onPlayVideo,
    },
    input.keyVocabularyCount > 0 && {
      key: 'vocabulary',
      icon: 'word-book',
      label: tools.keyWords,
      detail: tools.keyWordsDetail(input.keyVocabularyCount),
      tone: 'warning',
      onPress: () => onOpenSheet('vocabulary'),
    },
    input.exerciseCount > 0 && {
      key: 'quiz',
      icon: 'list-check',
      label: tools.quiz,
      detail: tools.quizDetail(input.answeredCount, input.exerciseCount),
      tone: 'success',
      onPress: () => onOpenSheet('quiz'),
    },
    {
      key: 'share',
      icon: 'share-social-outline',
      label: tools.share,
      tone: 'danger',
      onPress: input.onShare,
    },
  ];
  // The type guard tells TypeScript that the gaps are gone. The result has 7 to 11 entries: five
  // switches or six for a dialogue, and two to five actions.
  return [...switches, ...actions.filter((tool): tool is ReaderTool => Boolean(tool))];
}
