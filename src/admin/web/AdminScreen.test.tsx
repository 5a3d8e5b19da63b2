import { screen } from '@testing-library/react';

import { decideOnAddress } from '@/ui/navigation/siteAddresses';

import { createSession } from '../../../test/members';
import { renderInApp } from '../../../test/renderInApp';
import { AdminScreen } from './AdminScreen';
import { getAdminPagePath } from './getAdminPagePath';

// An iPhone has no back button of its own, and the route takes no swipes.
test.each(['/support-requests', '/work-metadata-list', '/profiles'])(
  'there is a way back from the staff’s page %s',
  async (subpath) => {
    renderInApp(<AdminScreen />, {
      session: createSession({ securityLevel: 50 }),
      route: { name: 'admin', params: { subpath } },
      router: {},
    });
    expect(await screen.findByRole('button', { name: 'Back' })).toBeTruthy();
  },
);

test.each([{ subpath: '/profiles', q: "Sinéad O'Brien" }, { subpath: '/portfolio-review/søren' }])(
  'the page of %o loads however a browser writes its address',
  (params) => {
    const site = { baseUrl: 'https://web.test', initialPath: getAdminPagePath(params) };
    const { href } = new URL(site.initialPath, site.baseUrl);
    expect(decideOnAddress(href, site)).toEqual({ type: 'load' });
  },
);
