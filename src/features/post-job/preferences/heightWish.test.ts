import { getLocales } from '@/platform/device';

import { getHeightWishLabel, getHeightWishValue, readHeightWish } from './heightWish';

vi.mock('@/platform/device', { spy: true });

const wish = (preferHeightMinInches: number | null, preferHeightMaxInches: number | null) => ({
  preferHeightMinInches,
  preferHeightMaxInches,
});

test.each([
  { value: '60-72in', ...wish(60, 72) },
  { value: '158cm+', ...wish(62, null) },
  { value: '0-180cm', ...wish(null, 71) }, // the thumb at the end asks for nothing
  { value: null, ...wish(null, null) },
])(
  "the slider's $value asks for $preferHeightMinInches to $preferHeightMaxInches inches",
  ({ value, ...asked }) => {
    expect(readHeightWish(value)).toEqual(asked);
    expect(readHeightWish(getHeightWishValue(asked))).toEqual(asked);
  },
);

test.each([
  { language: 'en-US', ...wish(60, 72), reads: `5'0" – 6'0"` },
  { language: 'en-GB', ...wish(60, 72), reads: '152cm – 183cm' },
  { language: 'en-US', ...wish(null, null), reads: null },
])('$language reads $reads', ({ language, reads, ...asked }) => {
  vi.mocked(getLocales).mockReturnValue([{ languageTag: language }] as ReturnType<typeof getLocales>);
  expect(getHeightWishLabel(asked)).toBe(reads);
});
