import { describe, expect, it } from 'vitest';
import { buildReaderWords, plainReaderWords } from './reader-words';
import { analysed, MORPHEMES } from './testing/analysed';

const { buy, city, eat, iru, masu, past, read, stop, te, tokyo, topic, voicedPast } = MORPHEMES;

describe('buildReaderWords', () => {
  it('names an inflected word by its dictionary form and says what the endings add', () => {
    expect(buildReaderWords(analysed(tokyo, topic, eat, masu, past))[2]).toMatchObject({
      surface: '食べました',
      start: 3,
      end: 8,
      lemma: '食べる',
      lemmaReading: 'たべる',
      reading: 'たべました',
      kind: 'content',
      inflections: ['polite', 'past'],
      ruby: [{ text: '食', reading: 'た' }, { text: 'べました' }],
      romaji: 'tabemashita',
    });
  });

  it.each([
    [['東京都'], ['東京都', 'は']],
    [['東京'], ['東京', '都', 'は']],
    [['都'], ['東京', '都', 'は']],
    [['東京都は', '東京都'], ['東京都は']],
    [['東京都は何'], ['東京', '都', 'は']],
    [['京都'], ['東京', '都', 'は']],
  ])('with the terms %j the words are %j', (terms, surfaces) => {
    const words = buildReaderWords(analysed(tokyo, city, topic), terms);
    expect(words.map((word) => word.surface)).toEqual(surfaces);
  });

  it('reads a merged term from all of its words', () => {
    expect(buildReaderWords(analysed(tokyo, city, topic), ['東京都'])[0]).toMatchObject({
      lemma: '東京都',
      lemmaReading: 'とうきょうと',
      inflections: [],
    });
  });

  it.each([
    ['the topic particle', analysed(topic), 'wa'],
    ['another は', analysed(['はな', 'はな', '名詞 一般']), 'hana'],
    ['a greeting', analysed(['こんにちは', 'こんにちは', '感動詞']), 'konnichiwa'],
    ['a conjunction', analysed(['実は', 'じつは', '接続詞']), 'jitsuwa'],
    ['an adverb', analysed(['時には', 'ときには', '副詞 一般']), 'tokiniwa'],
    ['は within a word', analysed(['とはいえ', 'とはいえ', '接続詞']), 'towaie'],
    ['a laugh', analysed(['あはは', 'あはは', '感動詞']), 'ahaha'],
    ['は before more of a word', analysed(['それはそうと', 'それはそうと', '接続詞']), 'sorewasouto'],
    ['a phrase marked as a noun', analysed(['にしては', 'にしては', '名詞 一般']), 'nishitewa'],
    ['a noun that ends in は', analysed(['いろは', 'いろは', '名詞 一般']), 'iroha'],
    ['へ at the end of a phrase', analysed(['そこへ', 'そこへ', '名詞 一般']), 'sokoe'],
    ['another へ', analysed(['えへへ', 'えへへ', '感動詞']), 'ehehe'],
    ['を within a word', analysed(['気をつける', 'きをつける', '動詞 自立']), 'kiotsukeru'],
    ['a stem that ends in a small っ', analysed(buy, past), 'katta'],
    ['a voiced ending', analysed(read, voicedPast), 'yonda'],
    [
      'a polite ending',
      analysed(
        ['軽い', 'かるい', '形容詞 自立', '軽い', '形容詞・アウオ段 基本形'],
        ['です', 'です', '助動詞', 'です', '特殊・デス 基本形'],
      ),
      'karui desu',
    ],
    ['a long vowel', analysed(['コーヒー', 'こーひー', '名詞 一般']), 'koohii'],
    ['punctuation', analysed(stop), ''],
  ])('writes %s in Latin letters', (_, tokens, romaji) => {
    expect(buildReaderWords(tokens)[0]?.romaji).toBe(romaji);
  });

  it('hears the small っ of one word in the next', () => {
    const words = buildReaderWords(
      analysed(['一', 'いっ', '名詞 数'], ['本', 'ぽん', '名詞 接尾 助数詞'], topic),
    );
    expect(words.map((word) => word.romaji)).toEqual(['i', 'ppon', 'wa']);
  });

  it.each([
    [analysed(stop), 'symbol'],
    [analysed([' ', '', '名詞 一般']), 'symbol'],
    [analysed(['NHK', '', '名詞 固有名詞']), 'symbol'],
    [analysed(topic), 'function'],
    [analysed(eat, te, iru), 'content'],
  ])('tells words from particles and symbols', (tokens, kind) => {
    expect(buildReaderWords(tokens)[0]?.kind).toBe(kind);
  });
});

it('takes a text without an analysis as one word, and no text as none', () => {
  expect(plainReaderWords('東京')).toMatchObject([{ surface: '東京', end: 2, kind: 'symbol', tokens: [] }]);
  expect(plainReaderWords('')).toEqual([]);
});
