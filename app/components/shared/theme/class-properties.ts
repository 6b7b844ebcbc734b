/** The style properties that a utility class sets. An unknown class stands for itself. */
export function classProperties(utility: string): readonly string[] {
  // Minus and important marks don't change which property is set, so `-mt-2` is looked up as
  // `mt-2` and conflicts with `mt-4`.
  const name = utility.replace(/^[-!]+|!$/g, '');
  // Whole names are tried before prefixes, which would mislead here: `text-center` would end at
  // `text` and count as a colour, and `flex-row` at `flex`.
  const keyword = keywordProperties.get(name);
  if (keyword) return [keyword];
  // Cuts the name at ever earlier hyphens, so the longest known prefix wins: `border-t-2` has no
  // entry, then `border-t` matches and leaves `2` as its value. Without a further hyphen
  // `lastIndexOf` gives -1, which ends the loop.
  for (let end = name.length; end > 0; end = name.lastIndexOf('-', end - 1)) {
    const prefix = name.slice(0, end);
    const properties = prefixProperties[prefix];
    // When the whole name is the prefix, the value is an empty string, as for a bare `border`.
    if (properties) return typeof properties === 'function' ? properties(name.slice(end + 1)) : properties;
  }
  return [name];
}

/**
 * Each property with the class names that set it, parted by single spaces. Names in one row
 * replace each other in `cn`, so a new keyword belongs in the row of its rivals.
 */
const keywords: Record<string, string> = {
  display: 'flex inline-flex block inline-block inline grid hidden contents',
  position: 'absolute relative fixed sticky static',
  'flex-direction': 'flex-row flex-row-reverse flex-col flex-col-reverse',
  'flex-wrap': 'flex-wrap flex-wrap-reverse flex-nowrap',
  'text-align': 'text-left text-center text-right text-justify text-start text-end',
  'text-transform': 'uppercase lowercase capitalize normal-case',
  'text-decoration-line': 'underline line-through no-underline',
  'text-overflow': 'truncate text-ellipsis text-clip',
  'font-style': 'italic not-italic',
  'font-weight':
    'font-thin font-extralight font-light font-normal font-medium font-semibold font-bold font-extrabold font-black',
  'font-variant-numeric': 'tabular-nums proportional-nums normal-nums',
  'border-style': 'border-solid border-dashed border-dotted border-none',
  visibility: 'visible invisible',
  'object-fit': 'object-contain object-cover object-fill object-none object-scale-down',
};

/**
 * Turned round to lead from class name to property. A name listed under two properties would keep
 * only the later one.
 */
const keywordProperties = new Map(
  Object.entries(keywords).flatMap(([property, names]) => names.split(' ').map((name) => [name, property])),
);

const corners = ['top-left', 'top-right', 'bottom-left', 'bottom-right'];
/**
 * The size must fill the value or be followed by a slash, so `sm`, `2xl` and `lg/7` match, but a
 * colour name that merely starts with such letters doesn't.
 */
const textSizes = /^(xs|sm|base|lg|\d*xl)(\/|$)/;

/** A number or a measure, where the same prefix also takes a colour. */
const isMeasure = (value: string) => /^(\d|\[[\d.-])/.test(value);

/**
 * A fixed list, or a function where the part after the prefix decides which property is meant.
 */
type Properties = readonly string[] | ((value: string) => readonly string[]);

/**
 * Shorthands are spelt out as the single properties they cover, because `cn` drops an earlier
 * class only when all its properties are taken: a later `p-4` replaces `px-2`, but a later `px-2`
 * leaves `p-4` in place. The names serve as keys for comparison, so entries that overlap must
 * spell them alike, as `top` and `inset-y` do with `inset-top`.
 */
const prefixProperties: Record<string, Properties | undefined> = {
  ...boxProperties('p', 'padding'),
  ...boxProperties('m', 'margin'),
  ...boxProperties('inset', 'inset', '-'),
  top: ['inset-top'],
  right: ['inset-right'],
  bottom: ['inset-bottom'],
  left: ['inset-left'],
  start: ['inset-start'],
  end: ['inset-end'],
  gap: ['row-gap', 'column-gap'],
  'gap-x': ['column-gap'],
  'gap-y': ['row-gap'],
  size: ['width', 'height'],
  w: ['width'],
  h: ['height'],
  'min-w': ['min-width'],
  'min-h': ['min-height'],
  'max-w': ['max-width'],
  'max-h': ['max-height'],
  aspect: ['aspect-ratio'],
  flex: ['flex-grow', 'flex-shrink', 'flex-basis'],
  grow: ['flex-grow'],
  shrink: ['flex-shrink'],
  basis: ['flex-basis'],
  items: ['align-items'],
  self: ['align-self'],
  justify: ['justify-content'],
  content: ['align-content'],
  overflow: ['overflow'],
  opacity: ['opacity'],
  z: ['z-index'],
  bg: ['background-color'],
  // `text-lg` and `text-[15px]` set the size and `text-ink` the colour, so a size and a colour can
  // stand side by side.
  text: (value) => [textSizes.test(value) || isMeasure(value) ? 'font-size' : 'color'],
  font: ['font-family'],
  leading: ['line-height'],
  tracking: ['letter-spacing'],
  border: borderProperties('left', 'right', 'top', 'bottom'),
  'border-x': borderProperties('left', 'right'),
  'border-y': borderProperties('top', 'bottom'),
  'border-t': borderProperties('top'),
  'border-r': borderProperties('right'),
  'border-b': borderProperties('bottom'),
  'border-l': borderProperties('left'),
  rounded: corners.map((corner) => `radius-${corner}`),
  'rounded-t': ['radius-top-left', 'radius-top-right'],
  'rounded-b': ['radius-bottom-left', 'radius-bottom-right'],
  'rounded-l': ['radius-top-left', 'radius-bottom-left'],
  'rounded-r': ['radius-top-right', 'radius-bottom-right'],
  'rounded-tl': ['radius-top-left'],
  'rounded-tr': ['radius-top-right'],
  'rounded-bl': ['radius-bottom-left'],
  'rounded-br': ['radius-bottom-right'],
  shadow: ['box-shadow'],
  scale: ['scale-x', 'scale-y'],
  'scale-x': ['scale-x'],
  'scale-y': ['scale-y'],
  rotate: ['rotate'],
  'translate-x': ['translate-x'],
  'translate-y': ['translate-y'],
  'pointer-events': ['pointer-events'],
};

/**
 * `joint` stands between prefix and side: padding has none, as in `px`, and inset has a hyphen, as
 * in `inset-x`. Start and end count as properties beside left and right, so the horizontal form
 * covers all four.
 */
function boxProperties(prefix: string, property: string, joint = ''): Record<string, Properties> {
  const sides = (...names: string[]) => names.map((name) => `${property}-${name}`);
  return {
    [prefix]: sides('left', 'right', 'top', 'bottom', 'start', 'end'),
    [`${prefix}${joint}x`]: sides('left', 'right', 'start', 'end'),
    [`${prefix}${joint}y`]: sides('top', 'bottom'),
    [`${prefix}${joint}t`]: sides('top'),
    [`${prefix}${joint}r`]: sides('right'),
    [`${prefix}${joint}b`]: sides('bottom'),
    [`${prefix}${joint}l`]: sides('left'),
    [`${prefix}${joint}s`]: sides('start'),
    [`${prefix}${joint}e`]: sides('end'),
  };
}

/**
 * A bare `border` or `border-2` sets widths and `border-brand/60` sets colours, so neither
 * displaces the other on the same side.
 */
function borderProperties(...sides: string[]): Properties {
  return (value) => {
    const kind = value === '' || isMeasure(value) ? 'width' : 'color';
    return sides.map((side) => `border-${side}-${kind}`);
  };
}
