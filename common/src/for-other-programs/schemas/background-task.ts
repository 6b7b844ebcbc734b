/*
 * Lists the types and states of a background task as constant tuples, from which unions can be
 * derived, and checks a task id.
 */
import { z } from 'zod';
import { trimmedText } from '../../schemas/text';

export const BACKGROUND_TASK_TYPES = [
  'article.dialogue_audio',
  'media.audio_waveform',
  'user.audio_generation',
  'user.translation_comparison',
  'media.delete',
] as const;

export const BACKGROUND_TASK_STATUSES = ['pending', 'running', 'succeeded', 'failed'] as const;

export const backgroundTaskIdSchema = z.object({ id: trimmedText(1, 100) });
