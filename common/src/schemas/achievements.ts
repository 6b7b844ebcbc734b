/*
 * Checks the input for achievements; `include` may be left out, and repeated families count
 * towards its limit of eight.
 */
import { z } from 'zod';
import { OPT_IN_ACHIEVEMENT_FAMILIES } from '../achievements/achievement-catalogue';
import { localDateSchema } from './pieces';
import { trimmedText } from './text';

export const achievementsInputSchema = z.object({
  localDate: localDateSchema,
  timeZone: trimmedText(1, 64).optional(),
  include: z.array(z.enum(OPT_IN_ACHIEVEMENT_FAMILIES)).max(8).optional(),
});
