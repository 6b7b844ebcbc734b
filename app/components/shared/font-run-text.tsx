/*
 * Renders a text whose characters may need different font families. The text is split into runs,
 * the outer element takes the family of the outer face, and runs of another face get a nested
 * element. A text of a single run, or of none, is passed on as the plain string.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, Text as ToolkitText } from 'react-native';
import { type FaceFamilies, fontFamilies } from './font-families';
import { type FontFace, type FontRun, outerFontFace, splitFontRuns } from './font-runs';
import { PlainText } from './plain-elements';

interface FontRunTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
  latinFamily: string;
  otherFamily: string;
  numberOfLines?: number;
}

/** A text in families that the caller chose, as the reader's typography does. */
export function FontRunText({ text, style, latinFamily, otherFamily, numberOfLines }: FontRunTextProps) {
  const runs = splitFontRuns(text);
  const families = { latin: latinFamily, cjk: otherFamily, hangul: fontFamilies.hangul };
  // A limit of 0 counts as no limit here, just like an absent one.
  const Element = numberOfLines ? ToolkitText : PlainText;
  return (
    <Element numberOfLines={numberOfLines} style={[style, { fontFamily: families[outerFontFace(runs)] }]}>
      {runs.length > 1 ? fontRunChildren(runs, families, outerFontFace(runs), Element) : text}
    </Element>
  );
}

/** Runs of the outer face stay plain text; the others nest in their own family. */
export function fontRunChildren(
  runs: readonly FontRun[],
  families: FaceFamilies,
  outerFace: FontFace = outerFontFace(runs),
  Element: typeof ToolkitText | typeof PlainText = ToolkitText,
): ReactNode[] {
  // For latin, cjk, latin with latin as the outer face this gives a string, an element and a
  // string. Strings need no key; the index is enough for the elements, as they hold no state.
  return runs.map((run, index) =>
    run.face === outerFace ? (
      run.text
    ) : (
      <Element key={index} style={{ fontFamily: families[run.face] }}>
        {run.text}
      </Element>
    ),
  );
}
