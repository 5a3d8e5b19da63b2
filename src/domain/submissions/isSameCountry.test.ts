import { isSameCountry } from './isSameCountry';

const live = (cityName: string | null, country?: string) => ({
  cityName,
  detail: country ? { city: { displayName: '', country } } : undefined,
});

test.each([
  { first: live('Paris, France', 'FR'), second: live('Lyon, France', 'FR'), same: true },
  { first: live('Paris, France', 'FR'), second: live('Paris, France', 'US'), same: false },
  { first: live('Paris, France', 'FR'), second: live('Lyon,  France'), same: true },
  { first: live('Monaco'), second: live('Monaco'), same: true },
  { first: live('Paris, France'), second: live(null), same: false },
  { first: live(null), second: live(null), same: false },
])('$first.cityName and $second.cityName: $same', ({ first, second, same }) => {
  expect(isSameCountry(first, second)).toBe(same);
});
