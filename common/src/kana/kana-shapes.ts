/** Characters that learners confuse. The last one of some groups is a kanji, such as 力 beside か and カ. */
export const SIMILAR_KANA_GROUPS: readonly (readonly string[])[] = [
  'あおめ いり うら きさち こに しつ ぬめ ねれわ はほけ るろ たな まも',
  'シツ ソン クケタ ウワフ コユロ チテ ヌス ナメ マア ルレ ラヲ',
  'へヘ りリ かカ力 せセ もモ やヤ エ工 ロ口 ニ二 タ夕 ハ八',
].flatMap((groups) => groups.split(' ').map((group) => Array.from(group)));

/** The characters that look like a kana, or like the plain kana under its voicing mark. */
export function similarKana(text: string): string[] {
  const shapes = [text, kanaVoicing(text)?.base];
  const groups = SIMILAR_KANA_GROUPS.filter((group) => group.some((member) => shapes.includes(member)));
  return [...new Set(groups.flat().filter((member) => !shapes.includes(member)))];
}

/** How a kana is put together: きゃ of き and ゃ, ぱ of は and its mark. */
export function kanaComposition(text: string): { base: string; addition: string } | null {
  const [base, addition, ...rest] = Array.from(text.normalize('NFC'));
  if (base && addition && rest.length === 0) return { base, addition };
  const voicing = kanaVoicing(text);
  return voicing && { base: voicing.base, addition: voicing.mark };
}

export function kanaVoicing(text: string): { base: string; mark: '゛' | '゜' } | null {
  if (Array.from(text.normalize('NFC')).length !== 1) return null;
  const [base, combiningMark, ...rest] = Array.from(text.normalize('NFD'));
  if (!base || rest.length > 0) return null;
  if (combiningMark === '\u3099') return { base, mark: '゛' };
  if (combiningMark === '\u309A') return { base, mark: '゜' };
  return null;
}
