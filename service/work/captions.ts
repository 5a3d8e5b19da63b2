import type { Random } from '../random';

const CAPTIONS = [
  'First light, second coffee.',
  'We had the roof for forty minutes and used thirty-eight of them.',
  'A study in stillness.',
  'Test shoot that turned into a story.',
  'No retouching on this one, just a very good morning.',
  'From the archive. Still one of my favourite days.',
  'Outtake. The others are in print next month.',
  'She said “one more” and this was it.',
  'Wind machine: one piece of cardboard and a friend.',
  'Shot on the last roll of the trip.',
  'The coat is older than all of us.',
  'Part two of the series about waiting.',
  'Soft light, hard shoes.',
  'What the mood board said, what we did instead.',
  'Made with window light and patience.',
  'Full story soon.',
  'Nobody moved for eight seconds. Thank you all.',
  'Borrowed dress, borrowed balcony, own idea.',
  'Colour before anything else.',
  'Thirty-one degrees and a wool coat. Professionals.',
  'Between two looks.',
  'I kept coming back to this frame.',
  'Thank you to the whole team for staying late.',
  'One light, one reflector, one take.',
  'A quiet one.',
  'Silhouette first.',
  'This set took us two days to paint and five minutes to love.',
  'Rain stopped at 16:40. This is 16:41.',
  'The hat arrived by post that morning.',
  'Personal work.',
];

const LONG =
  'We started with a photograph of my grandmother on a ferry in 1962. She wore a coat that was far too large for her and looked as if she owned the sea. I showed the picture to the team, and nobody said a word for a while; then the coat came out of the archive, the hair went back, and the day more or less directed itself. We lost the light twice and found it again behind the harbour wall. What you see is frame 212 of 213.';

/** What the one who posted a work wrote under it; half of them write nothing. */
export function writeCaption(r: Random): string | null {
  if (r.chance(0.45)) return null;
  return r.chance(0.02) ? LONG : r.pick(CAPTIONS);
}

export function writeWardrobe(r: Random): string | null {
  if (!r.chance(0.12)) return null;
  return r.pick(['Coat: Maison Corvelle', 'Earrings: Brasswren', 'Dress: archive, shoes: the stylist’s own']);
}
