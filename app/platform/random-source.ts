import { getRandomValues, randomUUID } from 'expo-crypto';

/** The device's cryptographic randomness. Browsers give no UUIDs to pages that come over plain HTTP. */
export interface RandomSource {
  randomUUID?: () => string;
  getRandomValues?: (bytes: Uint8Array<ArrayBuffer>) => void;
}

export const randomSource: RandomSource = { randomUUID, getRandomValues };
