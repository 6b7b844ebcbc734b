/*
 * Builds password schemas whose confirmation must equal the password; the first function makes a
 * two-field object and passes it to the second, which adds the comparison to whatever object
 * schema it gets.
 */
import { z } from 'zod';
import { passwordSchema } from '../../schemas/fields';

export const passwordConfirmation = z.string().min(1, 'Please confirm your password');

/** A new password in the named field, repeated in `passwordConfirmation`. */
export function createPasswordConfirmationSchema(field = 'password') {
  return withMatchingPasswords(z.object({ [field]: passwordSchema, passwordConfirmation }), field);
}

export function withMatchingPasswords<Schema extends z.ZodType<Record<string, unknown>>>(
  schema: Schema,
  field = 'password',
) {
  // Both keys must be declared in the schema: z.object drops undeclared keys, and two absent
  // values would compare as equal. The path puts the error on the confirmation field instead of on
  // the whole object.
  return schema.refine((record) => record[field] === record.passwordConfirmation, {
    path: ['passwordConfirmation'],
    error: 'Passwords do not match',
  });
}
