// What `@wendle/common` is outside the app: the app's own index, and what needs the schema validator,
// which is too heavy for the app to load at launch. A name that both hold fails the type check.
export * from './index';
export * from './schemas';
export { storedJapaneseTokenSchema, TOKEN_READING_SOURCES } from './tokens/stored-token-schema';
