import { getActiveLocale } from '@/i18n/active-locale';
import { RpcError } from './mobile-rpc';

/**
 * Why the server refuses something. It speaks English only, and is quoted to nobody else; of its own failures it
 * tells in technical words.
 */
export const serverMessage = (error: unknown): string | null =>
  (error instanceof RpcError && error.status < 500 && getActiveLocale() === 'en' && error.message) || null;
