/*
 * Checks the alignment of Japanese with its translations on the loaded stories, samples and
 * examples. One test only asks that every chosen text gets through align and makeComparison in
 * each language; the others compare exact links and meanings, so edits to that content or to the
 * dictionary can fail them.
 */
import { CONTENT_TRANSLATION_LANGUAGE_CODES } from '@wendle/common';
import { expect, it } from 'vitest';
import { loadContent } from '../../content/load-content';
import { loadDictionary } from '../../dictionary/dictionary';
import { alignMeanings } from './align-meanings';
import type { AlignedTranslation } from './aligned-translation';
import { collectKnownTexts, type KnownText } from './known-texts';
import { makeComparison } from './make-comparison';

const content = await loadContent();
const dictionary = await loadDictionary();
const knownTexts = collectKnownTexts(content, dictionary);

const segments = content.stories.flatMap(({ versions }) => versions.flatMap((version) => version.segments));
/** Its Chinese translations have 网球拍, a racket, in which 网球 is tennis and 球拍 a racket, too. */
const racket = content.examples.filter(({ textJa }) => textJa === 'テニスのラケットを友達に借りました。');
/**
 * The racket sentence is added by itself, so it is tested even if it isn't among the first 60
 * examples.
 */
const texts: KnownText[] = [...segments, ...content.samples, ...content.examples.slice(0, 60), ...racket];

/** What is joined in each block. */
const linksOf = ({ blocks }: AlignedTranslation) =>
  blocks.map(({ source, translation, targetRanges, links }) =>
    links
      .map((link) => {
        // A link holds indexes, into source for the Japanese and into targetRanges for the
        // translation. The ranges count code points, hence the spread before slicing. Pieces of
        // one link that stand apart are joined with …, as in took…back.
        const said = link.target.map((index) => {
          const { start = 0, end = 0 } = targetRanges[index] ?? {};
          return [...translation].slice(start, end).join('').trim();
        });
        return `${link.source.map((index) => source[index]).join('')}=${said.join('…')}`;
      })
      .join(' '),
  );

it('lines every text up with each of its translations', () => {
  for (const language of CONTENT_TRANSLATION_LANGUAGE_CODES) {
    for (const text of texts) {
      // Both calls are inside the function, so an error thrown by align is caught by the
      // expectation too.
      const compare = () =>
        makeComparison({ text: text.textJa, tokens: text.tokens }, knownTexts.align(text, language));
      expect(compare, `${language} ${text.textJa}`).not.toThrow();
    }
  }
});

it('joins what says the same, a block a sentence', () => {
  const paragraph = segments.find(({ id }) => id === 'red-umbrella-n5-s4');
  const blocks = paragraph ? linksOf(knownTexts.align(paragraph, 'en')) : [];
  expect(blocks).toHaveLength(3);
  expect(blocks[1]).toBe('私は=I 駅に=to the station 傘を=the umbrella 返しました=took…back');
  // A sentence by itself is known by its paragraph.
  const sentence = knownTexts.translate('私は駅に傘を返しました。', 'en');
  expect(sentence?.translation).toBe('I took the umbrella back to the station.');
  // The sentence has to give the very links that its block has within the paragraph.
  expect(sentence && linksOf(sentence)).toEqual([blocks[1]]);
});

it('says of a text without a translation that it has none', async () => {
  // Only the tokens are borrowed from the known text; alignMeanings isn't given its translation.
  const { tokens = [] } = texts.find(({ textJa }) => textJa === '毎朝コーヒーを一杯飲みます。') ?? {};
  const aligned = alignMeanings(dictionary, { text: '毎朝コーヒーを一杯飲みます。', tokens }, 'en');
  // The meanings follow the Japanese order, and を adds none of its own.
  expect(aligned.translation).toBe(
    'Word meanings, not a translation: every morning · coffee · one · counts cups and glasses · to drink',
  );
  const notes = aligned.blocks.flatMap(({ links }) => links.map(({ note }) => note));
  expect(notes[0]).toContain('not a translation');
  // Politeness is told in the note alone; it is no turn, so the meaning stays “to drink”.
  expect(notes.at(-1)).toBe('飲む · ます: polite');
  expect(() => makeComparison({ text: '毎朝コーヒーを一杯飲みます。', tokens }, aligned)).not.toThrow();
});
