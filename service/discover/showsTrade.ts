import { getPrint } from '../pictures/prints';
import type { Framing } from '../pictures/shots';
import type { StoredWork } from '../work/works';

/** Where each trade of a team shows best. None shares a framing: its people would all come with the same pictures. */
const BEST_SIDES: Readonly<Record<string, readonly Framing[]>> = {
  Photographer: ['seated', 'low', 'high', 'far'],
  Model: ['half'],
  'Makeup Artist': ['eyes', 'lips', 'close'],
  'Hair Stylist': ['ear', 'bust'],
  'Wardrobe Stylist': ['full'],
  'Fashion Designer': ['knee', 'torso'],
};

/** Whether a picture is a good example of what a trade does; of uploaded files nobody knows what they show. */
export function showsTrade(trade: string, { print, coverOf }: StoredWork): boolean {
  const framings = BEST_SIDES[trade];
  if (!framings) return true;
  return print === null ? coverOf.size === 0 : framings.includes(getPrint(print).shot.framing);
}
