/** Kana that are easily taken for each other. */
const CONFUSABLE_KANA_GROUPS = `
かが きぎ くぐ けげ こご さざち しじつ すずむ せぜ そぞん ただな ちぢら つづっう
てで とど はばぱほ ひびぴ ふぶぷ へべぺ ほぼぽま あおめ いりこ うつらー えん おあむ ぬめね
ねれわ るろ まもほ みよ やゆよ らちろ われね をお んそっ っつん ーういっ`
  .trim()
  .split(/\s+/);

/**
 * Has to stay below the groups: the function is hoisted, but the groups are a const and can't be
 * read before their own line has run.
 */
const CONFUSABLES = collectConfusables();

/** For a contracted sound, others like it. */
const YOON_DISTRACTORS: ReadonlyMap<string, readonly string[]> = new Map(
  `
きゃ:ぎゃ,きゅ,きょ,か,しゃ きゅ:ぎゅ,きゃ,きょ,く,しゅ きょ:ぎょ,きゃ,きゅ,こ,しょ
ぎゃ:きゃ,ぎゅ,ぎょ,が ぎゅ:きゅ,ぎゃ,ぎょ,ぐ ぎょ:きょ,ぎゃ,ぎゅ,ご
しゃ:じゃ,しゅ,しょ,さ,ちゃ しゅ:じゅ,しゃ,しょ,す,ちゅ しょ:じょ,しゃ,しゅ,そ,ちょ
じゃ:しゃ,じゅ,じょ,ざ じゅ:しゅ,じゃ,じょ,ず じょ:しょ,じゃ,じゅ,ぞ
ちゃ:しゃ,ちゅ,ちょ,た ちゅ:しゅ,ちゃ,ちょ,つ ちょ:しょ,ちゃ,ちゅ,と
にゃ:にゅ,にょ,みゃ,な にゅ:にゃ,にょ,みゅ,ぬ にょ:にゃ,にゅ,みょ,の
ひゃ:びゃ,ぴゃ,ひゅ,ひょ ひゅ:びゅ,ぴゅ,ひゃ,ひょ ひょ:びょ,ぴょ,ひゃ,ひゅ
びゃ:ひゃ,ぴゃ,びゅ,びょ びゅ:ひゅ,ぴゅ,びゃ,びょ びょ:ひょ,ぴょ,びゃ,びゅ
ぴゃ:ひゃ,びゃ,ぴゅ,ぴょ ぴゅ:ひゅ,びゅ,ぴゃ,ぴょ ぴょ:ひょ,びょ,ぴゃ,ぴゅ
みゃ:にゃ,みゅ,みょ,ま みゅ:にゅ,みゃ,みょ,む みょ:にょ,みゃ,みゅ,も
りゃ:りゅ,りょ,ら,みゃ りゅ:りゃ,りょ,る,みゅ りょ:りゃ,りゅ,ろ,みょ`
    .trim()
    .split(/\s+/)
    .map((entry) => {
      const [mora = '', others = ''] = entry.split(':');
      return [mora, others.split(',')];
    }),
);

/** Wrong tiles for a mora in hiragana, the likeliest first. */
export function distractorsForMora(mora: string): readonly string[] {
  const alike = CONFUSABLES.get(mora.charAt(0)) ?? [];
  if (mora.length === 1) return alike;
  const first = mora.charAt(0);
  // The table is asked first. A mora it lacks gets the look-alikes of its first kana with the
  // small kana kept, and then the bare first kana: ふぁ gives ぶぁ, ぷぁ and ふ.
  return YOON_DISTRACTORS.get(mora) ?? [...alike.map((kana) => kana + mora.slice(1)), first];
}

function collectConfusables(): Map<string, string[]> {
  const found = new Map<string, string[]>();
  for (const group of CONFUSABLE_KANA_GROUPS) {
    for (const kana of group) {
      const others = found.get(kana) ?? [];
      // A kana may stand in several groups, so its list grows in the order of the groups, without
      // repeats: め takes あ and お from one, then ぬ and ね from another.
      others.push(...Array.from(group).filter((other) => other !== kana && !others.includes(other)));
      found.set(kana, others);
    }
  }
  return found;
}
