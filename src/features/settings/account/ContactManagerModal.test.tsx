import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import * as phoneBook from '@/platform/contacts';

import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ContactManagerModal } from './ContactManagerModal';

const LISTS = 'GET /v2/ana/contact-lists';
const DELETE = 'DELETE /v2/contact-lists/3';

const missing = new ApiError(new Response(), { status: 'notFound' }, { url: '' });

async function remove() {
  fireEvent.click(await screen.findByRole('button', { name: 'Delete' }));
  const question = (await screen.findByText('Are you sure?')).closest('[role=dialog]') as HTMLElement;
  fireEvent.click(within(question).getByRole('button', { name: 'Delete Contacts' }));
}

test('contacts that were taken back on another device are gone here too', async () => {
  const list = { id: 3, contactListSource: 'google_web', dateLastSynced: Date.now(), contacts: [] };
  const apiClient = new PretendApi().on(LISTS, { contactList: [list] }).on(DELETE, missing);
  renderInApp(<ContactManagerModal onClose={() => {}} session={createSession()} />, { apiClient });
  await screen.findByText('Google');
  apiClient.on(LISTS, { contactList: [] });
  await remove();
  await screen.findByText('No contacts connected');
});

test('a member hears that their contacts are still there, and takes them back at the second try', async () => {
  const contacts = [{ id: 9, name: 'Ben Ito', emails: ['ben@example.com'], phoneNumbers: [] }];
  const list = { id: 3, contactListSource: 'google_web', dateLastSynced: Date.now(), contacts };
  const apiClient = new PretendApi().on(LISTS, { contactList: [list] }).on(DELETE, new Error('out of order'));
  renderInApp(<ContactManagerModal onClose={() => {}} session={createSession()} />, { apiClient });

  await remove();
  fireEvent.click(await screen.findByRole('button', { name: 'Dismiss' }));

  apiClient.on(DELETE, {});
  await remove();
  await screen.findByText('No contacts connected');
  expect(apiClient.received(DELETE)).toHaveLength(2);
});

test('our team sees the contacts of a member, and never hands over their own', async () => {
  vi.spyOn(phoneBook, 'getPermission').mockResolvedValue('granted');
  const readAll = vi.spyOn(phoneBook, 'readAll').mockResolvedValue([]);
  const old = { id: 3, contactListSource: 'android', dateLastSynced: 0, contacts: [] };
  const apiClient = new PretendApi().on(LISTS, { contactList: [old] });
  const staff = createSession({ id: 8, slug: 'noor', securityLevel: 35 });
  const view = <ContactManagerModal onClose={() => {}} session={createSession()} />;
  const { unmount } = renderInApp(view, { apiClient, session: staff });
  await screen.findByText('Android');
  unmount();

  renderInApp(view, { apiClient: apiClient.on(LISTS, { contactList: [] }), session: staff });
  await screen.findByText('No contacts connected');
  expect(screen.queryByText('Connect Contacts')).toBeNull();
  expect(readAll).not.toHaveBeenCalled();
});

test.each<{ end: string; finish: (handover: ReturnType<typeof createDelayedAnswer>, list: object) => void }>([
  { end: 'went through', finish: ({ resolve }, list) => resolve({ contactList: [list] }) },
  { end: 'found no list any more', finish: ({ reject }) => reject(missing) },
])('contacts that are taken back while they are handed over stay gone, if that $end', async ({ finish }) => {
  vi.spyOn(phoneBook, 'getPermission').mockResolvedValue('granted');
  vi.spyOn(phoneBook, 'readAll').mockResolvedValue([]);
  const handOver = 'POST /v2/contact-lists/3/re-sync';
  const handover = createDelayedAnswer();
  const list = { id: 3, contactListSource: 'android', dateLastSynced: 0, contacts: [] };
  const apiClient = new PretendApi()
    .on(LISTS, { contactList: [list] })
    .on(handOver, handover.answer)
    .on('POST /v2/ana/phone-numbers/guess-from-contacts', { profilePhoneNumber: [] })
    .on(DELETE, {});
  renderInApp(<ContactManagerModal onClose={() => {}} session={createSession()} />, { apiClient });
  await waitFor(() => expect(apiClient.received(handOver)).toHaveLength(1));

  await remove();
  await screen.findByText('No contacts connected');
  await act(async () => finish(handover, list));
  expect(screen.getByText('No contacts connected')).toBeTruthy();
});
