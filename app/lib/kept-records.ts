/**
 * What a record must have, written like the record itself: the compiler asks for every part, also for one that an
 * update adds. A list names the shapes that its items may have; a text that tells them apart stands for itself.
 */
export type Shape<Value> = [Value] extends [string]
  ? 'string' | (string extends Value ? never : Value)
  : [Value] extends [number]
    ? 'number'
    : [Value] extends [boolean]
      ? 'boolean'
      : Value extends readonly (infer Item)[]
        ? readonly Shape<Item>[]
        : { [Name in keyof Value]-?: PartShape<Value[Name]> };

type PartShape<Value> = [Extract<Value, null | undefined>] extends [never]
  ? Shape<Value>
  : Optional<Shape<NonNullable<Value>>>;

interface Optional<Part> {
  [OPTIONAL]: Part;
}

const OPTIONAL = Symbol('optional');

/** For a part that may be null or left out. */
export const optional = <const Part>(shape: Part): Optional<Part> => ({ [OPTIONAL]: shape });

/** Tells whether a record from the device has all that its readers rely on; an earlier version may have written it. */
export const isWhole =
  <Value>(shape: Shape<Value>) =>
  (value: unknown): value is Value =>
    fits(value, shape);

function fits(value: unknown, shape: unknown): boolean {
  if (typeof shape === 'string') return typeof value === shape || value === shape;
  if (Array.isArray(shape)) {
    return Array.isArray(value) && value.every((item) => shape.some((one) => fits(item, one)));
  }
  const parts = Object(shape);
  if (OPTIONAL in parts) return value === undefined || value === null || fits(value, parts[OPTIONAL]);
  return (
    typeof value === 'object' &&
    value !== null &&
    Object.entries(parts).every(([name, part]) => fits(Reflect.get(value, name), part))
  );
}
