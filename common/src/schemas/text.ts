import { z } from 'zod';

interface LengthMessages {
  readonly tooShort?: string;
  readonly tooLong?: string;
}

/** A text kept as sent, from `minimum` to `maximum` units long. */
export function text(minimum: number, maximum: number, messages?: LengthMessages) {
  return z.string().check(lengthWithin(minimum, maximum, messages));
}

/** A text trimmed before it is measured. */
export function trimmedText(minimum: number, maximum: number, messages?: LengthMessages) {
  return z
    .string()
    .trim()
    .check(lengthWithin(minimum, maximum, messages));
}

export const requiredText = z.string().min(1);

/** Lengths count UTF-16 units, as the app's text fields do; the validator's own rules count code points. */
function lengthWithin(
  minimum: number,
  maximum: number,
  { tooShort, tooLong }: LengthMessages = {},
): z.core.CheckFn<string> {
  return ({ value, issues }) => {
    const common = { origin: 'string', inclusive: true, input: value, continue: true } as const;
    if (value.length < minimum) issues.push({ ...common, code: 'too_small', minimum, message: tooShort });
    if (value.length > maximum) issues.push({ ...common, code: 'too_big', maximum, message: tooLong });
  };
}
