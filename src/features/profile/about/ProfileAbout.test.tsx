import { fireEvent, screen } from '@testing-library/react';

import type { Session } from '@/core/session/session';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileAbout } from './ProfileAbout';

const openAddress = vi.fn((_url: string) => Promise.resolve());
vi.mock('@/platform/links', async (load) => ({
  ...(await load<object>()),
  openAddress: (url: string) => openAddress(url),
}));

const ben: Profile = { ...ana, id: 8, slug: 'ben', fullName: 'Ben Okoye' };

function setUp(
  detail: ProfileDetail,
  options: Partial<Parameters<typeof ProfileAbout>[0]> & { session?: Session; api?: PretendApi } = {},
) {
  const { session = createSession(), api = new PretendApi(), ...props } = options;
  renderInApp(<ProfileAbout detail={detail} isOwner={false} profile={ben} {...props} />, {
    session,
    apiClient: api,
  });
}

const contact = {
  instagram: '@ben',
  email: 'ben@example.com?bcc=spy@example.com',
  website: 'https://onlyfans.com/ben',
};

test('a member opens the places where somebody can be found, and nothing else that was typed there', async () => {
  setUp({ contact });
  const links = await screen.findAllByRole('link');
  expect(links.map((link) => link.getAttribute('aria-label'))).toEqual(['Instagram', 'Email']);
  links.forEach((link) => fireEvent.click(link));
  expect(openAddress.mock.calls.flat()).toEqual([
    'https://www.instagram.com/ben/',
    'mailto:ben@example.com%3Fbcc=spy@example.com',
  ]);
});

test('a visitor sees that there is more, and why it is closed', async () => {
  setUp({ contact }, { session: {} });
  fireEvent.click(await screen.findByLabelText('Contact info'));
  expect(screen.queryAllByRole('link')).toEqual([]);
  await screen.findByText('Members only');
});

test('more than six genres wait behind a pill', async () => {
  const slugs = ['fashion', 'beauty', 'portrait', 'sport', 'street', 'food', 'travel'];
  const api = new PretendApi().on('GET /v2/profiles/ben/works/content-categories/recent', {
    contentCategoryContentCountsDetail: slugs.map((slug) => ({ contentCategory: { slug } })),
  });
  const onSelectGenre = vi.fn();
  setUp({}, { api, onSelectGenre });
  fireEvent.click(await screen.findByText('+1 more'));
  fireEvent.click(screen.getByText('Travel'));
  expect(onSelectGenre).toHaveBeenCalledExactlyOnceWith('travel');
  expect(screen.queryByText(/more$/)).toBeNull();
});

test.each([
  { length: 1000, isFolded: false },
  { length: 1001, isFolded: true },
])('a bio of $length letters is folded: $isFolded', async ({ length, isFolded }) => {
  setUp({ bio: 'b'.repeat(length) });
  await screen.findByText(/^b+$/);
  expect(screen.queryByRole('button', { name: 'More' }) !== null).toBe(isFolded);
});
