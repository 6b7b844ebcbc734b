/*
 * Turns the end of a plain Japanese sentence into its polite form, and keeps text, tokens and
 * alignments in step. The last two tokens before the full stop decide which ending is exchanged or
 * added; then the new tokens get their places and the last aligned block gets the same ending.
 * Where any of this can't be done the answer is null, so a half-changed sentence never comes out.
 */
import type { StoredJapaneseToken } from '@wendle/common';
import { STEM_ENDINGS } from '../../dictionary/character-readings';
import type { ReadText } from './write-texts';

export const isPolite = (text: string): boolean =>
  /(?:ます|です|ました|でした|ません|ましょう|でしょう|ください)[かねよ]*。$/.test(text);

/** A plain sentence as it stands among polite ones: 走った becomes 走りました. Null when its end isn't known. */
export function speakPolitely(sentence: ReadText): ReadText | null {
  if (isPolite(sentence.text)) return sentence;
  const tokens = sentence.tokens.slice(0, -1);
  const [full] = sentence.tokens.slice(-1);
  const [before, last] = tokens.slice(-2);
  // Two tokens are needed before the full stop, so a sentence of one verb token, 走る。, gives null.
  const end = full?.surface === '。' && before && last && politeEnd(before, last);
  if (!end) return null;

  const kept = tokens.slice(0, tokens.length - end.replaced);
  // Tokens must cover the text without gaps, since this sum also cuts the text. In 友だちが走った。 the
  // kept part is 4 long, and 走り, まし, た and 。 start at 4, 6, 8 and 9.
  const start = kept.reduce((length, { surface }) => length + surface.length, 0);
  const added = [...end.tokens, full];
  let length = start;
  const placed = added.map((token) => {
    const at = length;
    length += token.surface.length;
    return { ...token, start: at };
  });
  const ending = end.tokens.map(({ surface }) => surface).join('');
  const alignments = sentence.alignments.flatMap((alignment) => {
    const source = replaceEnd(alignment.blocks.at(-1)?.source ?? [], sentence.text.slice(start, -1), ending);
    return source
      ? {
          ...alignment,
          blocks: alignment.blocks.map((block, index) =>
            index === alignment.blocks.length - 1 ? { ...block, source } : block,
          ),
        }
      : [];
  });
  // One alignment that can't take the new ending gives up the whole sentence.
  if (alignments.length < sentence.alignments.length) return null;
  return {
    ...sentence,
    text: `${sentence.text.slice(0, start)}${ending}。`,
    tokens: [...kept, ...placed],
    alignments,
  };
}

/** The parts of a text up to its full stop; null unless the end stands in one of them. */
function replaceEnd(parts: readonly string[], old: string, ending: string): string[] | null {
  // The part right before the full stop. When nothing is replaced, the old end is empty and fits
  // any part.
  const place = parts.length - 2;
  const part = parts[place];
  if (parts.at(-1) !== '。' || !part?.endsWith(old)) return null;
  return parts.with(place, part.slice(0, part.length - old.length) + ending);
}

interface End {
  /** How many of the last tokens it takes the place of. */
  replaced: number;
  tokens: StoredJapaneseToken[];
}

function politeEnd(before: StoredJapaneseToken, last: StoredJapaneseToken): End | null {
  if (last.pos === '動詞') {
    const stem = stemOf(last);
    return stem && { replaced: 1, tokens: [stem, auxiliary('ます')] };
  }
  // Must come before the かっ case: 分かった is a verb and becomes 分かりました, not 分かったです.
  if (/^[ただ]$/.test(last.surface) && before.pos === '動詞') {
    const stem = stemOf(before);
    return stem && { replaced: 2, tokens: [stem, auxiliary('まし', 'ます'), auxiliary('た')] };
  }
  if (last.surface === 'た' && before.surface === 'だっ')
    return { replaced: 2, tokens: [auxiliary('でし', 'です'), auxiliary('た')] };
  // 高い, 高かった and 行かない only need です behind them.
  if (/い$/.test(last.surface) && /^(?:形容詞|助動詞)$/.test(last.pos))
    return { replaced: 0, tokens: [auxiliary('です')] };
  if (last.surface === 'た' && before.surface.endsWith('かっ'))
    return { replaced: 0, tokens: [auxiliary('です')] };
  return last.surface === 'だ' && last.pos === '助動詞' ? { replaced: 1, tokens: [auxiliary('です')] } : null;
}

const auxiliary = (surface: string, lemma?: string): StoredJapaneseToken => ({
  surface,
  start: 0,
  reading: surface,
  pos: '助動詞',
  ...(lemma && { lemma }),
});

/** A verb as it stands before ます. */
function stemOf(token: StoredJapaneseToken): StoredJapaneseToken | null {
  const { surface, reading, lemma = surface, conjugationType = '' } = token;
  if (/^一段/.test(conjugationType)) {
    // 食べる loses its る, but the 食べ of 食べた is the stem already.
    const isWhole = surface === lemma;
    const cut = (text: string) => (isWhole ? text.slice(0, -1) : text);
    return { ...token, lemma, surface: cut(surface), reading: cut(reading) };
  }
  if (/する$|^来る$/.test(lemma)) {
    const stem = lemma === '来る' ? { surface: '来', reading: 'き' } : { surface: 'し', reading: 'し' };
    // A compound such as 勉強する in one token is refused, as し would replace all of it.
    return /^(?:する|来る)$/.test(lemma) ? { ...token, lemma, ...stem } : null;
  }
  const last = STEM_ENDINGS[lemma.at(-1) ?? ''];
  if (!/^五段(?!.*特殊)/.test(conjugationType) || !last) return null;
  // Built from the lemma, because the surface may be 走っ. In the reading only the last kana
  // changes: はしっ or はしる, both give はしり.
  return { ...token, lemma, surface: lemma.slice(0, -1) + last, reading: reading.slice(0, -1) + last };
}
