import { createHash } from 'node:crypto';
import type { Auth } from './create-auth';

/**
 * Opens the link that makes a new address the account's, and tells whether it did. The library would take a link as
 * long as it is valid, also after the account went back to its old address; it works once.
 */
export async function confirmAddress(
  auth: Auth,
  token: string,
  open: () => Promise<Response>,
): Promise<boolean> {
  const { internalAdapter } = await auth.$context;
  const identifier = `used-link-${createHash('sha256').update(token).digest('hex')}`;
  if (await internalAdapter.findVerificationValue(identifier)) return false;
  const answer = await open();
  const isConfirmed = answer.status < 400 && !answer.headers.get('location')?.includes('error=');
  if (isConfirmed) {
    const expiresAt = new Date(Date.now() + LINK_LIFE_MS);
    await internalAdapter.createVerificationValue({ identifier, value: 'used', expiresAt });
  }
  return isConfirmed;
}

/** As long as the library takes a link. */
const LINK_LIFE_MS = 60 * 60_000;
