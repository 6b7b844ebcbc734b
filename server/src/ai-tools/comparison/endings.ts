/*
 * Tells what Japanese endings do to a word: ENDINGS has short notes for them, and turnMeaning
 * changes the meaning itself. turnsOf reads the turns inside one word, from its tokens, and
 * findDenial looks for a denial in the words behind it. explainWords puts the denial last and
 * hands the list to turnMeaning. Turns are passed by name, so each name returned here needs its
 * line in TURNS; an unknown one leaves the meaning as it is.
 */
import { baseOfPotential, type JapaneseWord, type PrimaryLanguageCode } from '@wendle/common';
import { fromCells, type Translations } from '../../content/translations';

/** What the endings of verbs and adjectives do, by their dictionary form. */
const LINES = `
ます | polite | 礼貌体 | 禮貌體 | 정중한 말투 | poli | cortés
です | polite | 礼貌体 | 禮貌體 | 정중한 말투 | poli | cortés
だ | “is”, “are” | 表示判断：是 | 表示判斷：是 | ‘~이다’ | « est », « sont » | «es», «son»
た | past | 过去 | 過去 | 과거 | passé | pasado
ない | “not” | 否定 | 否定 | 부정 | négation | negación
ん | “not” | 否定 | 否定 | 부정 | négation | negación
ぬ | “not” | 否定 | 否定 | 부정 | négation | negación
う | “let’s” or “probably” | 意志或推测 | 意志或推測 | 의지나 추측 | intention ou supposition | intención o suposición
て | “and”, joins what follows | 连接后文 | 連接後文 | 뒷말을 잇는 ‘~고, ~서’ | « et », relie à la suite | «y», enlaza con lo que sigue
で | “and”, joins what follows | 连接后文 | 連接後文 | 뒷말을 잇는 ‘~고, ~서’ | « et », relie à la suite | «y», enlaza con lo que sigue
いる | goes on, or is so now | 正在进行或持续 | 正在進行或持續 | 진행이나 상태 | en cours, ou état présent | en curso, o estado presente
てる | goes on, or is so now | 正在进行或持续 | 正在進行或持續 | 진행이나 상태 | en cours, ou état présent | en curso, o estado presente
ある | was done and stays so | 动作留下的状态 | 動作留下的狀態 | 동작의 결과가 남은 상태 | état qui résulte de l’action | estado que resulta de la acción
たい | “want to” | 想要 | 想要 | ‘~고 싶다’ | « vouloir » | «querer»
れる | “is done” or “can” | 被动或可能 | 被動或可能 | 피동이나 가능 | passif, ou « pouvoir » | pasiva, o «poder»
られる | “is done” or “can” | 被动或可能 | 被動或可能 | 피동이나 가능 | passif, ou « pouvoir » | pasiva, o «poder»
せる | “make” or “let” somebody do | 使役：让、叫 | 使役：讓、叫 | 사동: ‘~게 하다’ | « faire » ou « laisser » faire | «hacer» o «dejar» que alguien haga
させる | “make” or “let” somebody do | 使役：让、叫 | 使役：讓、叫 | 사동: ‘~게 하다’ | « faire » ou « laisser » faire | «hacer» o «dejar» que alguien haga
しまう | done completely, or with regret | 做完，或带有遗憾 | 做完，或帶有遺憾 | 완료나 아쉬움 | complètement, ou à regret | del todo, o con pesar
くれる | somebody does it for me | 别人为我做 | 別人為我做 | 남이 나에게 ‘~어 주다’ | quelqu’un le fait pour moi | alguien lo hace por mí
もらう | I get somebody to do it | 请别人为我做 | 請別人為我做 | 남에게 부탁해서 받다 | je le fais faire par quelqu’un | consigo que alguien lo haga
くださる | “please”, or somebody kindly does it | 请……；别人为我做（敬语） | 請……；別人為我做（敬語） | ‘~어 주십시오’ | « s’il vous plaît » | «por favor»
みる | “try” | 试着 | 試著 | ‘~어 보다’ | « essayer » | «probar a»
おく | in advance | 事先做好 | 事先做好 | 미리 ‘~어 두다’ | à l’avance | de antemano
いく | goes on from here | 继续下去 | 繼續下去 | ‘~어 가다’ | continue à partir de là | sigue desde ahí
くる | has come to, or comes back | 开始……，或……过来 | 開始……，或……過來 | ‘~어 오다’ | jusqu’à maintenant, ou revient | hasta ahora, o vuelve
すぎる | “too much” | 过分 | 過度 | 지나치게 | « trop » | «demasiado»
`;

/**
 * Every line is a key and then its cells in a fixed order: English, simplified and traditional
 * Chinese, Korean, French, Spanish. If a key comes twice, the later line wins.
 */
const toTable = (lines: string): Readonly<Record<string, Translations>> =>
  Object.fromEntries(
    lines
      .trim()
      .split('\n')
      .map((line) => {
        // The separator is a bar with a blank on both sides, so no cell may contain that.
        const [name = '', ...texts] = line.split(' | ');
        return [name, fromCells(texts)];
      }),
  );

export const ENDINGS = toTable(LINES);

/** How a meaning is told with what turns it round. In Korean an ending takes the place of its 다. */
const TURNS = toTable(`
not | not _ | 不_ | 不_ | 안 _ | ne pas _ | no _
not so | not _ | 不_ | 不_ | 안 _ | pas _ | no _
is not | not _ | 不是_ | 不是_ | _ 아님 | pas _ | no _
forbidden | not _ | 不要_ | 不要_ | _지 마 | ne pas _ | no _
want | to want _ | 想_ | 想_ | _고 싶다 | vouloir _ | querer _
can | to be able _ | 能_ | 能_ | _ (가능) | pouvoir _ | poder _
cannot | not to be able _ | 不能_ | 不能_ | _지 못하다 | ne pas pouvoir _ | no poder _
please | _, please | 请_ | 請_ | _ (부탁) | _, s’il vous plaît | _, por favor
must | to have _ | 必须_ | 必須_ | _ (의무) | devoir _ | tener que _
please not | not _, please | 请不要_ | 請不要_ | _지 마세요 | ne pas _, s’il vous plaît | no _, por favor
`);

/** What has a word of its own for "not". */
const OPPOSITES: Readonly<Record<string, string>> = {
  'not can': 'cannot',
  不有: '没有',
  '안 있다': '없다',
  '안 알다': '모르다',
  '안 할 수 있다': '할 수 없다',
};

/** 食べません isn't "to eat", but "not to eat". What else the endings do is said in the note. */
export function turnMeaning(
  meaning: string,
  turns: readonly string[],
  language: PrimaryLanguageCode,
): string {
  // Each turn works on the result of the one before: “to go” with want and not becomes “to want to
  // go”, then “not to want to go”.
  return turns.reduce((said, turn) => {
    // A missing form falls back to the bare _, which gives the meaning back unchanged.
    const form = TURNS[turn]?.[language] || '_';
    // Only forms that begin with _고 or _지 drop the 다: 가다 with want gives 가고 싶다, while “_ 아님” keeps
    // its word whole.
    const turned = form.replace('_', /^_[고지]/.test(form) ? said.replace(/다$/, '') : said);
    // The whole phrase has to match, so 不有 becomes 没有, but a longer phrase with 不有 in it stays.
    const opposite = OPPOSITES[turned] ?? turned;
    return language === 'zh-Hant' ? opposite.replace('没', '沒') : opposite;
  }, meaning);
}

/**
 * From the inside out: 行きたくない is first "want", then "not". The verb is the one that explains the word, and `after`
 * what follows: 行きませんか invites, and 手伝ってくれませんか asks.
 */
export function turnsOf({ pos, lemma, tokens }: JapaneseWord, verb: string, after: string): string[] {
  // Only a verb with か or a question mark right behind it can invite or ask.
  const isAsked = pos === '動詞' && /^[か？?]/.test(after);
  const isNot = (ending: string) => /^(?:ない|ん|ぬ)$/.test(ending);
  const endings = tokens.slice(1);
  // An ending gives one turn or none, in the order of the tokens. Pairs with a name of their own
  // are joined at the end: 来られない gives can and not, which become cannot.
  const turns = endings.flatMap((token, index) => {
    if (token.lemma === 'たい') return 'want';
    // 褒められた was done by somebody, but who 来られない can't come.
    if (token.lemma === 'られる') return endings.slice(index).some((next) => isNot(next.lemma)) ? 'can' : [];
    // Only the form ください asks; くださった has the same lemma but gets no turn.
    if (token.lemma === 'くださる' && token.surface.startsWith('ください')) return 'please';
    // The last ending looks on into the next word, since the ちゃ of なくちゃ may stand there.
    const next = endings[index + 1]?.surface ?? after;
    // This has to come before the test for “not”: なく is a form of ない, and “must go” would turn
    // into “not to go”.
    if (token.surface === 'なきゃ' || (token.surface === 'なく' && next.startsWith('ちゃ'))) return 'must';
    // Only the last ending counts. The ん of 行きませんか adds nothing, so “to go” stays, and with くれる
    // before it the result is “please”.
    if (isAsked && isNot(token.lemma) && index >= endings.length - 1) {
      return endings.some((other) =>
        /^(?:くれる|くださる|もらう|もらえる|いただく|いただける)$/.test(other.lemma),
      )
        ? 'please'
        : [];
    }
    // かもしれない says so by itself.
    return isNot(token.lemma) && !lemma.endsWith('ない') ? (pos === '動詞' ? 'not' : 'not so') : [];
  });
  // 読める is explained as 読む.
  return [...(baseOfPotential(lemma) === verb ? ['can'] : []), ...turns]
    .join('+')
    .replace('can+not', 'cannot')
    .replace('not+please', 'please not')
    .split('+')
    .filter(Boolean);
}

/** Words behind the first one that say it isn't so, as in 医者|じゃ|ない and 触る|な. */
export function findDenial([word, ...next]: readonly JapaneseWord[]): {
  turn: string;
  /**
   * How many words behind the first one belong to the denial. explainWords treats that many as
   * particles.
   */
  length: number;
} | null {
  if (!word) return null;
  const { pos, lemma, surface, tokens } = word;
  // The ない or ません of a verb is among its own tokens and left to turnsOf, so only the な that
  // forbids is looked for here.
  if (pos === '動詞') {
    const isForbidden =
      lemma === surface && next[0]?.surface === 'な' && next[0].tokens[0].posDetail[0] === '終助詞';
    return isForbidden ? { turn: 'forbidden', length: 1 } : null;
  }
  // Adjectives such as 高い stop here, because 高くない is one word and turnsOf has its “not”.
  if (!/^(?:名詞|連体詞|副詞)$/.test(pos)) return null;
  // 静かで is one word, 医者で two.
  const joined = tokens.length > 1 && tokens.at(-1)?.surface === 'で' ? 'で' : '';
  const denial = DENIAL.exec(joined + next.map((other) => other.surface).join(''))?.[0];
  if (!denial) return null;
  // Where the denial ends in the text. In 静かではなかった the match ではなかっ has 5 characters, but its で is
  // already inside the word, so the end is 4 behind 静かで.
  const end = word.end + denial.length - joined.length;
  const isEnding = ({ pos, surface }: JapaneseWord) => pos === '助動詞' || surface === 'て';
  // A word that starts inside the match belongs to it, and so do auxiliaries and て right behind.
  // Without any other word after them, the denial takes all the rest.
  const length = next.findIndex((other) => other.start >= end && !isEnding(other));
  return {
    turn: tokens[0].posDetail[0] === '形容動詞語幹' ? 'not so' : 'is not',
    length: length < 0 ? next.length : length,
  };
}

/**
 * The match may stop within a word, as at なかっ in なかった. findDenial goes by where words start, so it
 * still takes the whole word.
 */
const DENIAL = /^(?:で[はも]?|じゃ)(?:な(?:い|かっ|く|けれ)|(?:あり|ござい)ません)/;
