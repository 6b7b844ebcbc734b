/*
 * Holds the fixed list of learning tools and the lookups on it. The key type is derived from the
 * list itself, so other modules can name just the tools that exist here. Titles and details are
 * not stored but looked up in the messages through each tool's text key. The search goes over the
 * same list and gives its matches in list order, not in shelf order.
 */
import type { Href } from 'expo-router';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import type { Tone } from '@/components/shared/theme/tone';
import type { Messages } from '@/i18n';
import { TOOL_TITLES } from '@/i18n/tool-titles';

interface Tool {
  /**
   * The layout's order and its hidden list refer to a tool by this key.
   */
  key: string;
  /** Where its title and its detail stand among the texts. */
  text: keyof Messages['dictionary']['tools'];
  icon: AppIconName;
  tone: Tone;
  href: Href;
  /** Whose texts ask for the sign-in that the tool needs. */
  gate?: keyof Messages['dictionary']['gates'];
  /** What people also search it by, in any language. */
  keywords: readonly string[];
  /** Its place on the vocabulary tab's shelf; null for a tool that has a part of that tab to itself. */
  shelf: number | null;
}

/**
 * The const assertion keeps the keys as literals for ToolKey, and satisfies still checks each
 * entry against Tool. Keywords have to be in lower case, because the search lowers the query but
 * compares keywords as they stand. The shelf numbers run from 1 to 8 without a repeat, whatever
 * the order of the entries.
 */
const tools = [
  {
    key: 'word-book',
    shelf: null,
    text: 'wordBook',
    icon: 'word-book',
    tone: 'warning',
    href: '/word-book',
    gate: 'wordBook',
    keywords: ['生词本', '收藏', '词汇', 'word book', 'saved', 'vocabulary'],
  },
  {
    key: 'review',
    shelf: null,
    text: 'review',
    icon: 'review',
    tone: 'brand',
    href: '/review',
    gate: 'review',
    keywords: ['复习', '记忆', '闪卡', 'review', 'srs', 'flashcard'],
  },
  {
    key: 'level-test',
    shelf: 7,
    text: 'levelTest',
    icon: 'level-test',
    tone: 'success',
    href: '/level-test',
    gate: 'levelTest',
    keywords: ['测试', '等级', '水平', 'jlpt', 'test', 'level'],
  },
  {
    key: 'kana-chart',
    shelf: 1,
    text: 'kanaChart',
    icon: 'kana-chart',
    tone: 'info',
    href: '/kana',
    keywords: [
      ...['五十音', '假名', '平假名', '片假名', 'ひらがな', 'カタカナ', 'かな'],
      ...['kana', 'hiragana', 'katakana', 'gojuon', 'romaji'],
    ],
  },
  {
    key: 'strokes',
    shelf: 2,
    text: 'strokes',
    icon: 'stroke',
    tone: 'accent',
    href: '/strokes',
    keywords: ['笔画', '笔顺', '写字', '汉字', '書き順', '筆順', 'stroke', 'kanji', 'character'],
  },
  {
    key: 'text-audio',
    shelf: 6,
    text: 'textAudio',
    icon: 'headphones',
    tone: 'danger',
    href: '/tools/audio',
    gate: 'textAudio',
    keywords: ['朗读', '音频', '配音', '语音', 'tts', 'audio', 'speech'],
  },
  {
    key: 'translation',
    shelf: 5,
    text: 'translation',
    icon: 'translation',
    tone: 'success',
    href: '/tools/translation',
    gate: 'translation',
    keywords: ['翻译', '对照', '译文', 'translate', 'translation', 'compare'],
  },
  {
    key: 'furigana-converter',
    shelf: 3,
    text: 'furiganaConverter',
    icon: 'text-outline',
    tone: 'info',
    href: '/tools/furigana',
    keywords: [
      ...['振假名', 'ふりがな', '振り仮名', '注音', '读音', '假名'],
      ...['furigana', 'ruby', 'romaji', 'hiragana', 'annotate'],
    ],
  },
  {
    key: 'sentence',
    shelf: 4,
    text: 'sentence',
    icon: 'pen-2',
    tone: 'brand',
    href: '/tools/sentence',
    gate: 'sentence',
    keywords: ['造句', '连词成句', '句子', '例句', 'sentence', 'make a sentence', 'example'],
  },
  {
    key: 'typing',
    shelf: 8,
    text: 'typing',
    icon: 'keyboard',
    tone: 'accent',
    href: '/tools/typing',
    keywords: ['打字', '输入法', '键盘', 'typing', 'keyboard', 'ime', 'reading input'],
  },
] as const satisfies readonly Tool[];

export type ToolKey = (typeof tools)[number]['key'];

export interface DictionaryTool extends Tool {
  key: ToolKey;
}

/**
 * Widened from the literal type, so that gate can be read on any entry, also on those that leave
 * it out.
 */
export const DICTIONARY_TOOLS: readonly DictionaryTool[] = tools;

/**
 * The find may return undefined as far as the types know, so callers such as ToolRow have to
 * handle it.
 */
export const getDictionaryTool = (key: ToolKey): DictionaryTool | undefined =>
  DICTIONARY_TOOLS.find((tool) => tool.key === key);

export const toolText = ({ dictionary }: Messages, { text }: DictionaryTool) => dictionary.tools[text];

/** The tools that a text names, by their title in any language or by a keyword. */
export function findDictionaryTools(text: string): DictionaryTool[] {
  const query = text.trim().toLowerCase();
  // Every string includes the empty one, so without this a blank query would return all tools.
  if (query === '') return [];
  // Titles match when they contain the query. Keywords match both ways: 'hira' is part of
  // 'hiragana', and '筆順がわからない' contains '筆順', so a whole question still finds strokes.
  return DICTIONARY_TOOLS.filter(
    ({ text: name, keywords }) =>
      Object.values(TOOL_TITLES[name]).some((title) => title.toLowerCase().includes(query)) ||
      keywords.some((keyword) => keyword.includes(query) || query.includes(keyword)),
  );
}
