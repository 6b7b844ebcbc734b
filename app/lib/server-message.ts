import { getActiveLocale } from '@/i18n/active-locale';
import { RpcError } from './mobile-rpc';

/** What the server says of a failure. It speaks English only, and is quoted to nobody else. */
export const serverMessage = (error: unknown): string | null =>
  (error instanceof RpcError && getActiveLocale() === 'en' && error.message) || null;
