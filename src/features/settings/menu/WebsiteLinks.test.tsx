import { screen } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { WebsiteLinks } from './WebsiteLinks';

test.each([
  { who: 'still chooses a username', slug: 'anashoots', oldSlug: null, reads: 'ana-prado' },
  { who: 'has chosen one', slug: 'anashoots', oldSlug: 'ana', reads: 'anashoots' },
  { who: 'can’t choose one', slug: 'ana-magazine', oldSlug: null, reads: 'ana-magazine' },
])('who $who reads the address that their website will have', ({ slug, oldSlug, reads }) => {
  const session = createSession({ fullName: 'Ana Prado', slug });
  const own = { ...session, account: { ...session.account, oldSlug } };
  renderInApp(<WebsiteLinks session={own} />, { session: own });
  expect(screen.getByText(/sites\.pelgra\.com/).textContent).toBe(`${reads}.sites.pelgra.com`);
});
