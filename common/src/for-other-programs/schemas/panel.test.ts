/*
 * Runs the panel schemas on sample input and compares the outcome, either the parsed value or a
 * Refused with messages by dotted path. The small objects at the top are spread into the cases and
 * changed in a few fields, so the cause of a refusal is easy to see.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../../testing/outcome';
import { panelArticleTokenReadingSchema, panelArticleUpsertSchema } from './panel-article';
import { eventLogCleanupSchema, eventLogExportSchema, eventLogTimelineSchema } from './panel-event-log';
import {
  panelArticleGenerateSchema,
  panelArticleVersionAudioGenerateSchema,
  panelTranslationBatchSchema,
} from './panel-generation';
import { userFormSchema, userListSchema } from './panel-user';
import { vocabularyUpsertSchema } from './panel-vocabulary';

/**
 * Matches any message, for cases that care just that the field is refused.
 */
const standard = expect.any(String);

const form = { name: 'Hana', email: 'a@b.jp', role: 'USER', image: null };
/**
 * Expected for both modes, since the form has one message for them.
 */
const passwordTooShort = new Refused({ password: ['Password must be at least 8 characters'] });

const word = { written: '猫', entryType: 'word' };
const cat = { reading: 'ねこ', definitions: { en: ['cat'] } };

const hana = {
  key: 'hana',
  nameZh: '花',
  nameEn: 'Hana',
  gender: 'female',
  age: 'adult',
  voiceId: 'ja_female_bv522_uranus_bigtts',
};
/**
 * The fingerprint is 0f repeated 32 times, which gives the 64 hex digits that the plan schema asks
 * for. A planned speaker has no voice, so zod drops the voiceId of hana instead of refusing the
 * plan.
 */
const plan = {
  topic: 'A fox',
  coreFacts: [{ fact: 'a', sourceQuote: 'b' }],
  progression: ['a'],
  essentialQualifications: [],
  optionalDetails: [],
  speakers: [hana],
  sourceFingerprint: '0f'.repeat(32),
  policy: 'short-reading-v1',
};
const version = { jlptLevel: 'N5', slug: 'fox-n5', title: { ja: 'きつね' } };
const line = { text: { ja: 'こんにちは。', en: 'Hello.' } };
const story = { originalTitle: 'Fox', originalText: 'A fox.', abilityBands: ['beginner'] };
const item = { id: 'a', text: 'fox', sourceLanguage: 'en', targetLanguage: 'fr' };

// A null date has to be refused, since new Date(null) would be a valid day in 1970. The password
// sevenno has 7 characters, one short of the limit, while an empty one passes in edit mode alone.
// The timeline case shows that omitted fields are dropped, not refused.
test.each([
  [
    userListSchema,
    { dateFrom: '2026-03-02' },
    { page: 0, limit: 10, sortOrder: 'desc', dateFrom: new Date('2026-03-02') },
  ],
  [
    userListSchema,
    { dateFrom: 'soon', dateTo: null },
    new Refused({ dateFrom: [standard], dateTo: [standard] }),
  ],
  [userFormSchema, { ...form, mode: 'edit', password: '' }, { ...form, mode: 'edit', password: '' }],
  [userFormSchema, { ...form, mode: 'edit', password: 'sevenno' }, passwordTooShort],
  [userFormSchema, { ...form, mode: 'create', password: '' }, passwordTooShort],
  [eventLogTimelineSchema, { page: 2, severity: 'info' }, { exactDateTo: false }],
  [eventLogExportSchema, {}, { limit: 1000, sortBy: 'createdAt', sortOrder: 'desc' }],
  [eventLogCleanupSchema, { olderThanDays: 0 }, new Refused({ olderThanDays: [standard] })],
])('a request about users and events is read: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});

// The first entry shows what parsing changes: the reading is trimmed and defaults are filled in.
// The second has two default readings and no English, and expects both messages, because one
// failed refinement does not stop the next.
test.each([
  [
    { ...word, pronunciations: [{ ...cat, reading: ' ねこ ' }] },
    {
      ...word,
      source: 'manual',
      pronunciations: [{ ...cat, isDefault: false, audioUrls: { ja: null } }],
    },
  ],
  [
    {
      ...word,
      pronunciations: [
        { reading: 'ねこ', isDefault: true },
        { reading: 'びょう', isDefault: true },
      ],
    },
    new Refused({
      pronunciations: [
        'Only one pronunciation can be the default reading.',
        'Add at least one English definition.',
      ],
    }),
  ],
])('a dictionary entry is checked as a whole: %#', (input, expected) => {
  expect(outcome(vocabularyUpsertSchema, input)).toEqual(expected);
});

test('an article keeps what its author has not filled in yet', () => {
  // The first definition is read as a localized text and trimmed; the empty one fails there and is
  // kept by the looser half of the union.
  const vocabulary = [
    { displayText: '狐', definition: { en: ' fox ' } },
    { displayText: '森', definition: {} },
  ];
  expect(
    outcome(panelArticleUpsertSchema, { ...story, versions: [{ ...version, segments: [line], vocabulary }] }),
  ).toMatchObject({
    format: 'prose',
    dialogueSpeakers: [],
    versions: [{ description: {}, vocabulary: [{ definition: { en: 'fox' } }, { definition: {} }] }],
  });
});

// In the dialogue, segment 0 names hana, segment 1 someone outside the cast, segment 2 nobody, and
// segment 3 has no Japanese text, so 1 and 2 are reported. In the video case an empty preview
// counts as missing. In the last case 6 versions exceed the number of JLPT levels.
test.each([
  [
    'a dialogue names the speaker of every line that has Japanese text',
    {
      format: 'dialogue',
      dialogueSpeakers: [hana],
      versions: [
        {
          ...version,
          segments: [
            { ...line, speakerKey: 'hana' },
            { ...line, speakerKey: 'ken' },
            line,
            { text: { en: 'Later' } },
          ],
        },
      ],
    },
    {
      'versions.0.segments.1.speakerKey': ['Choose a speaker for this line.'],
      'versions.0.segments.2.speakerKey': ['Choose a speaker for this line.'],
    },
  ],
  [
    'a video comes with its preview',
    {
      versions: [
        { ...version, segments: [line], articleVideoUrl: 'a', articleVideoPreviewUrl: '' },
        { ...version, segments: [line], articleVideoPreviewUrl: 'b' },
      ],
    },
    {
      'versions.0.articleVideoPreviewUrl': ['Upload both the complete video and the 20-second preview.'],
      'versions.1.articleVideoUrl': ['Upload both the complete video and the 20-second preview.'],
    },
  ],
  [
    'prose has nothing of a dialogue',
    {
      dialogueSpeakers: [hana],
      generationPlan: plan,
      versions: [{ ...version, segments: [{ ...line, cue: { pause: 'short' } }] }],
    },
    {
      dialogueSpeakers: ['Prose articles cannot include dialogue speakers.'],
      'generationPlan.speakers': ['Prose articles cannot include dialogue plan speakers.'],
      'versions.0.segments.0': ['Prose segments cannot include dialogue fields.'],
    },
  ],
  [
    'bands and versions have their limits',
    { abilityBands: ['expert', 'expert'], versions: Array(6).fill({ ...version, segments: [line] }) },
    { abilityBands: ['Choose each level only once.'], versions: [standard] },
  ],
])('%s', (_name, fields, messages) => {
  expect(outcome(panelArticleUpsertSchema, { ...story, ...fields })).toEqual(new Refused(messages));
});

/**
 * An empty text is allowed in a reference, so the repeated level is what gets refused.
 */
const reference = { jlptLevel: 'N5', textJa: '' };

// The other revision is read as undefined, which toEqual treats like a missing key, and
// expect.anything() stands for the speaker that lost its voice. The audio cases rest on defaults:
// a missing cast is empty and a missing format is prose. The second translation id is trimmed to
// 'a' and so repeats the first.
test.each([
  [
    panelArticleTokenReadingSchema,
    { articleVersionId: 'a', target: 'b', start: 0, surface: '狐', reading: '狐' },
    new Refused({ reading: ['Use kana only.'] }),
  ],
  [
    panelArticleGenerateSchema,
    { ...story, generationPlan: plan, dialogueSpeakers: [hana], referenceVersions: [reference, reference] },
    new Refused({
      referenceVersions: ['Reference levels must be unique.'],
      dialogueSpeakers: ['Prose generation cannot include dialogue speakers.'],
      'generationPlan.speakers': ['Prose generation cannot include dialogue plan speakers.'],
    }),
  ],
  [
    panelArticleGenerateSchema,
    { ...story, format: 'dialogue', generationPlan: { ...plan, revision: 'progressive-learning-v5' } },
    { ...story, format: 'dialogue', generationPlan: { ...plan, speakers: [expect.anything()] } },
  ],
  [
    panelArticleVersionAudioGenerateSchema,
    { jlptLevel: 'N5', format: 'dialogue', segments: [{ textJa: 'はい' }] },
    new Refused({ 'segments.0.speakerKey': ['Choose a speaker for this line.'] }),
  ],
  [
    panelArticleVersionAudioGenerateSchema,
    { jlptLevel: 'N5', dialogueSpeakers: [hana], segments: [{ textJa: 'はい', speakerKey: 'hana' }] },
    new Refused({
      dialogueSpeakers: ['Prose audio cannot include dialogue speakers.'],
      'segments.0': ['Prose audio segments cannot include dialogue fields.'],
    }),
  ],
  [
    panelTranslationBatchSchema,
    { items: [item, { ...item, id: ' a ', targetLanguage: 'en' }] },
    new Refused({
      'items.1.targetLanguage': ['Translation target must differ from the source language.'],
      items: ['Translation item ids must be unique.'],
    }),
  ],
])('a request for new content is read: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});
