import type { z } from 'zod';

/** For tables of cases: the validated value, or the messages of a refusal by the path of their field. */
export function outcome(schema: z.ZodType, input: unknown): unknown {
  return readOutcome(schema.safeParse(input));
}

export async function outcomeAsync(schema: z.ZodType, input: unknown): Promise<unknown> {
  return readOutcome(await schema.safeParseAsync(input));
}

export class Refused {
  constructor(readonly messages: Record<string, unknown[]>) {}
}

function readOutcome(result: z.ZodSafeParseResult<unknown>): unknown {
  if (result.success) return result.data;
  const messages: Record<string, string[]> = {};
  for (const { path, message } of result.error.issues) {
    const key = path.join('.');
    messages[key] = [...(messages[key] ?? []), message];
  }
  return new Refused(messages);
}
