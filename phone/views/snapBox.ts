import type { Box } from './ViewNode';

export type Point = Pick<Box, 'x' | 'y'>;
type Round = (pixels: number) => number;

const PIXELS = 3; // to a point of this phone
const NEARLY = 0.0001;

/** Ends a box at whole pixels of the screen, as PixelGrid.cpp does; a text gets no less room than it needs. */
export function snapBox({ x, y, width, height }: Box, corner: Point, isText: boolean): Box {
  const snapStart = isText ? Math.floor : toNearest;
  const snapLength = (start: number, length: number) => {
    const snapEnd = isText && !isWhole(length * PIXELS) ? Math.ceil : snapStart;
    return snap(start + length, snapEnd) - snap(start, snapStart);
  };
  return {
    x: snap(x, snapStart),
    y: snap(y, snapStart),
    width: snapLength(corner.x + x, width),
    height: snapLength(corner.y + y, height),
  };
}

function snap(points: number, round: Round): number {
  const pixels = points * PIXELS;
  return (isWhole(pixels) ? Math.round(pixels) : round(pixels)) / PIXELS;
}

const toNearest: Round = (pixels) => Math.round(pixels + NEARLY);
const isWhole = (pixels: number) => Math.abs(Math.round(pixels) - pixels) < NEARLY;
