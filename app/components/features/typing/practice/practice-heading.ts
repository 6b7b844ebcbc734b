/*
 * Builds the names shown over a practice run from its source, the translated messages and the
 * number of groups. `practiceHeading` picks the parts, and one of two small builders joins them:
 * `heading` for an eyebrow with a title, `plain` for a title alone.
 */
import { JLPT_LEVEL_LONG_LABELS, type JlptLevel } from '@wendle/common';
import type { TypingSource } from '@wendle/common/typing-practice';
import type { Messages } from '@/i18n';
import { groupOf } from './typing-arrival';

export interface PracticeHeading {
  eyebrow: string;
  title: string;
  /** Both, unless the first only repeats the screen's title. */
  full: string;
}

export const typingLevelLabel = (level: JlptLevel): string => JLPT_LEVEL_LONG_LABELS[level];

/** What the words on the screen are called. */
export function practiceHeading(
  { typing, sentenceBuilder }: Messages,
  source: TypingSource,
  groupCount: number,
): PracticeHeading {
  // Sources that carry no group count as group 1 here.
  const group = typing.group(groupOf(source));
  switch (source.type) {
    case 'sentence':
      return heading(sentenceBuilder.typing.eyebrow, sentenceBuilder.typing.title);
    case 'jlpt':
      return heading(typing.sourceJlpt, `${typingLevelLabel(source.level)} · ${group}`);
    case 'bookmarks':
      // With a single group its number would tell nothing, so the source's name becomes the title.
      return groupCount > 1 ? heading(typing.sourceBookmarks, group) : plain(typing.sourceBookmarks);
    case 'words':
      return plain(source.label ?? source.words.join('、'));
    case 'mistakes':
      return plain(typing.sourceMistakes);
    case 'article':
      return plain(group);
  }

  // The eyebrow is the general typing title, so `full` leaves it out.
  function plain(title: string): PracticeHeading {
    return { eyebrow: typing.title, title, full: title };
  }
}

const heading = (eyebrow: string, title: string): PracticeHeading => ({
  eyebrow,
  title,
  full: `${eyebrow} · ${title}`,
});
