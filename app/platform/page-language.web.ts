export function setPageLanguage(tag: string): void {
  document.documentElement.lang = tag;
  try {
    // The page speaks it before any of the app's code is here.
    localStorage.setItem('wendle-page-language', tag);
  } catch {
    // Without storage it speaks the browser's.
  }
}
