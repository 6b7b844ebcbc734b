/** Only a browser's page is in a language, which its screen reader and its translator follow. */
export function setPageLanguage(_tag: string): void {}
