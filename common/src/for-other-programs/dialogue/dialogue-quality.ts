/*
 * Looks for lines in a dialogue that do not fit its cast and reports each kind of problem as one
 * issue with a count or a list of names. Lines are matched to cast members by speaker key, while
 * the text checks look for the members' Chinese names. The result is empty when nothing is found.
 */
import type { ContentIssue, IssueSeverity } from '../articles/content-issue';
import type { DialogueSpeaker } from '../schemas/dialogue';
import { type DialogueSegment, hasDialogueSpeakerPrefix } from './dialogue-script';

export function getDialogueQualityIssues(
  segments: readonly DialogueSegment[],
  cast: readonly Pick<DialogueSpeaker, 'key' | 'nameZh'>[],
): ContentIssue[] {
  const names = new Map(cast.map(({ key, nameZh }) => [key, nameZh]));
  const used = new Set(segments.map(({ speakerKey }) => speakerKey));
  // Any cast member's name counts here, not just that of the line's own speaker.
  const prefixed = segments.filter(({ textJa }) => hasDialogueSpeakerPrefix(textJa, [...names.values()]));
  // Lines already reported for a prefix are left out, since the name in the prefix would count as
  // narration as well. Lines with no known speaker have no name to look for.
  const narrated = segments.filter((segment) => {
    const name = segment.speakerKey && names.get(segment.speakerKey);
    return name && !prefixed.includes(segment) && hasDialogueSelfNarration(segment.textJa, name);
  });
  const missing = cast.filter(({ key }) => !used.has(key)).map(({ nameZh }) => nameZh);

  const issues: ContentIssue[] = [];
  const report = (severity: IssueSeverity, message: string) =>
    issues.push({ code: 'dialogue', severity, message, repairSuggested: true });
  if (prefixed.length > 0) {
    report(
      'review',
      `${prefixed.length} line(s) repeat the speaker name before a colon; keep only the spoken words in textJa.`,
    );
  }
  if (narrated.length > 0) {
    report(
      'warning',
      `${narrated.length} line(s) mention their own speaker by name like narration; the dialogue has no narrator, so rewrite each as that speaker's own first-person words to the others.`,
    );
  }
  // A missing, null or empty key is reported in the same way as one that is not in the cast.
  if (segments.some(({ speakerKey }) => !speakerKey || !names.has(speakerKey))) {
    report('review', 'Every line must use one of the cast speaker keys.');
  }
  if (missing.length > 0) {
    report('review', `Missing speaker(s): ${missing.join('、')}. Keep every cast member in the dialogue.`);
  }
  return issues;
}

/** Whether a speaker's line names the speaker for more than an introduction. */
export function hasDialogueSelfNarration(text: string, name: string): boolean {
  // Every occurrence is tried, because an introduction excuses only the name right after it. In
  // 我叫小明，小明喜欢猫。 the name at 2 follows 我叫 and passes, but the one at 5 follows a comma, so the
  // result is true.
  for (let at = text.indexOf(name); at !== -1; at = text.indexOf(name, at + 1)) {
    const before = text.slice(0, at);
    if (!SELF_INTRODUCTIONS.some((words) => before.endsWith(words))) return true;
  }
  return false;
}

/**
 * Matched against the end of the text before the name, so nothing, not even a space, may stand
 * between these words and the name.
 */
const SELF_INTRODUCTIONS = ['我叫', '我是', '我的名字叫', '我的名字是', '叫我'];
