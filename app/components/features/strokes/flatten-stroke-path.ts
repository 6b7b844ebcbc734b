/**
 * Reads the text of an SVG path and returns points along it. The text is cut into letters and
 * numbers, operands are collected until a command has enough, and a pen then draws that command
 * from its present position. Straight lines add their end point, curves a fixed number of points.
 * Anything unreadable gives an empty list, not a partial one.
 */
export interface StrokePoint {
  x: number;
  y: number;
}

const CURVE_STEPS = 12;

/** An SVG path as points along it; empty when the path can't be read. */
export function flattenStrokePath(path: string, steps = CURVE_STEPS): StrokePoint[] {
  const pen = createPen(steps);
  let command = '';
  let operands: number[] = [];
  for (const [token] of path.matchAll(TOKENS)) {
    // Separators such as spaces and commas match no token and are skipped.
    if (/[a-z]/i.test(token[0] ?? '')) {
      // An unknown letter, or a command that begins while operands are left over, makes the whole
      // path unreadable.
      if (OPERANDS[token.toUpperCase()] === undefined || operands.length > 0) return [];
      command = token;
      if (command.toUpperCase() === 'Z') pen.close();
      continue;
    }
    const count = OPERANDS[command.toUpperCase()];
    // Covers a number before the first command and one after Z, which takes none.
    if (!count) return [];
    operands.push(Number(token));
    if (operands.length < count) continue;
    pen.draw(command, operands);
    operands = [];
    // Further pairs after a move are lines.
    if (command === 'M') command = 'L';
    if (command === 'm') command = 'l';
  }
  return operands.length > 0 ? [] : pen.points;
}

/**
 * A sign or a second decimal point begins a new number: "10-5" gives 10 and -5, ".5.5" gives .5
 * twice.
 */
const TOKENS = /[a-z]|[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?/gi;

/**
 * Operands per command. Arcs (A) are missing, so a path with one gives an empty list.
 */
const OPERANDS: Readonly<Record<string, number>> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, Z: 0 };

function createPen(steps: number) {
  const points: StrokePoint[] = [];
  let at: StrokePoint = { x: 0, y: 0 };
  let start = at;
  /** The last control point of the curve before, which a smooth curve mirrors. */
  let control: { of: 'cubic' | 'quadratic'; point: StrokePoint } | null = null;

  const go = (point: StrokePoint) => {
    at = point;
    points.push(point);
  };
  // Reflects the control point through the present position: at (10, 0) with control (8, 3) it
  // gives (12, -3). After another kind of command it is the position itself.
  const mirrored = (of: 'cubic' | 'quadratic'): StrokePoint =>
    control?.of === of ? { x: 2 * at.x - control.point.x, y: 2 * at.y - control.point.y } : at;
  const curve = (...controls: [StrokePoint, ...StrokePoint[]]) => {
    const ends = [at, ...controls];
    // Starts at 1 because the curve's beginning is the present position, not a new point.
    for (let step = 1; step <= steps; step++) points.push(pointOnCurve(ends, step / steps));
    at = controls.at(-1) ?? at;
  };

  return {
    points,
    close() {
      control = null;
      go(start);
    },
    draw(command: string, operands: readonly number[]) {
      // Lowercase commands count from the present position, uppercase ones from zero.
      const origin = command === command.toLowerCase() ? at : { x: 0, y: 0 };
      const [first = 0] = operands;
      const pairs = Array.from({ length: operands.length >> 1 }, (_, index) => ({
        x: origin.x + (operands[2 * index] ?? 0),
        y: origin.y + (operands[2 * index + 1] ?? 0),
      }));
      const [a = at, b = at, c = at] = pairs;
      // Must be read before control is cleared on the next line; afterwards both would be the
      // present position.
      const before = { cubic: mirrored('cubic'), quadratic: mirrored('quadratic') };
      control = null;
      switch (command.toUpperCase()) {
        case 'M':
          start = a;
          return go(a);
        case 'L':
          return go(a);
        case 'H':
          return go({ x: origin.x + first, y: at.y });
        case 'V':
          return go({ x: at.x, y: origin.y + first });
        case 'C':
          curve(a, b, c);
          control = { of: 'cubic', point: b };
          return;
        case 'S':
          curve(before.cubic, a, b);
          control = { of: 'cubic', point: a };
          return;
        case 'Q':
          curve(a, b);
          control = { of: 'quadratic', point: a };
          return;
        // What remains here is T. Its mirrored control point is kept, so that a following T can
        // mirror it in turn.
        default:
          curve(before.quadratic, a);
          control = { of: 'quadratic', point: before.quadratic };
      }
    },
  };
}

/** Halfway points of halfway points: it meets the curve's end exactly. */
function pointOnCurve(ends: readonly StrokePoint[], part: number): StrokePoint {
  // For (0, 0), (10, 0), (10, 10) at 0.5 the first round gives (5, 0) and (10, 5), the second
  // (7.5, 2.5).
  let points = ends;
  while (points.length > 1) {
    points = points.slice(1).map((next, index) => {
      const last = points[index] ?? next;
      return part === 1
        ? next
        : { x: last.x + (next.x - last.x) * part, y: last.y + (next.y - last.y) * part };
    });
  }
  return points[0] ?? { x: 0, y: 0 };
}
