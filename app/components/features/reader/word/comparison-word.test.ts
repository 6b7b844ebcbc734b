import { expect, test, vi } from 'vitest';
import { analysed, MORPHEMES as m } from '@/components/shared/ruby/testing/analysed';
import { tokenizeSegment } from '../text/reader-tokens';
import { lookupComparisonWord } from './comparison-word';

test('finds the reader’s word behind rare kanji, and looks up the text where it knows none', () => {
  const stored = analysed(['𠮷', 'よし', '名詞 固有名詞'], m.topic, m.tokyo);
  const text = '𠮷は東京';
  const tokens = tokenizeSegment(text, stored, { keyWords: new Set(), terms: [], savedWords: new Set() });
  const reader = { onSelectToken: vi.fn(), lookupWord: vi.fn() };
  const segment = { id: 's1', text, tokens };

  lookupComparisonWord(reader, segment, { text: '東京', start: 2, reading: 'とうきょう' });
  expect(reader.onSelectToken).toHaveBeenCalledWith('s1', tokens[2]);
  lookupComparisonWord(reader, segment, { text: '京', start: 3, reading: '' });
  expect(reader.lookupWord).toHaveBeenCalledWith('s1', 4, { text: '京' });
});
