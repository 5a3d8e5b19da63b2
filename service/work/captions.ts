import type { Print } from '../pictures/prints';
import type { Member } from '../profile/members';
import type { Random } from '../random';
import { getFitting, type Lines } from './traits';

const STORY_OF_A_COAT =
  'We started with a photograph of my grandmother on a ferry in 1962. She wore a coat that was far too large for her and looked as if she owned the sea. I showed the picture to the team, and nobody said a word for a while; then the coat came out of the archive, the hair went back, and the day more or less directed itself. We lost the light twice and found it again an hour later. What you see is frame 212 of 213.';

const CAPTIONS: Lines = {
  any: [
    '{city}, {month}.',
    '{city} in {month}.',
    'One day in {month}.',
    '{month} was good to us.',
    'Made in {city}, finished on a train.',
    'A quiet one.',
    'Personal work.',
    'Full story soon.',
    'A study in stillness.',
    'I kept coming back to this frame.',
    'Test shoot that turned into a story.',
    'Part two of the series about waiting.',
    'What the mood board said, what we did instead.',
    'Outtake. The others are in print next month.',
    'From the archive. Still one of my favourite days.',
    'Thank you to the whole team for staying late.',
  ],
  person: [
    'Between two looks.',
    'Nobody moved for eight seconds. Thank you all.',
    '“One more,” I said, nine times. This is the tenth.',
  ],
  figure: ['Posture by a dancer, patience by everybody else.'],
  coat: [
    'The coat is older than all of us.',
    'Thirty-one degrees and a wool coat. Professionals.',
    'Found the coat first, then the story.',
  ],
  dress: ['Borrowed dress, borrowed hour, own idea.', 'Four metres of fabric and one deep breath.'],
  hat: ['The hat arrived by post that morning.', 'Silhouette first.'],
  outside: [
    'First light, second coffee.',
    'Shot on the last roll of the trip.',
    'Rain stopped at 16:40. This is 16:41.',
    'We had the place for forty minutes and used thirty-eight of them.',
  ],
  studio: [
    'Studio day in {city}.',
    '{month}, studio, rain outside.',
    'One light, one reflector, one take.',
    'Wind machine: one piece of cardboard and a friend.',
    'This set took us two days to build and five minutes to love.',
  ],
  window: ['Made with window light and patience.', 'Hardly touched afterwards, just a very good morning.'],
  colour: ['Colour before anything else.', 'Two lamps, one red, one blue, no plan.'],
  still: [
    'Nobody was late for this one.',
    'The easiest model I have ever worked with.',
    'It took three hours to make it look this simple.',
  ],
};

const WARDROBE: Lines = {
  person: ['All clothes from the stylist’s own archive', 'Earrings: Brasswren'],
  coat: ['Coat: Maison Corvelle'],
  dress: ['Dress: archive, shoes: the stylist’s own'],
  hat: ['Hat: vintage'],
  still: ['Props: the stylist’s own'],
};

const MONTH = new Intl.DateTimeFormat('en-US', { month: 'long' });

/** What the one who posted a work wrote under it; half of them write nothing. */
export function writeCaption(print: Print, poster: Member, date: number, r: Random): string | null {
  const { outfit, still } = print.shot;
  if (r.chance(0.45)) return null;
  if (r.chance(0.02)) return outfit === 'coat' && !still ? STORY_OF_A_COAT : null;
  return r
    .pick(getFitting(CAPTIONS, print.number))
    .replace('{city}', poster.profile.cityName?.split(',')[0] ?? 'Somewhere')
    .replace('{month}', MONTH.format(date));
}

export function writeWardrobe(print: Print, r: Random): string | null {
  return r.chance(0.12) ? r.pick(getFitting(WARDROBE, print.number)) : null;
}
