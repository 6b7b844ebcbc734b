import { lightColors } from '@/components/shared/theme/theme-tokens';

export type TabIconName = 'profile' | 'vocabulary' | 'article' | 'search';

export interface TabIconAssets {
  focused: { uri: string };
  unfocused: { uri: string };
}

const NARROW_VIEW_BOX = '-1 -1 26 26';
const WIDE_VIEW_BOX = '-1.5 -1.5 27 27';

const line =
  'fill="none" stroke="currentColor" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"';

const documents: Record<TabIconName, string> = {
  /** A person. */
  profile: icon(
    '<circle cx="12" cy="7" r="4"/><path d="M10 14H14A5 5 0 0 1 19 19A2 2 0 0 1 17 21H7A2 2 0 0 1 5 19A5 5 0 0 1 10 14Z"/>',
  ),
  /** A notebook with binder rings. */
  vocabulary: icon(
    '<rect x="4" y="2" width="18" height="20" rx="4"/><path d="M9 2V22M2 6H5M2 12H5M2 18H5M13.5 7H17.5M13.5 11H15.5"/>',
  ),
  /** An open book with a leaf in the air. */
  article: icon(
    '<path d="M12 7.5C10.4 5.9 8.1 5 5.3 5C3.2 5 2 6.1 2 8V16.2C2 18.1 3.1 19.1 5 19.3C8 19.6 10.2 20.5 12 22C13.8 20.5 16 19.6 19 19.3C20.9 19.1 22 18.1 22 16.2V8C22 6.5 21.2 5.5 19.8 5.1"/><path d="M12 22V7.5C13 4.8 14.8 2.9 17.5 2.1C18.4 1.8 19 2.4 19 3.3V14C19 14.9 18.6 15.4 17.7 15.7C15 16.6 13.2 18.6 12 22Z"/>',
  ),
  /** A magnifier with a knob for a handle. */
  search: icon(
    '<circle cx="11" cy="11" r="9"/><path d="M19.4 20.8A1 1 0 0 1 20.8 19.4L21.7 20.3A1 1 0 0 1 20.3 21.7Z"/>',
    { side: 32, viewBox: '0 0 24 24' },
  ),
};

/** The icon's SVG document with a little air around the drawing. */
export function getTabIconXml(name: TabIconName): string {
  return documents[name].replace(NARROW_VIEW_BOX, WIDE_VIEW_BOX);
}

/** Each icon as two image addresses, for a bar that the system draws. */
export function createNativeTabIconAssets(
  focusedColor: string = lightColors.tabActive,
  unfocusedColor: string = lightColors.ink,
): Record<TabIconName, TabIconAssets> {
  const assets = (name: TabIconName): TabIconAssets => ({
    focused: { uri: imageUri(name, focusedColor) },
    unfocused: { uri: imageUri(name, unfocusedColor) },
  });
  return {
    profile: assets('profile'),
    vocabulary: assets('vocabulary'),
    article: assets('article'),
    search: assets('search'),
  };
}

function imageUri(name: TabIconName, color: string): string {
  const document = getTabIconXml(name).replaceAll('currentColor', color);
  return `data:image/svg+xml;utf8,${encodeURIComponent(document)}`;
}

function icon(drawing: string, { side = 20, viewBox = NARROW_VIEW_BOX } = {}): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="${viewBox}"><g ${line}>${drawing}</g></svg>`;
}
