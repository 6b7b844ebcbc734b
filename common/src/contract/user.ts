import { type } from '@orpc/contract';
import { z } from 'zod';
import { updateProfileSchema } from '../schemas/profile';
import { requiredText, text } from '../schemas/text';
import { type Done, get, post } from './procedure';
import type { DeviceSession, LinkedAccount, UserProfile } from './records';

export const user = {
  getProfile: post.output(type<UserProfile>()),
  updateProfile: post.input(updateProfileSchema).output(type<UserProfile>()),
  getLinkedAccounts: get.output(type<LinkedAccount[]>()),
  getSessions: get.output(type<DeviceSession[]>()),
  revokeSession: post.input(z.object({ sessionId: requiredText })).output(type<Done>()),
  /** Only for an account that has no password yet, since no current one is asked for. */
  setPassword: post
    .input(
      z.object({
        newPassword: text(8, 128, {
          tooShort: 'Password must be at least 8 characters',
          tooLong: 'Password must be at most 128 characters',
        }),
      }),
    )
    .output(type<Done>()),
};
