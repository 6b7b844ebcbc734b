/** A fraction from 0 to 1 as a whole percentage. */
export function percent(fraction: number): string {
  return `${Math.round(fraction * 100)}%`;
}

/** The same as French and Spanish sentences write it, with a blank before the sign. */
export function spacedPercent(fraction: number): string {
  return `${Math.round(fraction * 100)} %`;
}
