/*
 * Maps icon names to functions that return a drawing component. A caller looks up a name, calls
 * the entry and renders what comes back; the keys also feed the type of the names that may be
 * asked for, so removing one breaks its users at compile time. Most drawings come from the linear
 * set, four filled ones from the bold set under a `Solid` alias, and two are the app's own. Filled
 * and outlined names follow no single pattern, so check the entry rather than the name.
 */
import { BookmarkIcon as BookmarkSolidIcon } from '@solar-icons/react-native/bold/bookmark';
import { PauseIcon as PauseSolidIcon } from '@solar-icons/react-native/bold/pause';
import { PlayIcon as PlaySolidIcon } from '@solar-icons/react-native/bold/play';
import { StarIcon as StarSolidIcon } from '@solar-icons/react-native/bold/star';
import { RestartIcon } from '@solar-icons/react-native/line-duotone/restart';
import { AddCircleIcon } from '@solar-icons/react-native/linear/add-circle';
import { AlbumIcon } from '@solar-icons/react-native/linear/album';
import { AltArrowDownIcon } from '@solar-icons/react-native/linear/alt-arrow-down';
import { AltArrowLeftIcon } from '@solar-icons/react-native/linear/alt-arrow-left';
import { AltArrowRightIcon } from '@solar-icons/react-native/linear/alt-arrow-right';
import { AltArrowUpIcon } from '@solar-icons/react-native/linear/alt-arrow-up';
import { ArrowRightIcon } from '@solar-icons/react-native/linear/arrow-right';
import { ArrowRightUpIcon } from '@solar-icons/react-native/linear/arrow-right-up';
import { BellIcon } from '@solar-icons/react-native/linear/bell';
import { BoltIcon } from '@solar-icons/react-native/linear/bolt';
import { BookIcon } from '@solar-icons/react-native/linear/book';
import { BookmarkIcon } from '@solar-icons/react-native/linear/bookmark';
import { BugIcon } from '@solar-icons/react-native/linear/bug';
import { CalendarIcon } from '@solar-icons/react-native/linear/calendar';
import { ChatRoundLineIcon } from '@solar-icons/react-native/linear/chat-round-line';
import { CheckCircleIcon } from '@solar-icons/react-native/linear/check-circle';
import { CloseIcon } from '@solar-icons/react-native/linear/close';
import { CloseCircleIcon } from '@solar-icons/react-native/linear/close-circle';
import { CopyIcon } from '@solar-icons/react-native/linear/copy';
import { CupStarIcon } from '@solar-icons/react-native/linear/cup-star';
import { DocumentTextIcon } from '@solar-icons/react-native/linear/document-text';
import { EyeIcon } from '@solar-icons/react-native/linear/eye';
import { EyeClosedIcon } from '@solar-icons/react-native/linear/eye-closed';
import { FilterIcon } from '@solar-icons/react-native/linear/filter';
import { FireIcon } from '@solar-icons/react-native/linear/fire';
import { FlameIcon } from '@solar-icons/react-native/linear/flame';
import { FullScreenIcon } from '@solar-icons/react-native/linear/full-screen';
import { GlobalIcon } from '@solar-icons/react-native/linear/global';
import { HamburgerMenuIcon } from '@solar-icons/react-native/linear/hamburger-menu';
import { HeadphonesRoundSoundIcon } from '@solar-icons/react-native/linear/headphones-round-sound';
import { HistoryIcon } from '@solar-icons/react-native/linear/history';
import { InfoCircleIcon } from '@solar-icons/react-native/linear/info-circle';
import { KeyboardIcon } from '@solar-icons/react-native/linear/keyboard';
import { LayersIcon } from '@solar-icons/react-native/linear/layers';
import { LightbulbIcon } from '@solar-icons/react-native/linear/lightbulb';
import { LinkIcon } from '@solar-icons/react-native/linear/link';
import { ListIcon } from '@solar-icons/react-native/linear/list';
import { ListCheckIcon } from '@solar-icons/react-native/linear/list-check';
import { LockKeyholeIcon } from '@solar-icons/react-native/linear/lock-keyhole';
import { MagicWand3Icon } from '@solar-icons/react-native/linear/magic-wand-3';
import { MagnifierIcon } from '@solar-icons/react-native/linear/magnifier';
import { MedalStarIcon } from '@solar-icons/react-native/linear/medal-star';
import { MenuDotsIcon } from '@solar-icons/react-native/linear/menu-dots';
import { MicrophoneIcon } from '@solar-icons/react-native/linear/microphone';
import { MinusCircleIcon } from '@solar-icons/react-native/linear/minus-circle';
import { MoonIcon } from '@solar-icons/react-native/linear/moon';
import { NotebookBookmarkIcon } from '@solar-icons/react-native/linear/notebook-bookmark';
import { NotesIcon } from '@solar-icons/react-native/linear/notes';
import { PauseIcon } from '@solar-icons/react-native/linear/pause';
import { Pen2Icon } from '@solar-icons/react-native/linear/pen-2';
import { PenNewRoundIcon } from '@solar-icons/react-native/linear/pen-new-round';
import { PlayIcon } from '@solar-icons/react-native/linear/play';
import { QuestionCircleIcon } from '@solar-icons/react-native/linear/question-circle';
import { RefreshIcon } from '@solar-icons/react-native/linear/refresh';
import { RepeatIcon } from '@solar-icons/react-native/linear/repeat';
import { RewindBackIcon } from '@solar-icons/react-native/linear/rewind-back';
import { RewindForwardIcon } from '@solar-icons/react-native/linear/rewind-forward';
import { RoundedMagnifierIcon } from '@solar-icons/react-native/linear/rounded-magnifier';
import { SettingsIcon } from '@solar-icons/react-native/linear/settings';
import { ShareIcon } from '@solar-icons/react-native/linear/share';
import { ShieldCheckIcon } from '@solar-icons/react-native/linear/shield-check';
import { SkipNextIcon } from '@solar-icons/react-native/linear/skip-next';
import { SkipPreviousIcon } from '@solar-icons/react-native/linear/skip-previous';
import { SoundwaveIcon } from '@solar-icons/react-native/linear/soundwave';
import { SpeakerIcon } from '@solar-icons/react-native/linear/speaker';
import { SpeedometerMaxIcon } from '@solar-icons/react-native/linear/speedometer-max';
import { StarIcon } from '@solar-icons/react-native/linear/star';
import { StarsIcon } from '@solar-icons/react-native/linear/stars';
import { Sun2Icon } from '@solar-icons/react-native/linear/sun-2';
import { TextFieldIcon } from '@solar-icons/react-native/linear/text-field';
import { TextSquareIcon } from '@solar-icons/react-native/linear/text-square';
import { TranslationIcon } from '@solar-icons/react-native/linear/translation';
import { TrashBinTrashIcon } from '@solar-icons/react-native/linear/trash-bin-trash';
import { TuningIcon } from '@solar-icons/react-native/linear/tuning';
import { UndoLeftRoundIcon } from '@solar-icons/react-native/linear/undo-left-round';
import { UserIcon } from '@solar-icons/react-native/linear/user';
import { UserSpeakIcon } from '@solar-icons/react-native/linear/user-speak';
import { VolumeLoudIcon } from '@solar-icons/react-native/linear/volume-loud';
import { WidgetIcon } from '@solar-icons/react-native/linear/widget';
import { Widget4Icon } from '@solar-icons/react-native/linear/widget-4';
import { LevelTestGlyph, TargetGlyph } from './app-icon-own-glyphs';

/** The app's icon vocabulary. Several names share one glyph, whose drawing loads when it is first asked for. */
export const iconGlyphs = {
  // An entry must return the imported component itself. A component created inside the arrow would
  // be a new type for React at each render and would mount the glyph afresh. The import is read
  // inside the arrow so that building this table touches no drawing. Both album names give the
  // same linear drawing.
  albums: () => AlbumIcon,
  'albums-outline': () => AlbumIcon,
  // Not the same as `kana-chart`, which uses `WidgetIcon`; the two imports differ only by the 4.
  apps: () => Widget4Icon,
  'arrow-back': () => AltArrowLeftIcon,
  'arrow-forward': () => ArrowRightIcon,
  'book-outline': () => BookIcon,
  // Here the plain name is the filled drawing and `-outline` the linear one. For play, pause and
  // star the plain name is the linear drawing, and the filled one ends in `-solid`.
  bookmark: () => BookmarkSolidIcon,
  'bookmark-outline': () => BookmarkIcon,
  'bug-outline': () => BugIcon,
  'calendar-outline': () => CalendarIcon,
  'chatbubble-ellipses': () => ChatRoundLineIcon,
  'chatbubble-ellipses-outline': () => ChatRoundLineIcon,
  // All three checkmark names draw the tick in a circle, so swapping one for another changes
  // nothing on screen. There is no bare tick in this table.
  checkmark: () => CheckCircleIcon,
  'checkmark-circle': () => CheckCircleIcon,
  'checkmark-circle-outline': () => CheckCircleIcon,
  'chevron-back': () => AltArrowLeftIcon,
  'chevron-down': () => AltArrowDownIcon,
  'chevron-forward': () => AltArrowRightIcon,
  'chevron-up': () => AltArrowUpIcon,
  // Unlike the checkmarks, the plain and the circled cross are two drawings.
  close: () => CloseIcon,
  'close-circle': () => CloseCircleIcon,
  'color-wand-outline': () => MagicWand3Icon,
  copy: () => CopyIcon,
  // A speaking person, while `person` and `person-outline` share the silent one and the chat
  // bubbles have a drawing of their own.
  dialogue: () => UserSpeakIcon,
  'document-text-outline': () => DocumentTextIcon,
  'eye-closed': () => EyeClosedIcon,
  'eye-outline': () => EyeIcon,
  // The two flame names are different shapes, not a filled and an outlined version: both come from
  // the linear set. A toggle between them would change the form of the flame. `FireGlyph`, which
  // `AppIcon` reaches under another name, is a third one.
  flame: () => FlameIcon,
  'flame-outline': () => FireIcon,
  flash: () => BoltIcon,
  'full-screen': () => FullScreenIcon,
  headphones: () => HeadphonesRoundSoundIcon,
  'help-circle-outline': () => QuestionCircleIcon,
  'i-solar-filter-linear': () => FilterIcon,
  'i-solar-restart-line-duotone': () => RestartIcon,
  'i-solar-rounded-magnifer-linear': () => RoundedMagnifierIcon,
  'information-circle-outline': () => InfoCircleIcon,
  'kana-chart': () => WidgetIcon,
  keyboard: () => KeyboardIcon,
  'language-outline': () => GlobalIcon,
  'level-test': () => LevelTestGlyph,
  'lightbulb-outline': () => LightbulbIcon,
  // For a link as such; `open-external` is the separate arrow that points up and to the right.
  link: () => LinkIcon,
  // Three list-like drawings stand apart: this one, `list-check` with its ticks, and `reorder`
  // with the menu bars.
  list: () => ListIcon,
  'list-check': () => ListCheckIcon,
  'lock-closed-outline': () => LockKeyholeIcon,
  // A medal, not the cup that `trophy` draws; both carry a star, so they are easy to confuse at
  // small sizes.
  medal: () => MedalStarIcon,
  'megaphone-outline': () => SpeakerIcon,
  'menu-dots': () => MenuDotsIcon,
  microphone: () => MicrophoneIcon,
  // Drawn in a circle, as `plus` is. Change the two together, or a pair of stepper buttons would
  // no longer match.
  minus: () => MinusCircleIcon,
  moon: () => MoonIcon,
  // Both newspaper names share this drawing, which is not the one of `document-text-outline`.
  newspaper: () => NotesIcon,
  'newspaper-outline': () => NotesIcon,
  'notifications-outline': () => BellIcon,
  'open-external': () => ArrowRightUpIcon,
  'options-outline': () => FilterIcon,
  // Linear; the filled form is `pause-solid`. A button that switches between play and pause should
  // take both names from the same set, or its weight jumps on each press.
  pause: () => PauseIcon,
  'pause-solid': () => PauseSolidIcon,
  'pen-2': () => Pen2Icon,
  // There is no filled person: both names give the linear drawing, so a selected state can't be
  // shown by switching between them.
  person: () => UserIcon,
  'person-outline': () => UserIcon,
  play: () => PlayIcon,
  'play-solid': () => PlaySolidIcon,
  'playback-speed': () => SpeedometerMaxIcon,
  // The circle belongs to the drawing, so a round button behind it shows a ring within a ring.
  plus: () => AddCircleIcon,
  // Letters in a square; `text-outline` is a different drawing, the text field.
  reading: () => TextSquareIcon,
  'refresh-outline': () => RefreshIcon,
  // The menu bars serve as a drag handle here, so a real menu button under this name would look
  // the same.
  reorder: () => HamburgerMenuIcon,
  // Four arrow drawings are kept apart: `repeat`, `refresh-outline`, `undo` and the restart arrow,
  // which is the one entry from the line-duotone set.
  repeat: () => RepeatIcon,
  review: () => LayersIcon,
  'rewind-back': () => RewindBackIcon,
  'rewind-forward': () => RewindForwardIcon,
  'search-outline': () => MagnifierIcon,
  'settings-outline': () => SettingsIcon,
  'share-social-outline': () => ShareIcon,
  'shield-checkmark-outline': () => ShieldCheckIcon,
  'skip-next': () => SkipNextIcon,
  'skip-previous': () => SkipPreviousIcon,
  // Sound has several unrelated drawings: this wave, `microphone`, `headphones`,
  // `volume-medium-outline` with the loud volume, and `megaphone-outline` with the speaker.
  soundwave: () => SoundwaveIcon,
  // `StarsIcon`, in the plural; the single star of `star` is one letter away in the imports.
  sparkles: () => StarsIcon,
  'sparkles-outline': () => StarsIcon,
  star: () => StarIcon,
  'star-solid': () => StarSolidIcon,
  // A pen in a round frame, while `pen-2` is the pen alone.
  stroke: () => PenNewRoundIcon,
  sunny: () => Sun2Icon,
  // Drawn in this app, like `level-test`. Both take the icon set's own `IconProps`, so a caller
  // can render them like any other entry.
  target: () => TargetGlyph,
  'text-outline': () => TextFieldIcon,
  'time-outline': () => HistoryIcon,
  // `language-outline` is the globe; this one is the translation sign.
  translation: () => TranslationIcon,
  trash: () => TrashBinTrashIcon,
  trophy: () => CupStarIcon,
  // Separate from `options-outline`, which shares the filter drawing with `i-solar-filter-linear`.
  tuning: () => TuningIcon,
  undo: () => UndoLeftRoundIcon,
  'volume-medium-outline': () => VolumeLoudIcon,
  'word-book': () => NotebookBookmarkIcon,
};
