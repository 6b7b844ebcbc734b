export interface ProseRun {
  text: string;
  bold?: true;
  italic?: true;
}

/** The first sentence of a prose text, with its marks. */
export function topicLead(prose: string): string {
  const text = prose.trim();
  let bold = false;
  for (let index = 0; index < text.length; index += 1) {
    if (text.startsWith('**', index)) {
      bold = !bold;
      index += 1;
    } else if (!bold && /^(?:[。！？]|[.!?](?:\s|$))/u.test(text.slice(index, index + 2))) {
      return text.slice(0, index + 1);
    }
  }
  return text;
}

/** The runs of a text with **bold** and *italic* marks; a mark that isn't closed stays as it is. */
export function parseInlineMarks(text: string): ProseRun[] {
  const runs: ProseRun[] = [];
  let end = 0;
  const addPlain = (until: number) => {
    if (until > end) runs.push({ text: text.slice(end, until) });
  };
  for (const { 0: mark, 1: bold, 2: italic = '', index } of text.matchAll(/\*\*(.+?)\*\*|\*(.+?)\*/g)) {
    addPlain(index);
    runs.push(bold === undefined ? { text: italic, italic: true } : { text: bold, bold: true });
    end = index + mark.length;
  }
  addPlain(text.length);
  return runs;
}

/** A term and the reading that follows it in parentheses; without one, the reading is empty. */
export function splitTopicTerm(text: string): { ja: string; reading: string } {
  const term = text.trim();
  const [, ja = term, reading = ''] =
    /^(.+?)\s*[（(]([\p{Script=Hiragana}\p{Script=Katakana}ー・\s]+)[）)]$/su.exec(term) ?? [];
  return { ja: ja.trim(), reading: reading.trim() };
}

/** The Japanese words that a Chinese text sets off. */
export const quotedJapanese = (text: string): string[] =>
  Array.from(text.matchAll(/[“「](.+?)[”」]/g), ([, quoted = '']) => quoted).filter(isJapaneseText);

export const isJapaneseText = (text: string): boolean =>
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text) && !/[a-z]/i.test(text);
