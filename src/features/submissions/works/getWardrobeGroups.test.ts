import { getWardrobeGroups } from './getWardrobeGroups';

test.each([
  { worn: [], groups: '' },
  { worn: ['A', ' A ', null, 'B', 'B', 'B\n'], groups: '1-2 A, 3-3 null, 4-6 B' },
  { worn: [null, '  ', 'A'], groups: '1-2 null, 3-3 A' },
])('$worn gives $groups', ({ worn, groups }) => {
  const found = getWardrobeGroups(worn.map((wardrobeCreditsText) => ({ wardrobeCreditsText })));
  expect(found.map(({ start, count, text }) => `${start}-${start + count - 1} ${text}`).join(', ')).toBe(
    groups,
  );
});
