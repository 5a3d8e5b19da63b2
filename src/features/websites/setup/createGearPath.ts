interface Gear {
  readonly radius: number;
  readonly teeth: number;
}

/** A gear around the origin, with a hole for its axle. */
export function createGearPath({ radius, teeth }: Gear): string {
  const point = (distance: number, angle: number) =>
    `${(distance * Math.cos(angle)).toFixed(1)} ${(distance * Math.sin(angle)).toFixed(1)}`;
  const root = radius * 0.78;
  const hole = radius * 0.36;

  const corners = Array.from({ length: teeth }, (_, tooth) => {
    const at = (part: number) => ((tooth + part) / teeth) * 2 * Math.PI;
    return [point(root, at(0)), point(radius, at(0.12)), point(radius, at(0.42)), point(root, at(0.54))];
  });
  return `M${corners.flat().join('L')}ZM${hole} 0A${hole} ${hole} 0 1 0 ${-hole} 0A${hole} ${hole} 0 1 0 ${hole} 0Z`;
}
