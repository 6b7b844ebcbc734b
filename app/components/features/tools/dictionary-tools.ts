import type { Href } from 'expo-router';
import type { Messages } from '@/i18n';

export type ToolKey =
  | 'word-book'
  | 'review'
  | 'level-test'
  | 'kana-chart'
  | 'strokes'
  | 'text-audio'
  | 'translation'
  | 'furigana-converter'
  | 'sentence'
  | 'typing';

export interface DictionaryTool {
  key: ToolKey;
  href: Href;
  /** Whose texts ask for the sign-in that the tool needs. */
  gate?: keyof Messages['dictionary']['gates'];
}

export const DICTIONARY_TOOLS: readonly DictionaryTool[] = [
  { key: 'word-book', href: '/word-book', gate: 'wordBook' },
  { key: 'review', href: '/review', gate: 'review' },
  { key: 'level-test', href: '/level-test', gate: 'levelTest' },
  { key: 'kana-chart', href: '/kana' },
  { key: 'strokes', href: '/strokes' },
  { key: 'text-audio', href: '/tools/audio', gate: 'textAudio' },
  { key: 'translation', href: '/tools/translation', gate: 'translation' },
  { key: 'furigana-converter', href: '/tools/furigana' },
  { key: 'sentence', href: '/tools/sentence', gate: 'sentence' },
  { key: 'typing', href: '/tools/typing' },
];

export const getDictionaryTool = (key: ToolKey): DictionaryTool | undefined =>
  DICTIONARY_TOOLS.find((tool) => tool.key === key);
