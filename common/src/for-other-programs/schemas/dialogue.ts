/*
 * Describes the cast of a dialogue and how its lines are spoken. A planned speaker has no voice
 * yet; the full speaker extends it with one, and the cast schema adds the rules that need all
 * speakers at once. The types are inferred, so they change with the schemas.
 */
import { z } from 'zod';
import { trimmedText } from '../../schemas/text';
import {
  DIALOGUE_CAST_SPEAKER_LIMIT,
  DIALOGUE_PAUSES,
  DIALOGUE_SPEAKER_AGES,
  DIALOGUE_SPEAKER_GENDERS,
  DIALOGUE_VOICE_IDS,
  DIALOGUE_VOICE_LIMIT,
} from '../dialogue/dialogue-format';
import { countDialogueCastVoices } from '../dialogue/dialogue-voices';

/** A speaker as a generation plan proposes it, before it has a voice. */
export const dialoguePlanSpeakerSchema = z.object({
  key: z
    .string()
    .trim()
    .regex(/^[a-z][a-z0-9_-]{0,31}$/, 'Use a short lowercase ASCII speaker key.'),
  nameZh: trimmedText(1, 12),
  nameEn: trimmedText(1, 40),
  gender: z.enum(DIALOGUE_SPEAKER_GENDERS),
  age: z.enum(DIALOGUE_SPEAKER_AGES),
  persona: trimmedText(0, 200).optional(),
});

export const dialogueSpeakerSchema = dialoguePlanSpeakerSchema.extend({
  voiceId: z.enum(DIALOGUE_VOICE_IDS),
});

/**
 * Keys are trimmed before they are compared, so 'ken' and ' ken ' clash. The messages spell out 4
 * and 3 as text and have to be changed together with the limit constants.
 */
export const dialogueSpeakersSchema = z
  .array(dialogueSpeakerSchema)
  .max(DIALOGUE_CAST_SPEAKER_LIMIT, 'A dialogue can have at most 4 speakers.')
  .refine(
    (cast) => new Set(cast.map((speaker) => speaker.key)).size === cast.length,
    'Speaker keys must be unique.',
  )
  .refine(
    (cast) => countDialogueCastVoices(cast) <= DIALOGUE_VOICE_LIMIT,
    'Use at most 3 different voices: dialogue audio accepts 3 reference voices. Speakers may share a voice.',
  );

/** How one line is spoken. */
export const dialogueSegmentCueSchema = z.object({
  tone: trimmedText(0, 40).optional(),
  sound: trimmedText(0, 40).optional(),
  pause: z.enum(DIALOGUE_PAUSES).optional(),
});

export type DialoguePlanSpeaker = z.infer<typeof dialoguePlanSpeakerSchema>;
export type DialogueSpeaker = z.infer<typeof dialogueSpeakerSchema>;
export type DialogueSegmentCue = z.infer<typeof dialogueSegmentCueSchema>;
