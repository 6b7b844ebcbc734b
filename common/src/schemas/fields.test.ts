/*
 * Checks the shared field schemas one by one, with accepted values, refused values and the exact
 * messages they set. A schema that reads a bare value reports its errors under the empty path,
 * while the paging schemas report them under field names.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../testing/outcome';
import {
  cursorPaginationSchema,
  emailSchema,
  optionalUrlSchema,
  paginationSchema,
  passwordSchema,
  slugSchema,
  uuidSchema,
} from './fields';

const standard = expect.any(String);
const badSlug = new Refused({ '': ['Slug must be lowercase alphanumeric with hyphens or underscores'] });

// `kotoriii` has eight lowercase letters, so it meets the length rule and fails two others, both
// reported in order. The accepted ID has `c` where a UUID's version stands and `0` where its
// variant stands, which a strict UUID check would refuse. The key `other` is dropped from the
// result, while a null cursor is kept.
test.each([
  [emailSchema, 'hana@', new Refused({ '': ['Please enter a valid email address'] })],
  [
    passwordSchema,
    'kotoriii',
    new Refused({
      '': [
        'Password must contain at least one uppercase letter',
        'Password must contain at least one number',
      ],
    }),
  ],
  [passwordSchema, 'aB3', new Refused({ '': ['Password must be at least 8 characters'] })],
  [slugSchema, 'the-fox_n4', 'the-fox_n4'],
  [slugSchema, 'fox--n4', badSlug],
  [slugSchema, 'fox_', badSlug],
  [slugSchema, 'Fox', badSlug],
  [optionalUrlSchema, '   ', ''],
  [optionalUrlSchema, ' https://example.com/a ', 'https://example.com/a'],
  [optionalUrlSchema, 'example', new Refused({ '': ['Please enter a valid URL'] })],
  [uuidSchema, '01234567-89ab-cdef-0123-456789abcdef', '01234567-89ab-cdef-0123-456789abcdef'],
  [paginationSchema, {}, { page: 0, limit: 10 }],
  [paginationSchema, { page: -1, limit: 101 }, new Refused({ page: [standard], limit: [standard] })],
  [cursorPaginationSchema, { cursor: null, other: 1 }, { cursor: null, limit: 10 }],
])('a shared field reads its input: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});
