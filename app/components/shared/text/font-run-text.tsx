import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, Text as ToolkitText } from 'react-native';
import { type FaceFamilies, fontFamilies } from './font-families';
import { type FontFace, type FontRun, outerFontFace, splitFontRuns } from './font-runs';
import { PlainText, type PlainTextProps } from './plain-elements';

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
  const outerFace = outerFontFace(runs);
  const families = { latin: latinFamily, cjk: otherFamily, hangul: fontFamilies.hangul };
  const textStyle = [style, familyStyle(families[outerFace])];
  if (numberOfLines) {
    return (
      <ToolkitText numberOfLines={numberOfLines} style={textStyle}>
        {fontRunChildren(runs, families, outerFace)}
      </ToolkitText>
    );
  }
  return (
    <PlainText style={textStyle}>
      {runs.length > 1 ? fontRunChildren(runs, families, outerFace, PlainText) : text}
    </PlainText>
  );
}

const familyStyles = new Map<string, TextStyle>();

/** Registered once a family, so that a browser draws it by class. */
function familyStyle(fontFamily: string): TextStyle {
  const style = familyStyles.get(fontFamily) ?? StyleSheet.create({ family: { fontFamily } }).family;
  familyStyles.set(fontFamily, style);
  return style;
}

/** Runs of the outer face stay plain text; the others nest in their own family. */
export function fontRunChildren(
  runs: readonly FontRun[],
  families: FaceFamilies,
  outerFace: FontFace = outerFontFace(runs),
  Element: ComponentType<PlainTextProps> = ToolkitText,
): ReactNode[] {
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
