import { fireEvent, screen } from '@testing-library/react';

import * as links from '@/platform/links';

import { vela } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { OrgAbout } from './OrgAbout';

const contact = {
  instagram: '@vela',
  email: 'a@vela.example?bcc=x',
  phone: '12 34',
  website: 'vela.example',
};

test.each([
  { name: 'a visitor at a public organisation', session: {}, profile: vela, isOpen: true },
  {
    name: 'a visitor at one for members',
    session: {},
    profile: { ...vela, privacyLevel: 'members_only' },
    isOpen: false,
  },
] as const)('$name can reach it: $isOpen', async ({ session, profile, isOpen }) => {
  const openAddress = vi.spyOn(links, 'openAddress').mockResolvedValue();
  renderInApp(<OrgAbout detail={{ contact }} followed={null} isOwner={false} profile={profile} />, {
    session,
  });

  if (isOpen) {
    fireEvent.click(await screen.findByText(contact.email));
    expect(openAddress).toHaveBeenCalledWith('mailto:a@vela.example%3Fbcc=x');
    fireEvent.click(screen.getByRole('link', { name: 'Instagram' }));
    expect(openAddress).toHaveBeenLastCalledWith('https://www.instagram.com/vela/');
    return;
  }
  const locked = await screen.findByText('View phone and email');
  expect(screen.queryAllByRole('link')).toEqual([]);
  expect(document.body.textContent).not.toContain('vela.example');
  fireEvent.click(locked);
  expect(screen.getByRole('dialog', { name: 'Members only' })).toBeTruthy();
});

test.each([
  { length: 400, securityLevel: 30, isFolded: false },
  { length: 401, securityLevel: 30, isFolded: true },
  { length: 401, securityLevel: 0, isFolded: false },
])(
  'a bio of $length letters at level $securityLevel is folded: $isFolded',
  async ({ length, securityLevel, isFolded }) => {
    const profile = { ...vela, securityLevel };
    renderInApp(
      <OrgAbout detail={{ bio: 'b'.repeat(length) }} followed={null} isOwner={false} profile={profile} />,
    );
    expect(await screen.findByText(/^b+$/)).toBeTruthy();
    expect(screen.queryByRole('button', { name: 'More' }) !== null).toBe(isFolded);
  },
);
