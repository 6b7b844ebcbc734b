export function setPageLanguage(tag: string): void {
  document.documentElement.lang = tag;
}
