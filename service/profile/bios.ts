import type { Random } from '../random';

const OPENINGS: Readonly<Record<string, readonly string[]>> = {
  Photographer: [
    'Fashion and portrait photographer.',
    'I photograph clothes that move and people who don’t have to.',
    'Editorial work, mostly in daylight.',
    'Portraits first, everything else follows from them.',
    'Medium format by heart, digital by deadline.',
  ],
  Model: [
    'Editorial, commercial and fittings.',
    'Dancer turned model, happiest in motion.',
    'Seven years in front of the camera, still early on set.',
    'Runway in season, editorial in between.',
    'New faces board until last spring, now full time.',
  ],
  'Makeup Artist': [
    'Skin first. Then one thing that nobody expects.',
    'Beauty, editorial and the occasional stage.',
    'I pack light and work fast.',
  ],
  'Hair Stylist': [
    'Session hair for editorial and shows.',
    'Braids, wigs and quiet bobs.',
    'Trained in a salon, at home on set.',
  ],
  'Wardrobe Stylist': [
    'I pull from young designers and return everything ironed.',
    'Tailoring, workwear and one wrong shoe.',
    'Editorial styling with a small archive of my own.',
  ],
  Retoucher: ['High-end retouching that you don’t see.', 'Colour and skin for print.'],
};

const MIDDLES = [
  'I like small teams and clear ideas.',
  'Good references beat long mood boards.',
  'Based where I grew up, on the road about half the year.',
  'Published in print and online, awake since the first coffee.',
  'I answer messages the same day.',
  'Everything here was made with people I would call again.',
  'I keep one day a month free for tests.',
];

const CLOSINGS = [
  'Say hello.',
  'Open to tests with a concept.',
  'Booked for shows in season, free for editorials in between.',
  'Paid work first, good ideas always.',
  'Available across Europe.',
  'Let’s make something.',
];

/** Two or three sentences in the member's own voice. */
export function writeBio(trade: string, r: Random): string {
  const opening = r.pick(OPENINGS[trade] ?? [`${trade}, independent.`]);
  return [opening, r.pick(MIDDLES), ...(r.chance(0.6) ? [r.pick(CLOSINGS)] : [])].join(' ');
}
