/*
 * Checks how a story's background sections and the lines about one version are worded per locale,
 * with most cases aimed at fallbacks. The hub has lists of uneven length, and the note has a blank
 * text, so each expectation shows which source wins.
 */
import { describe, expect, it } from 'vitest';
import { getStoryHubBackgroundSections } from './story-hub';
import { formatArticleGrammarLine, formatArticleLevelLine } from './version-lines';

describe('story hub', () => {
  it('falls back to English as a whole, and drops headings that don’t pair up', () => {
    const hub = {
      title: {},
      background: { en: ['One.', 'Two.'], fr: [], ko: ['하나.'] },
      backgroundHeadings: { en: [' First ', ' '], fr: ['Un', 'Deux'], ko: ['하나', '둘'] },
    };
    // French has two headings but no paragraphs, so both lists come from English. The blank second
    // heading becomes null while its paragraph stays.
    expect(getStoryHubBackgroundSections(hub, 'fr')).toEqual([
      { heading: 'First', paragraph: 'One.' },
      { heading: null, paragraph: 'Two.' },
    ]);
    // One Korean paragraph against two headings cannot be paired, so the heading goes and the
    // paragraph is kept.
    expect(getStoryHubBackgroundSections(hub, 'ko')).toEqual([{ heading: null, paragraph: '하나.' }]);
  });
});

describe('version lines', () => {
  const note = {
    grammar: [{ pattern: '〜ながら' }, { pattern: '〜のに' }],
    extra: { en: ' easy ', zh: ' ' },
  };
  // The blank zh text gives way to the trimmed English one. No wording exists for de, so the whole
  // line is English.
  it.each([
    ['zh', '本篇 320 字，核心语法 〜ながら / 〜のに，easy'],
    ['de', 'This N4 version: 320 characters · key grammar 〜ながら / 〜のに · easy'],
  ])('%s: %s', (locale, line) => {
    expect(formatArticleLevelLine({ jlptLevel: 'N4', characterCount: 320, locale, note })).toBe(line);
  });

  it('say what vocabulary to expect where nothing else is noted', () => {
    expect(formatArticleLevelLine({ jlptLevel: 'N4', characterCount: 320, locale: 'fr' })).toBe(
      'Version N4 : 320 caractères · vocabulaire niveau N4',
    );
    expect(formatArticleGrammarLine({ grammar: [{ pattern: ' ' }] }, 'zh')).toBeNull();
    expect(formatArticleGrammarLine(note, 'zh-Hant')).toBe('本篇文法：〜ながら · 〜のに');
  });
});
