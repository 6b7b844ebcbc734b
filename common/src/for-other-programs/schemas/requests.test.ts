/*
 * Checks what the request schemas accept, refuse and fill in, with one table of cases and one
 * assertion. Each row holds a schema, an input and the expected outcome, which is either the
 * parsed value or a Refused that maps field paths to their messages. The rows share small fixtures
 * and spread them, so that a row spells out just the fields it is about.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../../testing/outcome';
import { signInPasswordSchema, signUpSchema } from './authentication';
import { panelBlogPostFieldsSchema, panelBlogSaveSchema } from './panel-blog';
import { createPasswordConfirmationSchema } from './password-confirmation';
import { diagnoseTranslationSchema } from './translation';
import {
  vocabularyAnalysisBatchInputSchema,
  vocabularyCharacterPartsSchema,
  vocabularySpeechGenerateSchema,
} from './vocabulary-analysis';

/**
 * Stands for a message whose wording does not matter to the row; the row then checks which field
 * is refused, not the text.
 */
const standard = expect.any(String);
const translation = { articleVersionId: 'a', segmentId: 'b' };
/**
 * 2028 is a leap year, so 29 February is a real date here, while the refused row below uses 29
 * February 2026 and 31 April 2026. The fixture leaves out isPinned so that the accepted row can
 * show it being filled in as false.
 */
const post = {
  slug: 'kana',
  coverImageUrl: null,
  categories: [],
  relatedVocabulary: [],
  publishedAt: '2028-02-29',
  updatedAt: null,
};

// Some rows pin behaviour that is easy to lose. Password rules and the mismatch are reported
// together, not one after the other. Sign-in accepts the password 'x', so the rules for new
// passwords do not apply there. A language on a batch item is dropped, and the batch gets 'en'.
// '𠮷' takes two UTF-16 units: six of them make 12 and fit the speech limit, but a single one is
// too long for a field of one character.
test.each([
  [
    createPasswordConfirmationSchema('newPassword'),
    { newPassword: 'abcdefgh', passwordConfirmation: 'x' },
    new Refused({
      newPassword: [
        'Password must contain at least one uppercase letter',
        'Password must contain at least one number',
      ],
      passwordConfirmation: ['Passwords do not match'],
    }),
  ],
  [signInPasswordSchema, { email: 'a@b.jp', password: 'x' }, { email: 'a@b.jp', password: 'x' }],
  [
    signUpSchema,
    {
      firstName: 'Hana',
      lastName: 'Mori',
      email: 'a@b.jp',
      password: 'Abcdefgh',
      passwordConfirmation: 'Abcdefg1',
      image: null,
    },
    new Refused({
      password: ['Password must contain at least one number'],
      passwordConfirmation: ['Passwords do not match'],
    }),
  ],
  [
    diagnoseTranslationSchema,
    { ...translation, translationText: ' Fox! ' },
    new Refused({ translationText: [standard] }),
  ],
  [panelBlogPostFieldsSchema, post, { ...post, isPinned: false }],
  [
    panelBlogPostFieldsSchema,
    { ...post, coverImageUrl: undefined, publishedAt: '2026-02-29', updatedAt: '2026-04-31' },
    new Refused({
      coverImageUrl: [standard],
      publishedAt: ['Not a valid date'],
      updatedAt: ['Not a valid date'],
    }),
  ],
  [
    panelBlogSaveSchema,
    { id: 'a', expectedUpdatedAt: 1.5, post, translations: Array(9).fill({}) },
    new Refused(expect.objectContaining({ expectedUpdatedAt: [standard] })),
  ],
  [
    vocabularyAnalysisBatchInputSchema,
    { items: [{ text: '猫', clientId: 'a', language: 'fr' }] },
    { items: [{ text: '猫', clientId: 'a' }], language: 'en' },
  ],
  [
    vocabularySpeechGenerateSchema,
    { text: '  ' },
    new Refused({ text: ['Vocabulary audio requires at least one character.'] }),
  ],
  [vocabularySpeechGenerateSchema, { text: '𠮷'.repeat(6) }, { text: '𠮷'.repeat(6) }],
  [vocabularyCharacterPartsSchema, { items: [{ character: '吉' }] }, { items: [{ character: '吉' }] }],
  [
    vocabularyCharacterPartsSchema,
    { items: [{ character: '𠮷' }] },
    new Refused({ 'items.0.character': [standard] }),
  ],
])('a request is read: %#', (schema, input, expected) => {
  // toEqual treats a key that holds undefined like an absent key, so a row can not tell the two
  // apart.
  expect(outcome(schema, input)).toEqual(expected);
});
