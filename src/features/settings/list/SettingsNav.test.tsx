import { screen } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { vela } from '../../../../test/orgs';
import { renderInApp } from '../../../../test/renderInApp';
import { SettingsNav } from './SettingsNav';

test.each([
  { slug: vela.slug, when: 'as usual' },
  { slug: 'vela-before', when: 'with a record from before its new name' },
  { slug: 'vela-weekly', when: 'with a new name that the session doesn’t know' },
])('the rows of a magazine lead to its settings $when', ({ slug }) => {
  renderInApp(
    <SettingsNav
      hasMobileWidth
      hasMultipleProfiles
      profileId={vela.id}
      profileType="publisher"
      slug={slug}
    />,
    {
      session: { ...createSession(), detail: { managedReps: [{ managedProfile: vela }] as never } },
      router: {},
    },
  );
  expect(screen.getByRole('link', { name: 'Team' })).toBeTruthy();
});
