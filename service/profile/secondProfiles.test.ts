import type { Member } from './members';
import { getLikeness } from './secondProfiles';

const name = (fullName: string) => ({ profile: { fullName } }) as Member;

test.each([
  { one: 'Mirela Petrosian', other: 'Petrosian, Mirela', likeness: 1 },
  { one: 'Марія Коваль', other: 'Марія Бондар', likeness: 0.5 },
  { one: 'Марія Коваль', other: 'Олена Бондар', likeness: 0 },
  { one: '✨ Lia ✨', other: '🌙 Bo 🌙', likeness: 0 },
  { one: '✨', other: '🌙', likeness: 0 },
])('$one and $other are alike by $likeness', ({ one, other, likeness }) => {
  expect(getLikeness(name(one), name(other))).toBe(likeness);
});
