/** The supported locale that a language tag means, spelled as in the list. */
export function matchLocaleTag<Locale extends string>(
  tag: string | null | undefined,
  supported: readonly Locale[],
): Locale | null {
  // Both separators count, and empty parts drop out: "zh_Hant-TW" becomes zh, hant, tw.
  const subtags = (tag ?? '').trim().toLowerCase().split(/[-_]/).filter(Boolean);
  const [language, ...rest] = subtags;
  if (!language || language === '*') return null;

  const find = (wanted: string) => supported.find((locale) => locale.toLowerCase() === wanted) ?? null;
  // The whole tag is tried before the bare language: pt-BR looks for "pt-br", then "pt". Subtags
  // in between are not tried alone.
  if (language !== 'zh') return find(subtags.join('-')) ?? find(language);
  // zh-HK finds "zh-hant" if the list has it, else "zh".
  return meansTraditionalChinese(rest) ? (find('zh-hant') ?? find('zh')) : find('zh');
}

/** `tags` stand most preferred first. */
export function matchPreferredLocale<Locale extends string>(
  tags: readonly string[],
  supported: readonly Locale[],
): Locale | null {
  // The user's order decides, not that of `supported`.
  for (const tag of tags) {
    const locale = matchLocaleTag(tag, supported);
    if (locale) return locale;
  }
  return null;
}

/** The language tags of an Accept-Language header, most wanted first. */
export function parseAcceptLanguage(header: string | null | undefined): string[] {
  // The limit cuts before the sorting, so an entry past the twentieth is lost whatever its weight.
  return (header ?? '')
    .split(',', MAX_ACCEPTED_LANGUAGES)
    .map((piece) => {
      const [tag = '', ...parameters] = piece.split(';').map((part) => part.trim());
      const weight = parameters.find((parameter) => parameter.startsWith('q='));
      // No weight means 1; an unreadable one becomes NaN and is filtered out with its tag.
      // "ja;q=0.8, en, fr;q=0" gives en, ja, and equal weights keep the header's order.
      return { tag, weight: weight === undefined ? 1 : Number.parseFloat(weight.slice(2)) };
    })
    .filter(({ tag, weight }) => tag && tag !== '*' && Number.isFinite(weight) && weight > 0)
    .sort((a, b) => b.weight - a.weight)
    .map(({ tag }) => tag);
}

export function getBcp47Locale(code: string): string {
  return code === 'zh' ? 'zh-Hans' : code;
}

const MAX_ACCEPTED_LANGUAGES = 20;

/** A script decides before the region: zh-Hans-TW is Simplified Chinese. */
function meansTraditionalChinese(subtags: readonly string[]): boolean {
  if (subtags.includes('hant')) return true;
  if (subtags.includes('hans')) return false;
  return subtags.some((subtag) => subtag === 'tw' || subtag === 'hk' || subtag === 'mo');
}
