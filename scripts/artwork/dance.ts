import { mix } from '../../service/pictures/studio/maths';
import { type Pose, POSES } from '../../service/pictures/studio/poses';

type Shape = number | readonly Shape[];

/** The steps of a dance that begins anew where it ends, each held for a moment. */
export function dance(steps: readonly (keyof typeof POSES)[], share: number): Pose {
  const place = (share % 1) * steps.length;
  const step = Math.floor(place);
  const part = place - step;
  const [from, to] = [POSES[steps[step]!], POSES[steps[(step + 1) % steps.length]!]];
  const blended = Object.keys(from).map((name) => {
    const key = name as keyof Pose;
    return [key, blend(from[key], to[key], part * part * (3 - 2 * part))] as const;
  });
  return Object.fromEntries(blended) as unknown as Pose;
}

function blend(from: Shape, to: Shape, share: number): Shape {
  return typeof from === 'number'
    ? mix(from, to as number, share)
    : from.map((value, index) => blend(value, (to as readonly Shape[])[index]!, share));
}
