import { PRIMARY_LANGUAGE_CODES, type PrimaryLanguageCode } from '@wendle/common';
import { expect, it } from 'vitest';
import { loadContent } from '../../content/load-content';
import { loadDictionary } from '../../dictionary/dictionary';
import { alignMeanings } from './align-meanings';
import { collectKnownTexts } from './known-texts';
import { makeComparison } from './make-comparison';

const content = await loadContent();
const dictionary = await loadDictionary();
const knownTexts = collectKnownTexts(content, dictionary);

function compare(text: string, language: PrimaryLanguageCode) {
  const known = knownTexts.find(text);
  if (!known) throw new Error(`${text} is unknown`);
  const { blocks } = makeComparison({ text, tokens: known.tokens }, knownTexts.align(known, language));
  return blocks.map((block) =>
    block.links
      .map(({ source, target }) => {
        const said = target.map((index) => block.target[index]?.trim()).join('…');
        return `${source.map((index) => block.source[index]?.text).join('')}=${said}`;
      })
      .join(' '),
  );
}

it('lines every text up with each of its translations', () => {
  const paragraphs = content.stories.flatMap(({ versions }) =>
    versions.flatMap((version) => version.segments),
  );
  const texts = [...paragraphs, ...content.samples, ...content.examples].map(({ textJa }) => textJa);
  for (const language of PRIMARY_LANGUAGE_CODES) {
    for (const text of texts) expect(() => compare(text, language), `${language} ${text}`).not.toThrow();
  }
});

it('joins what says the same, a block a sentence', () => {
  const [paragraph = ''] = content.stories.flatMap(({ versions }) =>
    versions.flatMap(({ slug, segments }) => (slug === 'red-umbrella-n5' ? (segments[3]?.textJa ?? []) : [])),
  );
  const blocks = compare(paragraph, 'en');
  expect(blocks).toHaveLength(3);
  expect(blocks[1]).toBe('私は=I 駅に=to the station 傘を=the umbrella 返しました=took…back');
  // A sentence by itself has the links of its paragraph.
  expect(compare('私は駅に傘を返しました。', 'en')).toEqual([blocks[1]]);
});

it('says of a text without a translation that it has none', async () => {
  const { tokens = [] } = knownTexts.find('毎朝コーヒーを一杯飲みます。') ?? {};
  const aligned = alignMeanings(dictionary, { text: '毎朝コーヒーを一杯飲みます。', tokens }, 'en');
  expect(aligned.translation).toBe('every morning · coffee · one · cups or glasses of · to drink');
  const notes = aligned.blocks.flatMap(({ links }) => links.map(({ note }) => note));
  expect(notes[0]).toContain('not a translation');
  expect(notes.at(-1)).toBe('飲む · ます: polite');
});
