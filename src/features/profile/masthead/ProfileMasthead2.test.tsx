import { fireEvent, screen } from '@testing-library/react';

import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ProfileMasthead2 } from './ProfileMasthead2';

const api = new PretendApi().on('GET /v2/profiles/ana/connection-request-count', { count: [{ count: 0 }] });

async function setUp(profile: Partial<Profile>, isOwner: boolean) {
  renderInApp(
    <ProfileMasthead2
      isOwner={isOwner}
      profile={{ ...ana, ...profile }}
      profileDetail={profile.detail}
      profileSummary={null}
    />,
    { apiClient: api },
  );
  await screen.findByText(/Ana Prado/);
}

test.each([
  { name: 'others see a level', profile: { profileLevel: 'founding' }, isOwner: false, badge: 'PRO' },
  { name: 'an owner adds a picture first', profile: { profileLevel: 'pro' }, isOwner: true, badge: null },
  { name: 'a basic level is none', profile: { headshotUuid: 'x' }, isOwner: false, badge: null },
  {
    name: 'an owner with a picture sees it too',
    profile: { profileLevel: 'elite', headshotUuid: 'x' },
    isOwner: true,
    badge: 'ELITE',
  },
] satisfies { name: string; profile: Partial<Profile>; isOwner: boolean; badge: string | null }[])(
  '$name',
  async ({ profile, isOwner, badge }) => {
    await setUp(profile, isOwner);
    expect(screen.queryByText(/^(Basic|PRO|ELITE)$/)?.textContent ?? null).toBe(badge);
    expect(screen.queryByRole('button', { name: /profile photo/ }) !== null).toBe(isOwner);
  },
);

test('only a founding member’s badge explains itself', async () => {
  await setUp({ profileLevel: 'pro', isFoundingMember: true }, false);
  fireEvent.click(screen.getByText('PRO'));
  await screen.findByText('Founding Member');
});

test('agencies and parents stand behind a member', async () => {
  const agencies = ['Vela Models', 'Moss Management'].map((fullName, id) => ({
    ...ana,
    id,
    slug: `a${id}`,
    fullName,
  }));
  await setUp({ agencies, detail: { managedByParentName: 'Eva Prado' } }, false);
  expect(document.body.textContent).toContain('Represented by Vela, Moss');
  expect(document.body.textContent).toContain('managed by Eva Prado');
});
