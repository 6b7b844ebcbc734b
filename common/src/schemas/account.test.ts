/*
 * Runs inputs through the profile and feedback schemas and compares what comes out. A case expects
 * either the parsed value, defaults included, or a `Refused` that lists the messages by field
 * path. An input with several faults has to report them all at once.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../testing/outcome';
import { feedbackCreateSchema, feedbackListSchema } from './feedback';
import { updateProfileSchema } from './profile';

/**
 * For messages whose wording is not pinned down: one message has to be there, whatever it says.
 */
const standard = expect.any(String);
/**
 * The content is exactly as long as allowed; a later case fails with 2001 characters.
 */
const feedback = { title: 'Hello', content: 'a'.repeat(2000) };

// A profile name keeps its outer blanks, and `image` may be null while `bio` may not. A promotion
// also needs a platform, two links and a screenshot, and a platform of blanks counts as missing.
test.each([
  [updateProfileSchema, {}, {}],
  [
    updateProfileSchema,
    { image: null, articleReadingLevel: null, name: ' Hana ' },
    { image: null, articleReadingLevel: null, name: ' Hana ' },
  ],
  [
    updateProfileSchema,
    { name: '', bio: null, image: 'me.png', readerFontId: 'Klee-One', articleAudioSpeakerId: 'hana' },
    new Refused({
      name: ['Name is required'],
      bio: [standard],
      image: ['Invalid image URL'],
      readerFontId: [standard],
      articleAudioSpeakerId: [standard],
    }),
  ],
  [updateProfileSchema, { name: 'a'.repeat(201) }, new Refused({ name: ['Name is too long'] })],
  [feedbackCreateSchema, feedback, { ...feedback, kind: 'GENERAL', snapshots: [] }],
  [
    feedbackCreateSchema,
    { ...feedback, kind: 'PROMOTION', platform: '  ' },
    new Refused({
      platform: ['Platform is required'],
      postUrl: ['Post link is required'],
      accountUrl: ['Account link is required'],
      snapshots: ['At least one screenshot is required'],
    }),
  ],
  [
    feedbackCreateSchema,
    { title: '', content: 'a'.repeat(2001), snapshots: Array(4).fill('https://a.jp/b') },
    new Refused({
      title: ['Title is required'],
      content: ['Content must be less than 2000 characters'],
      snapshots: ['You can provide up to 3 snapshots'],
    }),
  ],
  [
    feedbackCreateSchema,
    { ...feedback, snapshots: ['a'] },
    new Refused({ 'snapshots.0': ['Invalid snapshot URL'] }),
  ],
  [
    feedbackListSchema,
    {},
    { page: 1, pageSize: 10, status: 'PENDING', sortBy: 'createdAt', sortOrder: 'desc' },
  ],
])('a request about the account is read: %#', (schema, input, expected) => {
  // `%#` in the title is the case's index, which finds it in the table.
  expect(outcome(schema, input)).toEqual(expected);
});
