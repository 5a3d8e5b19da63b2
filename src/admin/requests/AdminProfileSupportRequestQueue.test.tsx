import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';
import type { RouteParams } from '@/navigation/routeNames';

import { ana, createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { AdminProfileSupportRequestQueue } from './AdminProfileSupportRequestQueue';

const QUEUE = 'GET /v2/admin/support-requests';
const ADD = 'POST /v2/profiles/bo/support-requests/add';
const NOTE = 'POST /v2/admin/support-requests/6/note';
const bo = { ...ana, id: 8, slug: 'bo', fullName: 'Bo Ray' };
const added = { id: 6, profile: bo, requestStatus: 'review_required' };

/** The queue on a screen that keeps the filters. */
function openQueue(apiClient = new PretendApi(), initial: RouteParams = {}, requests: object[] = []) {
  let change: (params: RouteParams) => void = () => {};
  function Screen() {
    const [params, setParams] = useState<RouteParams>({ subpath: '/support-requests', ...initial });
    change = setParams;
    return (
      <NavigationRouteContext value={{ key: 'admin', name: 'admin', params }}>
        <AdminProfileSupportRequestQueue />
      </NavigationRouteContext>
    );
  }
  apiClient
    .on(QUEUE, { adminProfileSupportRequest: requests })
    .on('GET /v2/admin/support-requests/count', { searchCount: [{ count: 0 }] })
    .on('GET /v2/profile-search/by-name', { profile: [bo] });
  renderInApp(<Screen />, {
    apiClient,
    session: createSession({ securityLevel: 50 }),
    router: { navigate: ({ params }) => change(params ?? {}) },
  });
  return apiClient;
}

async function press(words: string | RegExp) {
  const found = await screen.findAllByText(words);
  await act(async () => void fireEvent.click(found.at(-1)!));
}

async function write(field: Element, value: string) {
  await act(async () => {
    fireEvent.focus(field);
    fireEvent.change(field, { target: { value } });
  });
}

async function fillIn(note: string) {
  await press('Add New');
  const inputs = [...(await screen.findByRole('dialog')).querySelectorAll('input')];
  await write(
    inputs.find(({ placeholder }) => !/source|note/.test(placeholder))!,
    'Bo R',
  );
  await press(/Bo Ray/);
  await write(screen.getByPlaceholderText('Add a note (optional)'), note);
}

test('what was added without its note stands in the queue, and only the note is sent again', async () => {
  const apiClient = new PretendApi().on(ADD, { profileSupportRequest: [added] }).on(NOTE, new Error('down'));
  openQueue(apiClient);
  await fillIn('Urgent');
  await press('Add');
  await screen.findByRole('alert');
  await press('Add');
  expect([apiClient.received(ADD).length, apiClient.received(NOTE).length]).toEqual([1, 2]);

  const before = apiClient.asked(QUEUE).length;
  await press('Cancel');
  await waitFor(() => expect(apiClient.asked(QUEUE).length).toBeGreaterThan(before));
});

test('a lost answer adds no second request', async () => {
  setUnsentOwner(ana.id);
  onTestFinished(() => dropAllUnsentOf(ana.id));
  const apiClient = new PretendApi().on(ADD, new ApiError(undefined, undefined, { url: '' }));
  openQueue(apiClient);
  await fillIn('');
  await press('Add');
  await screen.findByRole('alert');

  const request = { ...added, requestType: 'delete', requestSource: 'addedByAdmin' };
  apiClient.on(QUEUE, { adminProfileSupportRequest: [{ ...request, requester: ana, dateCreated: 1 }] });
  await press('Add');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(apiClient.received(ADD)).toHaveLength(1);
});

test('a source can be searched for twice, from any page; "Reset" takes back what was typed, too', async () => {
  const apiClient = openQueue(new PretendApi(), { requestSource: 'addedByAdmin', page: '2' });
  const [profile] = await screen.findAllByPlaceholderText('Search name / email');
  await write(profile!, 'Ana');
  await press('Search');
  expect(apiClient.asked(QUEUE).at(-1)).toMatchObject({
    requestSource: 'addedByAdmin',
    profileQuery: 'Ana',
    offset: '0',
  });

  await press('Reset');
  const [requester] = (await screen.findAllByPlaceholderText('Search name / email')).slice(1);
  await write(requester!, 'Bo');
  await press('Reset');
  expect(screen.queryByDisplayValue('Bo')).toBeNull();
});

test('one request is archived after the other, though the first is still on its way', async () => {
  const archive = (id: number) => `POST /v2/admin/support-requests/${id}/archive`;
  const apiClient = new PretendApi().on(archive(6), createDelayedAnswer().answer).on(archive(7), {});
  const request = { ...added, requestType: 'delete', requestSource: 'addedByAdmin', dateCreated: 1 };
  openQueue(apiClient, {}, [request, { ...request, id: 7 }]);
  for (const row of [0, 1]) {
    const buttons = await screen.findAllByRole('button', { name: 'Archive' });
    fireEvent.click(buttons[row]!);
    await press('Confirm');
    await waitFor(() => expect(screen.queryByText('Confirm')).toBeNull());
  }
  expect([6, 7].map((id) => apiClient.received(archive(id)).length)).toEqual([1, 1]);
});
