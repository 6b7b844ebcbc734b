import type { ComponentProps, ReactNode, Ref } from 'react';
import { Platform, type StyleProp, type TextStyle, Text as ToolkitText } from 'react-native';
import { type AppLocale, useI18n } from '@/i18n';
import { useTextScaling } from '@/platform/text-scaling';
import { cjkFamilyFor, type FaceFamilies, fontFamilies, localeFontFace } from './font-families';
import { fontRunChildren } from './font-run-text';
import { outerFontFace, splitFontRuns } from './font-runs';
import { readFontStyle } from './font-style';

export interface TextProps extends ComponentProps<typeof ToolkitText> {
  /** The language of the text where it isn't the interface's: "ja" for Japanese content. */
  lang?: string;
  ref?: Ref<ToolkitText>;
}

/** Android's extra font padding would set texts too low on their line. */
const platformStyle = Platform.OS === 'android' && { includeFontPadding: false };

/** Every text of the app: each script in its own face. */
export function Text(props: TextProps) {
  const { locale } = useI18n();
  const { style, children } = setInFaces(props, locale);
  const scaling = useTextScaling(props);
  return (
    <ToolkitText
      {...props}
      {...(Platform.OS === 'android' && announcing(props))}
      style={[platformStyle, props.style, style, scaling]}
    >
      {children}
    </ToolkitText>
  );
}

const liveRegions = { off: 'none', polite: 'polite', assertive: 'assertive' } as const;

/** The toolkit's text keeps `aria-live` to itself, and a phone doesn't know which roles speak up, as browsers do. */
function announcing({
  role,
  'aria-live': live,
}: TextProps): Pick<TextProps, 'accessibilityLiveRegion'> | null {
  if (live) return { accessibilityLiveRegion: liveRegions[live] };
  if (role === 'alert') return { accessibilityLiveRegion: 'assertive' };
  return role === 'status' ? { accessibilityLiveRegion: 'polite' } : null;
}

function setInFaces(
  { className, style, lang, children }: TextProps,
  locale: AppLocale,
): { style?: StyleProp<TextStyle>; children: ReactNode } {
  const { namesFamily, medium } = readFontStyle(className, style);
  if (namesFamily) return { children };

  const text = plainTextOf(children);
  const families: FaceFamilies = {
    latin: medium ? fontFamilies.latinMedium : fontFamilies.latin,
    cjk: cjkFamilyFor(locale, lang, text, medium),
    hangul: fontFamilies.hangul,
  };
  const runs = splitFontRuns(text ?? '');
  const outerFace = runs.length > 0 ? outerFontFace(runs) : localeFontFace(locale, lang);
  return {
    style: [{ fontFamily: families[outerFace] }, medium && { fontWeight: '500' }],
    children: runs.length > 1 ? fontRunChildren(runs, families, outerFace) : children,
  };
}

/** The text of children that hold nothing but texts and numbers. */
function plainTextOf(children: ReactNode): string | null {
  const members = Array.isArray(children) ? children : [children];
  const plain = members.every((member) => typeof member === 'string' || typeof member === 'number');
  return plain ? members.join('') : null;
}
