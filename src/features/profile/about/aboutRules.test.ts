import type { ProfileDetail } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { getAboutLine, shouldShowProfileAbout } from './aboutRules';

beforeEach(() => vi.useFakeTimers({ now: Date.UTC(2026, 0, 1) }));
afterEach(() => vi.useRealTimers());

const joinDate = Date.UTC(2022, 11, 1);

test.each<{ detail: ProfileDetail; preferences?: string; line: string }>([
  { detail: {}, line: 'Photographer based in Lisbon, Portugal...' },
  {
    detail: { tagline: 'Film only.', bio: 'Since\n\n2010.', joinDate },
    line: 'Film only. Since 2010. Joined 3 years ago...',
  },
  { detail: { bio: 'x'.repeat(99), joinDate }, line: `${'x'.repeat(99)}. Joined 3 years ago...` },
  { detail: { bio: 'x'.repeat(100), joinDate }, line: `${'x'.repeat(100)}...` },
  { detail: { tagline: 'New.', joinDate: Date.UTC(2026, 0, 1) - 5000 }, line: 'New. Joined just now...' },
  { detail: { bio: 'Hello.' }, preferences: 'Rate: Negotiable', line: 'Rate: Negotiable. Hello...' },
  { detail: { bio: 'Say hi!', joinDate }, line: 'Say hi! Joined 3 years ago...' },
])('$line', ({ detail, preferences = '', line }) => {
  expect(getAboutLine(ana, detail, preferences)).toBe(line);
});

test('who said nothing at all has at least joined', () => {
  const nobody = { defaultSpecialtyName: '', cityName: null };
  expect(getAboutLine(nobody, { joinDate }, '')).toBe('Joined 3 years ago...');
});

test.each<{ detail: ProfileDetail; shows: boolean }>([
  { detail: {}, shows: false },
  { detail: { bio: ' ' }, shows: true },
  { detail: { contact: { phone: '1' } }, shows: true },
  { detail: { bioLinksEnabled: true }, shows: true },
  { detail: { paidProjects: false, contact: {}, measurements: null }, shows: false },
])('$detail is worth a panel: $shows', ({ detail, shows }) => {
  expect(shouldShowProfileAbout(ana, detail)).toBe(shows);
});
