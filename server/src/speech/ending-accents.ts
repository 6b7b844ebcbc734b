import type { StoredJapaneseToken } from '@wendle/common';
import type { AccentPhrase } from './accent-phrases';
import { startsWithNumber } from './numbers';
import type { SpokenToken } from './spoken-token';

/** The beat of a particle after which the voice falls, when the word before it has no fall; 0 for just before it. */
const PARTICLE_FALLS: Readonly<Record<string, number>> = {
  ば: 0,
  ども: 0,
  し: 0,
  まで: 1,
  までに: 1,
  について: 2,
  にとって: 2,
  において: 2,
  より: 1,
  しか: 1,
  かどうか: 2,
  さえ: 1,
  すら: 1,
  こそ: 1,
  など: 1,
  なんて: 1,
  ばかり: 1,
  くらい: 1,
  ぐらい: 1,
  でも: 1,
  では: 1,
  には: 1,
  とは: 1,
  のに: 1,
  ので: 1,
  けど: 1,
  けれど: 1,
  けれども: 1,
  たり: 1,
  だり: 1,
};

/** These lose their fall before の, as all do that fall at their end: 花の. */
const FLAT_BEFORE_NO = /^(日本|昨日|きのう|一昨日|おととい)$/;

/** But numbers and words of order fall there, too: 二つの, 六月の, 次の. */
const fallsBeforeNo = (word: string): boolean =>
  startsWithNumber(word) || /^(次|つぎ|よそ|ふたり|ふたつ|みっつ|よっつ|むっつ|やっつ)$/.test(word);

const NOBODY = /^(誰|だれ|何|なに|どこ|どれ)[にへと]?$/;

export function withParticle({ tokens, length, accent }: AccentPhrase, { token }: SpokenToken): number {
  const { surface, posDetail: [detail = ''] = [] } = token;
  const before = tokens.at(-1)?.token;
  const [detailBefore = ''] = before?.posDetail ?? [];
  const isClause = before?.pos !== '名詞' && before?.pos !== '助詞';
  if (surface === 'の' && !isClause) {
    const fallsAtEnd = accent === length && length > 1 && !fallsBeforeNo(tokens[0]?.token.surface ?? '');
    return fallsAtEnd || FLAT_BEFORE_NO.test(before?.surface ?? '') ? 0 : accent;
  }
  // だれも, どこへも: nobody and nowhere.
  if (surface === 'も' && NOBODY.test(tokens.map(({ token }) => token.surface).join(''))) return 0;
  if (surface === 'ずつ') return length + 1;
  if (accent > 0) return surface === 'ながら' ? length + 1 : accent;
  // 赤くて, 赤いので and 行かないけど
  if (isDescribing(before) && detail === '接続助詞') return length - 1;
  // 私には, 行っても
  if (/^[はも]$/.test(surface) && /^(格|接続)助詞$/.test(detailBefore)) return length;
  if (surface === 'から') return isClause || before?.surface === 'て' ? length + 1 : 0;
  if (surface === 'が') return detail === '接続助詞' ? length : 0;
  const fall = PARTICLE_FALLS[surface];
  return fall === undefined ? 0 : length + fall;
}

/** 赤い, 行きたい, 行かない */
const isDescribing = (token: StoredJapaneseToken | undefined) =>
  token?.pos === '形容詞' || (token?.pos === '助動詞' && /[いく]$/.test(token.surface));

/** The same for the endings of verbs and sentences. */
const AUXILIARY_FALLS: Readonly<Record<string, number>> = {
  です: 1,
  でし: 1,
  でしょ: 2,
  だっ: 1,
  だろ: 2,
  なら: 1,
  たら: 1,
  だら: 1,
  なかっ: 1,
  なけれ: 1,
  たかっ: 1,
  たけれ: 1,
  らしい: 2,
  らしかっ: 2,
  べき: 1,
};

export function withAuxiliary({ tokens, length, accent }: AccentPhrase, { token }: SpokenToken): number {
  const { surface, lemma = surface } = token;
  const before = tokens.at(-1)?.token;
  if (lemma === 'ます') return length + (surface === 'ませ' || surface === 'ましょ' ? 2 : 1);
  // 食べよう; だろう has its fall already.
  if (lemma === 'う' || lemma === 'よう') return before?.pos === '助動詞' && accent > 0 ? accent : length;
  // 食べない and 食べたい fall elsewhere than 食べる.
  if (accent > 0 && before?.pos === '動詞') {
    if (lemma === 'たい') return length + 1;
    if (/^(ない|ぬ|ず|ん)$/.test(lemma)) return length;
  }
  if (accent > 0) return accent;
  // 赤いです; 赤くない and 桜ではない
  if (isDescribing(before) && lemma === 'です') return length - 1;
  if (lemma === 'ない' && before?.pos !== '動詞') return length + 1;
  const fall = AUXILIARY_FALLS[surface];
  return fall === undefined ? 0 : length + fall;
}
