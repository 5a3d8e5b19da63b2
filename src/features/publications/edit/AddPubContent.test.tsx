import { waitFor } from '@testing-library/react';

import { createCall, vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { AddPubContent } from './AddPubContent';

const CREATE = 'POST /v2/publications/vela';

test.each([
  { who: 'the preview takes the place of the form, which would make another draft', isFocused: true },
  { who: 'who left meanwhile stays where they are', isFocused: false },
])('$who', async ({ isFocused }) => {
  const apiClient = new PretendApi().on(CREATE, { publication: [{ slug: 'tides', owner: vela }] });
  const replace = vi.fn();
  renderInApp(<AddPubContent category={createCall({ title: 'Tides', owner: vela })} />, {
    apiClient,
    router: { replace, isFocused: () => isFocused },
  });
  await press('Continue to Preview');
  await waitFor(() => expect(apiClient.received(CREATE)).toHaveLength(1));
  const preview = { routeName: 'publication-detail', params: { orgSlug: 'vela', pubSlug: 'tides' } };
  await waitFor(() => expect(replace.mock.calls).toEqual(isFocused ? [[preview]] : []));
});
