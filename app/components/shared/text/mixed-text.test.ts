import { expect, test } from 'vitest';
import { splitJapanese } from './mixed-text';

test.each<[string, string[], string[]]>([
  // A Chinese word that looks the same stays Chinese, and so does the character within another word.
  ['健康 保持健康', ['健康'], ['', '健康', ' 保持健康']],
  ['“時”和“時間”', ['時', '時間'], ['“', '時', '”和“', '時間', '”']],
  ['上车用に，下车用を', [], ['上车用', 'に', '，下车用', 'を', '']],
  ['看图测验 · 食べ物', ['食べ物'], ['看图测验 · ', '食べ物', '']],
  ['全部单词', ['駅'], ['全部单词']],
])('every second piece of "%s" is Japanese', (text, words, pieces) => {
  expect(splitJapanese(text, words, 'zh')).toEqual(pieces);
});
