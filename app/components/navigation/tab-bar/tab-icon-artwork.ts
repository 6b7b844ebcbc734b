import { lightColors } from '@/components/shared/theme/theme-tokens';

export type TabIconName = 'profile' | 'vocabulary' | 'article' | 'search';

export interface TabIconAssets {
  focused: { uri: string };
  unfocused: { uri: string };
}

const NARROW_VIEW_BOX = '-1 -1 26 26';
const WIDE_VIEW_BOX = '-1.5 -1.5 27 27';

interface Drawing {
  /** All lines of the icon in one path. */
  lines: string;
  side: number;
  viewBox: string;
}

const drawings: Record<TabIconName, Drawing> = {
  /** A person. */
  profile: icon(
    'M16 7A4 4 0 1 1 8 7A4 4 0 1 1 16 7ZM10 14H14A5 5 0 0 1 19 19A2 2 0 0 1 17 21H7A2 2 0 0 1 5 19A5 5 0 0 1 10 14Z',
  ),
  /** A notebook with binder rings. */
  vocabulary: icon(
    'M8 2H18A4 4 0 0 1 22 6V18A4 4 0 0 1 18 22H8A4 4 0 0 1 4 18V6A4 4 0 0 1 8 2ZM9 2V22M2 6H5M2 12H5M2 18H5M13.5 7H17.5M13.5 11H15.5',
  ),
  /** An open book with a leaf in the air. */
  article: icon(
    'M12 7.5C10.4 5.9 8.1 5 5.3 5C3.2 5 2 6.1 2 8V16.2C2 18.1 3.1 19.1 5 19.3C8 19.6 10.2 20.5 12 22C13.8 20.5 16 19.6 19 19.3C20.9 19.1 22 18.1 22 16.2V8C22 6.5 21.2 5.5 19.8 5.1M12 22V7.5C13 4.8 14.8 2.9 17.5 2.1C18.4 1.8 19 2.4 19 3.3V14C19 14.9 18.6 15.4 17.7 15.7C15 16.6 13.2 18.6 12 22Z',
  ),
  /** A magnifier with a knob for a handle. */
  search: icon(
    'M20 11A9 9 0 1 1 2 11A9 9 0 1 1 20 11ZM19.4 20.8A1 1 0 0 1 20.8 19.4L21.7 20.3A1 1 0 0 1 20.3 21.7Z',
    { side: 32, viewBox: '0 0 24 24' },
  ),
};

/** The icon's lines with a little air around them. */
export function getTabIconDrawing(name: TabIconName): Drawing {
  const { viewBox, ...drawing } = drawings[name];
  return { ...drawing, viewBox: viewBox === NARROW_VIEW_BOX ? WIDE_VIEW_BOX : viewBox };
}

/** The same as an SVG document. */
export function getTabIconXml(name: TabIconName): string {
  const { lines, side, viewBox } = getTabIconDrawing(name);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="${viewBox}"><path fill="none" stroke="currentColor" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="${lines}"/></svg>`;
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

function icon(lines: string, { side = 20, viewBox = NARROW_VIEW_BOX } = {}): Drawing {
  return { lines, side, viewBox };
}
