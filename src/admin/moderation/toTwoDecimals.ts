/** How staff read a figure; null where there is none. */
export function toTwoDecimals(value: unknown): string | null {
  return typeof value === 'number' && Number.isFinite(value) ? value.toFixed(2) : null;
}
