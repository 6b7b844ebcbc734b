// The build puts this into the page, above everything that has to come, and fills in the words in capitals.
((texts, style, limitMs) => {
  const files = 'script[src^="/_expo/"], link[rel=stylesheet][href^="/_expo/"]';
  const timers = [setTimeout(nameLaunch, 500), setTimeout(tellOfLateFiles, limitMs)];
  addEventListener('error', tellOfMissingFile, true);

  // All of the page is here, and none of the app's code has run.
  document.addEventListener(
    'readystatechange',
    () => {
      new MutationObserver((_, observer) => {
        observer.disconnect();
        for (const timer of timers) clearTimeout(timer);
        removeEventListener('error', tellOfMissingFile, true);
        document.getElementById('unreachable')?.remove();
      }).observe(document.getElementById('root'), { childList: true });
    },
    { once: true },
  );

  /** To find the language takes a moment that a quick start doesn't have. */
  function nameLaunch() {
    document.getElementById('launch')?.setAttribute('aria-label', texts[findLanguage()].loading);
  }

  /** The one that the app was last shown in, else the browser's. */
  function findLanguage() {
    let last = null;
    try {
      last = localStorage.getItem('wendle-page-language');
    } catch {}
    return (
      [last, ...navigator.languages]
        .map((tag) => (/^zh-(Hant|TW|HK|MO)/i.test(tag) ? 'zh-Hant' : tag?.split('-')[0]))
        .find((language) => language in texts) ?? 'en'
    );
  }

  function tellOfMissingFile({ target }) {
    if (!target.matches?.(files)) return;
    // The other files would start an app that lacks a part.
    globalThis.startIsBroken = true;
    for (const motion of document.getAnimations()) motion.cancel();
    tell();
  }

  /** They may still come, and open the app. */
  function tellOfLateFiles() {
    for (const styles of document.querySelectorAll('link[rel=stylesheet][href^="/_expo/"]'))
      if (!styles.sheet) {
        // While a page waits for these, it shows nothing and runs nothing.
        globalThis.startIsBroken = true;
        styles.onload = () => location.reload();
        styles.media = 'print';
      }
    tell();
  }

  function tell() {
    if (document.readyState === 'loading')
      return document.addEventListener('readystatechange', tell, { once: true });
    if (document.getElementById('unreachable')) return;
    const note = document.createElement('div');
    note.id = 'unreachable';
    note.role = 'alert';
    const words = texts[findLanguage()];
    const add = (tag, text) =>
      note.appendChild(Object.assign(document.createElement(tag), { textContent: text }));
    add('style', style);
    add('h1', words.title);
    add('p', words.detail);
    add('button', words.actionLabel).onclick = openAnew;
    document.getElementById('launch').after(note);
  }

  /** Not before the server answers: a browser's own page for that says less, and doesn't lead back. */
  async function openAnew({ target }) {
    target.disabled = true;
    try {
      await fetch(location.href, { cache: 'no-store', signal: AbortSignal.timeout(5_000) });
      location.reload();
    } catch {
      target.disabled = false;
    }
  }
})(TEXTS, STYLE, LIMIT_MS);
