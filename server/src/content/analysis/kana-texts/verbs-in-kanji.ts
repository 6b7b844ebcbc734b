import { hasKanji } from '@wendle/common';
import type { IpadicFeatures } from 'kuromoji';
import type { Analyser } from './analyser-words';

/** A word of a verb that is written in kanji: the verb itself, or one of those that end it, as in 行く みたい です. */
interface VerbPart {
  id: number;
  start: number;
  end: number;
  isVerb: boolean;
  /** Whether a longer word may begin here, as そうだん in 行く そうだん. */
  canReachOn: boolean;
}

export interface VerbsInKanji {
  /** Whether the word is one of theirs. */
  has(id: number, start: number): boolean;
  /** Whether the word would cut them otherwise: 歩 くみ たい. */
  areCutBy(word: { start: number; end: number; pos: string | undefined }): boolean;
}

/** Behind a kanji the analyser knows by itself where a verb ends, and how; learners' words would only mislead it. */
export function findVerbsInKanji(
  analyser: Analyser,
  text: string,
  blanks: ReadonlySet<number>,
): VerbsInKanji {
  // Behind a blank it tells a verb from a noun more surely: わたしは 急ぎたいそうです.
  const pieces = Array.from(text, (sign, place) =>
    blanks.has(place) && /^[おご]?\p{Script=Han}/u.test(text.slice(place)) ? ` ${sign}` : sign,
  );
  const parts = findParts(
    pieces
      .join('')
      .split(' ')
      .flatMap((piece) => analyser.tokenize(piece)),
  );
  return {
    has: (id, start) => parts.some((part) => part.start === start && part.id === id),
    areCutBy: ({ start, end, pos }) =>
      parts.some((part) => {
        if (start !== part.start) return start > part.start && start < part.end;
        // 降り is of 降る and of 降りる.
        if (end === part.end) return pos !== '動詞';
        // 覚えずに has no 覚えず, "unawares", but 通りすぎる is a verb and 行ってきます a greeting.
        const isOtherWord =
          part.isVerb && !/^感?動詞/.test(pos ?? '') && parts.some((ending) => ending.start === part.end);
        return end < part.end || !part.canReachOn || isOtherWord;
      }),
  };
}

function findParts(morphemes: readonly IpadicFeatures[]): VerbPart[] {
  const parts: VerbPart[] = [];
  let start = 0;
  let before: IpadicFeatures | undefined;
  for (const morpheme of morphemes) {
    const { word_id: id, surface_form: surface, basic_form: base } = morpheme;
    const kind = [morpheme.pos, morpheme.pos_detail_1, morpheme.pos_detail_2].join();
    const end = start + surface.length;
    const isVerb = kind.startsWith('動詞,自立') && hasKanji(surface.charAt(0));
    const isDone = base === 'する' && before?.pos_detail_1 === 'サ変接続' && hasKanji(before.surface_form);
    const isEnding = parts.at(-1)?.end === start && ENDING.test(kind) && base !== 'だ';
    if (isVerb || isDone || isEnding) {
      const canReachOn = isVerb || (!isDone && (surface.length === 1 || !/^(?:助?動|形容)詞/.test(kind)));
      parts.push({ id, start, end, isVerb, canReachOn });
    }
    before = morpheme;
    start = end;
  }
  return parts;
}

const ENDING =
  /^(?:助動詞|動詞,(?:接尾|非自立)|形容詞,非自立|名詞,(?:非自立|特殊|接尾,助動詞語幹)|助詞,(?:接続助詞|副助詞|係助詞|格助詞,連語))/;
