import type { CSSProperties, MouseEvent, ReactNode } from 'react';
import { isPressSuppressed, pressGuardNow } from '@/components/shared/press/press-guard';
import { fontFamilies } from '@/components/shared/text/font-families';
import { splitFontRuns } from '@/components/shared/text/font-runs';
import { colors } from '@/components/shared/theme/theme';
import { TokenRule } from '../text/token-rule';
import type { DrawnWordProps } from './drawn-word';
import { READER_LONG_PRESS_MS } from './long-press';
import { READING_REACH, type WordClasses, wordClasses } from './word-classes.web';
import { isJapaneseMark, type WordPart, wordParts, wordRomaji } from './word-parts';

/** One pointer presses one word at a time. */
let pressedInAt = 0;

/** Few and bare elements, in the paragraph's own lines: a page holds hundreds of words. */
export function DrawnWord({ token, metrics, look, label, onPress, ...room }: DrawnWordProps) {
  const classes = wordClasses(metrics);
  const { latinFamily } = look.emphasised ? metrics.medium : metrics.regular;
  const parts = wordParts(token, metrics, room);
  const texts = isJapaneseMark(token)
    ? parts.map(({ text }) => text)
    : parts.map(({ text }) => inOwnFaces(text, latinFamily));
  const [first] = parts;
  // Room for a reading is none for the romaji below it.
  const isOnePart = parts.length === 1 && !metrics.showRomaji;

  const style: CSSProperties = {
    ...(isOnePart && first && partStyle(first)),
    ...(look.inBand && { backgroundColor: colors.brandSoft, borderRadius: 0 }),
    // Tint and rule are placed in the word.
    ...((look.selected || look.rule) && { position: 'relative' }),
    ...(look.selected && { zIndex: 0 }),
  };
  const content = (
    <>
      {look.selected && (
        <span
          className="-inset-x-0.5 -z-1 pointer-events-none absolute rounded-[5px]"
          style={{ top: metrics.tintTop, height: metrics.tintHeight, backgroundColor: colors.brandSoft }}
        />
      )}
      {isOnePart && first ? (
        <>
          {texts}
          {readingOf(first, classes)}
        </>
      ) : (
        parts.map((part, index) =>
          part.reading === null ? (
            texts[index]
          ) : (
            <span key={index} className="inline-block align-bottom" style={partStyle(part)}>
              {texts[index]}
              {readingOf(part, classes)}
            </span>
          ),
        )
      )}
      {metrics.showRomaji && <span className={classes.romaji}>{wordRomaji(token)}</span>}
      {look.rule && <TokenRule rule={look.rule} top={metrics.ruleTop} />}
    </>
  );
  const className = look.emphasised ? classes.medium : classes.regular;
  if (label === null)
    return (
      <span className={className} style={style}>
        {content}
      </span>
    );
  return (
    <button
      type="button"
      aria-label={label}
      className={`cursor-pointer active:opacity-55 ${className}`}
      style={style}
      onPointerDown={() => {
        pressedInAt = pressGuardNow();
      }}
      onClick={({ detail }: MouseEvent) => {
        // Keys and assistive tools click without a pointer, which counts as no clicks.
        const since = detail > 0 ? pressedInAt : undefined;
        const wasHeld = since !== undefined && pressGuardNow() - since >= READER_LONG_PRESS_MS;
        if (!wasHeld && !isPressSuppressed(since)) onPress();
      }}
    >
      {content}
    </button>
  );
}

const readingOf = ({ reading, overhang }: WordPart, classes: WordClasses) =>
  reading !== null && (
    <span
      className={classes.reading}
      style={
        overhang?.shift
          ? { marginLeft: overhang.shift - READING_REACH, marginRight: -overhang.shift - READING_REACH }
          : undefined
      }
    >
      {reading}
    </span>
  );

/** Room for a reading that is wider than its characters. */
const partStyle = ({ overhang }: WordPart): CSSProperties | undefined =>
  overhang && overhang.padding > 0 ? { paddingInline: overhang.padding } : undefined;

/** The text is Japanese; other scripts in it have faces of their own. */
function inOwnFaces(text: string, latinFamily: string): ReactNode {
  const families = { latin: latinFamily, hangul: fontFamilies.hangul };
  return splitFontRuns(text).map(({ text: run, face }, index) =>
    face === 'cjk' ? (
      run
    ) : (
      <span key={index} className="leading-none" style={{ fontFamily: families[face] }}>
        {run}
      </span>
    ),
  );
}
