import { expect, test } from 'vitest';
import { tokenizeJapanese } from '../../content/analysis/tokenize-japanese';
import { loadDictionary } from '../../dictionary/dictionary';
import { alignMeanings } from './align-meanings';

test('each link joins what means the same, and what only serves a word is explained alone', async () => {
  const text = '雨が降るので、歌うのは家です。';
  const tokens = await tokenizeJapanese(text, []);
  const { blocks } = alignMeanings(await loadDictionary(), { text, tokens }, 'en');
  const links = blocks.flatMap(({ source, links, translation, targetRanges }) =>
    links.flatMap((link) => {
      const words = link.source.map((index) => source[index]).join('');
      const [place] = link.target.map((index) => targetRanges[index]);
      return words ? [[words, place ? translation.slice(place.start, place.end) : link.note]] : [];
    }),
  );
  expect(links).toEqual([
    ['雨', 'rain'],
    ['が', 'が: marks the subject'],
    ['降る', 'to fall'],
    ['ので', 'ので: because, so'],
    ['歌う', 'to sing'],
    ['の', 'の: the one that …, the fact that …'],
    ['は', 'は: topic: “as for …”'],
    ['家', 'house'],
    ['です', 'です: polite'],
  ]);
});
