import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';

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

test('an issue whose answer got lost is not made twice', async () => {
  const draft = { slug: 'tides', title: 'Tides', owner: vela, status: 'draft', submissionCategoryId: 5 };
  const RENAME = 'POST /v2/publications/vela/tides';
  const apiClient = new PretendApi()
    .on(CREATE, new ApiError(undefined, undefined, { url: '' }))
    .on('GET /v2/publications/vela/tides', new ApiError(undefined, undefined, { url: '' }))
    .on('GET /v2/publications/vela/tides-2', new ApiError(undefined, { status: 'notFound' }, { url: '' }))
    .on(RENAME, { publication: [{ ...draft, slug: 'high-tides' }] });
  const replace = vi.fn();
  renderInApp(<AddPubContent category={createCall({ id: 5, title: 'Tides', owner: vela })} />, {
    apiClient,
    router: { replace },
  });
  await press('Continue to Preview');
  const field = await screen.findByPlaceholderText('Enter a title');
  await waitFor(() => expect(apiClient.received(CREATE)).toHaveLength(1));
  apiClient.on('GET /v2/publications/vela/tides', { publication: [draft] });
  await act(async () => void fireEvent.change(field, { target: { value: 'High Tides' } }));
  await press('Instagram');
  await press('Continue to Preview');

  const params = { orgSlug: 'vela', pubSlug: 'high-tides' };
  await waitFor(() => expect(replace).toHaveBeenCalledWith({ routeName: 'publication-detail', params }));
  expect(apiClient.received(CREATE)).toHaveLength(1);
  expect(apiClient.received(RENAME)).toMatchObject([{ title: 'High Tides', publicationType: 'instagram' }]);
});
