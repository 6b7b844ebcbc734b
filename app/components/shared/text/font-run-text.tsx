import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { type FaceFamilies, fontFamilies } from './font-families';
import { type FontFace, type FontRun, outerFontFace, splitFontRuns } from './font-runs';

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
  return (
    <Text numberOfLines={numberOfLines} style={[style, { fontFamily: families[outerFace] }]}>
      {runs.length > 1 ? fontRunChildren(runs, families, outerFace) : text}
    </Text>
  );
}

/** Runs of the outer face stay plain text; the others nest in their own family. */
export function fontRunChildren(
  runs: readonly FontRun[],
  families: FaceFamilies,
  outerFace: FontFace = outerFontFace(runs),
): ReactNode[] {
  return runs.map((run, index) =>
    run.face === outerFace ? (
      run.text
    ) : (
      <Text key={index} style={{ fontFamily: families[run.face] }}>
        {run.text}
      </Text>
    ),
  );
}
