/**
 * Describes a US keyboard as rows of keys, each with a width and the finger that takes it. The
 * finger table is turned into a map, which both the building of the rows and fingerForKey read.
 * Separately, keyIdFromHidUsage turns the usage number of a hardware key into the same ids, so a
 * pressed key can be found in the rows.
 */
export type Finger =
  | 'leftPinky'
  | 'leftRing'
  | 'leftMiddle'
  | 'leftIndex'
  | 'rightIndex'
  | 'rightMiddle'
  | 'rightRing'
  | 'rightPinky'
  | 'thumb';

export interface KeyboardKey {
  /** The character of the key, or the name of what it does. */
  readonly id: string;
  readonly label: string;
  /** In units of a character's key; each row has 15. */
  readonly width: number;
  readonly finger: Finger;
  /** Where the index fingers rest. */
  readonly home: boolean;
}

const FINGER_KEYS: readonly [Finger, readonly string[]][] = [
  ['leftPinky', [...'`1qaz', 'tab', 'caps', 'shift-left']],
  ['leftRing', [...'2wsx']],
  ['leftMiddle', [...'3edc']],
  ['leftIndex', [...'45rtfgvb']],
  ['rightIndex', [...'67yuhjnm']],
  ['rightMiddle', [...'8ik,']],
  ['rightRing', [...'9ol.']],
  ['rightPinky', [..."0-=p[]\\;'/", 'backspace', 'enter', 'shift-right']],
  ['thumb', ['space']],
];

/**
 * Must stand before US_KEYBOARD, whose keys read this map while the module loads.
 */
const FINGERS: ReadonlyMap<string, Finger> = new Map(
  FINGER_KEYS.flatMap(([finger, ids]) => ids.map((id): [string, Finger] => [id, finger])),
);

/**
 * The widths of each row have to add up to 15: the second is 1.5 + 12 + 1.5, the third 1.75 + 11 +
 * 2.25.
 */
export const US_KEYBOARD: readonly (readonly KeyboardKey[])[] = [
  [...keys('`1234567890-='), key('backspace', 2, 'delete')],
  [key('tab', 1.5), ...keys('qwertyuiop[]'), key('\\', 1.5)],
  [key('caps', 1.75), ...keys("asdfghjkl;'"), key('enter', 2.25, 'return')],
  [key('shift-left', 2.25, 'shift'), ...keys('zxcvbnm,./'), key('shift-right', 2.75, 'shift')],
  [key('space', 15)],
];

/**
 * Ignores case, so F finds f. A shifted sign such as ! has no entry and gives null.
 */
export const fingerForKey = (id: string): Finger | null => FINGERS.get(id.toLowerCase()) ?? null;

/** Usages of the keyboard page of the USB HID usage tables that aren't letters or the digits 1 to 9. */
const HID_KEYS: ReadonlyMap<number, string> = new Map([
  [39, '0'],
  [40, 'enter'],
  [42, 'backspace'],
  [43, 'tab'],
  [44, 'space'],
  [45, '-'],
  [46, '='],
  [47, '['],
  [48, ']'],
  [49, '\\'],
  [51, ';'],
  [52, "'"],
  [53, '`'],
  [54, ','],
  [55, '.'],
  [56, '/'],
  [57, 'caps'],
  [225, 'shift-left'],
  [229, 'shift-right'],
]);

export function keyIdFromHidUsage(usage: number): string | null {
  // Letters run on from 4: usage 6 is code 99, which is c.
  if (usage >= 4 && usage <= 29) return String.fromCharCode(97 + usage - 4);
  // Usage 30 is 1 and 38 is 9; 0 comes after 9 and is in the map.
  if (usage >= 30 && usage <= 38) return String(usage - 29);
  return HID_KEYS.get(usage) ?? null;
}

function keys(characters: string): KeyboardKey[] {
  return Array.from(characters, (character) => key(character, 1));
}

function key(id: string, width: number, label = id.length === 1 ? id.toUpperCase() : id): KeyboardKey {
  return { id, label, width, finger: FINGERS.get(id) ?? 'thumb', home: id === 'f' || id === 'j' };
}
