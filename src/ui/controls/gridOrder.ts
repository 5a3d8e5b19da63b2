export interface Point {
  readonly x: number;
  readonly y: number;
}

export interface GridShape {
  readonly columns: number;
  /** The size of a block. */
  readonly width: number;
  readonly height: number;
}

export type GridKey = string | number;

/** The top left corner of a place. */
export function getSlot(place: number, { columns, width, height }: GridShape): Point {
  return { x: (place % columns) * width, y: Math.floor(place / columns) * height };
}

function getDistance(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}

/** The block whose place a dragged block takes; the dragged one itself while no other place is nearer than its own. */
export function findNearestBlock(options: {
  readonly dragged: GridKey;
  readonly position: Point;
  /** The keys in their present order. */
  readonly order: readonly GridKey[];
  /** The blocks to choose from; of two that are equally near, the first one is taken. */
  readonly targets: readonly GridKey[];
  readonly shape: GridShape;
}): GridKey {
  const { dragged, position, order, targets, shape } = options;
  const getDistanceTo = (key: GridKey) => getDistance(position, getSlot(order.indexOf(key), shape));

  let nearest = { key: dragged, distance: getDistanceTo(dragged) };
  for (const key of targets) {
    const distance = getDistanceTo(key);
    if (distance < nearest.distance && distance < shape.width) nearest = { key, distance };
  }
  return nearest.key;
}

/** Moves a block to another place; those between step aside and jump over the ones that keep their place. */
export function moveBlock(
  order: readonly GridKey[],
  from: number,
  to: number,
  keepsPlace: (key: GridKey) => boolean,
): GridKey[] {
  const moved = [...order];
  moved[to] = order[from]!;

  const step = Math.sign(from - to);
  let free = from;
  for (let place = from - step; place !== to - step; place -= step) {
    const key = order[place]!;
    if (keepsPlace(key)) continue;
    moved[free] = key;
    free = place;
  }
  return moved;
}
