import { z } from 'zod';

const spoken = z.string().trim().min(1).max(400);
const reading = z.string().trim().max(400).optional();

/** What can be said: a text, a kana, an example sentence or one pronunciation of a dictionary entry. */
export const speechRequestSchema = z.discriminatedUnion('kind', [
  z.object({ kind: z.enum(['word', 'character', 'text']), text: spoken, reading }),
  z.object({ kind: z.literal('kana'), kana: z.string().trim().min(1).max(4) }),
  z.object({
    kind: z.literal('example'),
    exampleId: z.string().min(1),
    audioRevision: z.number().int().min(0).optional(),
  }),
  z.object({ kind: z.literal('vocabulary'), pronunciationId: z.string().min(1) }),
]);

export const speechStatusSchema = z.object({ assetId: z.string().min(1) });
