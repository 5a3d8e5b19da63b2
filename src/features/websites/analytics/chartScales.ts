export const SIDE_INSET = 20;
export const DATE_AXIS_HEIGHT = 12;
const TOP_INSET = 10;
const BOTTOM_INSET = 20;

export interface ChartScales {
  /** Where a point stands, counted from 0. */
  readonly x: (index: number) => number;
  readonly y: (value: number) => number;
}

interface ChartShape {
  readonly width: number;
  readonly height: number;
  readonly pointCount: number;
  /** The value at the top. */
  readonly max: number;
}

export function createScales({ width, height, pointCount, max }: ChartShape): ChartScales {
  const plotWidth = width - 2 * SIDE_INSET;
  const plotHeight = height - TOP_INSET - BOTTOM_INSET;
  return {
    // One point alone stands in the middle.
    x: (index) => SIDE_INSET + plotWidth * (pointCount > 1 ? index / (pointCount - 1) : 0.5),
    y: (value) => TOP_INSET + plotHeight * (1 - value / max),
  };
}
