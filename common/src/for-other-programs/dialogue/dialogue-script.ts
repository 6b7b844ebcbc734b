import type { DialogueSpeaker } from '../schemas/dialogue';
import { bareText } from '../text/bare-text';

/** One line of a dialogue article. */
export type DialogueSegment = {
  /** The spoken words alone. */
  readonly textJa: string;
  readonly speakerKey?: string | null;
};

export type DialogueSource = {
  /** In the order of their first line. */
  readonly speakers: readonly { readonly name: string; readonly lineCount: number }[];
  readonly dialogueLineCount: number;
  /** The lines that are not blank. */
  readonly contentLineCount: number;
};

/** Reads who speaks in a pasted text of lines such as "田中：こんにちは". */
export function parseDialogueSource(text: string): DialogueSource {
  const lines = text.split(/\r?\n/).filter((line) => line.trim());
  const names = lines.flatMap((line) => speakerOfLine(line)?.replace(/[*_]/g, '') || []);
  const lineCounts = new Map<string, number>();
  for (const name of names) lineCounts.set(name, (lineCounts.get(name) ?? 0) + 1);
  return {
    speakers: Array.from(lineCounts, ([name, lineCount]) => ({ name, lineCount })),
    dialogueLineCount: names.length,
    contentLineCount: lines.length,
  };
}

export function formatDialogueScript(
  segments: readonly DialogueSegment[],
  cast: readonly Pick<DialogueSpeaker, 'key' | 'nameZh'>[],
): string {
  const names = new Map(cast.map(({ key, nameZh }) => [key, nameZh]));
  return segments
    .map(({ speakerKey, textJa }) => {
      const name = speakerKey && names.get(speakerKey);
      return name ? `${name}：${textJa}` : textJa;
    })
    .join('\n');
}

export function hasDialogueSpeakerPrefix(text: string, names: readonly string[]): boolean {
  const name = speakerOfLine(text);
  return name !== null && names.includes(name);
}

/** Whether two texts are the same words to the ear. */
export function isSpokenTextMatch(text: string, other: string | null | undefined): boolean {
  return typeof other === 'string' && bareText(text) === bareText(other);
}

/** The name before the colon that a line of speech follows. */
function speakerOfLine(text: string): string | null {
  return SPEAKER_LINE.exec(text)?.[1] ?? null;
}

const SPEAKER_LINE = /^\s*([^\s:：，。！？,.!?"“”'‘’（）()]{1,12})\s*[:：][^\S\n\r\u2028\u2029]*\S.*$/u;
