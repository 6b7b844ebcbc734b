/**
 * Where the product's pictures and voice samples lie: scheme and host, without a trailing slash. A build
 * setting; the browser build takes the server that it came from.
 */
export const PUBLIC_R2_ORIGIN: string =
  process.env.EXPO_PUBLIC_MEDIA_ORIGIN ?? globalThis.location?.origin ?? 'https://media.wendle.example';
