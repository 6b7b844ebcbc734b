interface Page {
  title: string;
  /** HTML already. */
  body: string;
  language?: string;
}

export function page({ title, body, language = 'en' }: Page): string {
  return `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)} · Wendle</title>
<style>
  :root { color-scheme: light dark; font: 16px/1.6 system-ui, sans-serif; }
  body { max-width: 42rem; margin: 0 auto; padding: 2rem 1.25rem; }
  h1, h2 { line-height: 1.3; }
  article { border-top: 1px solid #8884; padding: 0.5rem 0; overflow-wrap: anywhere; }
</style>
</head>
<body><main><h1>${escapeHtml(title)}</h1>${body}</main></body>
</html>`;
}

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
