import { fireEvent, screen } from '@testing-library/react';

import type { ManagedRep, Profile } from '@/domain/profile/profile';
import { NotificationProvider } from '@/member/news/NotificationProvider';
import * as links from '@/platform/links';
import { getHelpCenterUrl } from '@/ui/help/helpArticles';

import { ana, createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { MenuContent } from './MenuContent';

let nextId = 100;
const represent = (fullName: string, org: Partial<Profile>): ManagedRep => {
  const id = nextId++;
  const slug = fullName.toLowerCase();
  return {
    id,
    title: 'Editor',
    managedProfile: { ...ana, profileType: 'organization', id, slug, fullName, ...org },
  };
};

const readLinks = () => screen.getAllByRole('link').map(({ textContent }) => textContent);
const draw = (managedReps: readonly ManagedRep[], profile: Partial<Profile> = {}) =>
  renderInApp(
    <NotificationProvider>
      <MenuContent />
    </NotificationProvider>,
    { session: { ...createSession(profile), detail: { managedReps } } },
  );

test('whoever speaks for nobody yet posts, invites and has a website in their own name', () => {
  draw([represent('Unborn', { securityLevel: 5, organizationAccountType: 'publisher' })]);
  expect(readLinks().slice(1, 5)).toEqual(['Profile', 'Post Photos', 'Invite People', 'Settings']);
  expect(screen.getByText('Portfolio Website')).toBeTruthy();
  expect(screen.getByText('ana-prado.sites.pelgra.com')).toBeTruthy();
  expect(screen.queryByText('Unborn')).toBeNull();
});

test('each organisation has its own rows, the best established first', () => {
  draw([
    represent('Vela', { organizationAccountType: 'publisher', securityLevel: 20 }),
    represent('Orso', { organizationAccountType: 'brand', acceptsSubmissions: true }),
    represent('Nix', { organizationAccountType: null, securityLevel: 10 }),
  ]);
  expect(readLinks().slice(1, 21).join()).toBe(
    [
      'Personal Profile,Settings',
      'OrsoPhotographer,Brand Profile,Dashboard,Post Photos,Invite People,Brand Settings',
      'VelaPhotographer,Magazine Profile,Dashboard,Post Photos,Invite People,Magazine Settings',
      'NixPhotographer,Profile,Post Photos,Invite People,Settings',
      'Contact Pelgra',
    ].join(),
  );
  expect(screen.queryByText('Portfolio Website')).toBeNull();
});

test('the tools of the house are for staff, who switch a flag at once', () => {
  const { unmount } = draw([]);
  expect(screen.queryByText('Debug Menu')).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();
  unmount();

  draw([], { securityLevel: 35 });
  expect(screen.getByText('Portfolio Review')).toBeTruthy();
  const flag = screen.getByRole('switch', { name: 'Experimental Feeds' });
  fireEvent.click(flag);
  expect(flag.getAttribute('aria-checked')).toBe('true');
});

test('the help center opens over the app, which stays where it was', () => {
  const open = vi.spyOn(links, 'openInAppPage').mockResolvedValue();
  draw([]);
  fireEvent.click(screen.getByText('Help Center'));
  expect(open.mock.calls).toEqual([[getHelpCenterUrl()]]);
  open.mockRestore();
});
