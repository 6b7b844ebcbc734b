import { useLayoutEffect, useRef, useState } from 'react';

/**
 * The same function for a component's whole life, doing what the latest draw says: memoised children that get
 * it are left as they are. Not to be called while drawing.
 */
export function useStableCallback<Input extends unknown[], Result>(
  callback: (...input: Input) => Result,
): (...input: Input) => Result {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  const [stable] = useState(
    () =>
      (...input: Input) =>
        latest.current(...input),
  );
  return stable;
}
