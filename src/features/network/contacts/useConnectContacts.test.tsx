import { fireEvent, screen, waitFor } from '@testing-library/react';

import * as phoneBook from '@/platform/contacts';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createNetworkError } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { ConnectContacts } from './ConnectContacts';
import { useConnectContacts } from './useConnectContacts';

const GET = 'GET /v2/ana/contact-lists';
const SYNC = 'POST /v2/contact-lists/sync';
const RESYNC = 'POST /v2/contact-lists/3/re-sync';
const HOUR = 3_600_000;
const ben = { id: '1', name: 'Ben Ito', emails: ['ben@example.com'], phoneNumbers: [] };
const list = { id: 3, contactListSource: 'android', contacts: [{ ...ben, id: 9 }] };

function Finder({ onConnectComplete }: { readonly onConnectComplete?: () => void }) {
  const state = useConnectContacts({ viewerSession: createSession(), onConnectComplete });
  return (
    <ConnectContacts state={state}>
      {({ contacts, connectButtons }) => contacts?.map(({ name }) => name).join() ?? connectButtons}
    </ConnectContacts>
  );
}

interface PhoneBook {
  readonly hours?: number;
  readonly permission: 'granted' | 'denied';
  readonly onConnectComplete?: () => void;
}

function setUp({ hours, permission, onConnectComplete }: PhoneBook) {
  vi.spyOn(phoneBook, 'askPermission').mockResolvedValue(permission);
  vi.spyOn(phoneBook, 'getPermission').mockResolvedValue(permission);
  vi.spyOn(phoneBook, 'readAll').mockResolvedValue([ben]);
  const synced = { ...list, dateLastSynced: Date.now() - (hours ?? 0) * HOUR };
  const apiClient = new PretendApi()
    .on(GET, { contactList: hours === undefined ? [] : [synced] })
    .on(SYNC, { contactList: [synced] })
    .on(RESYNC, { contactList: [{ ...synced, dateLastSynced: Date.now() }] })
    .on('POST /v2/ana/phone-numbers/guess-from-contacts', { profilePhoneNumber: [] });
  renderInApp(<Finder onConnectComplete={onConnectComplete} />, { apiClient });
  return apiClient;
}

test('a member hands over their contacts', async () => {
  const apiClient = setUp({ permission: 'granted' });
  fireEvent.click(await screen.findByText('Connect Contacts'));
  await screen.findByText('Ben Ito');
  expect(apiClient.received(SYNC)).toMatchObject([
    { contactListSource: 'android', contacts: [{ name: 'Ben Ito' }] },
  ]);
});

test('a member who keeps their contacts to themselves hears what they are for, and can think again', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const apiClient = setUp({ permission: 'denied' });
  fireEvent.click(await screen.findByText('Connect Contacts'));
  fireEvent.click(await screen.findByText('OK'));
  await screen.findByText('Retry');
  expect(apiClient.received(SYNC)).toEqual([]);
});

test('contacts that did not get through can be handed over again', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const onConnectComplete = vi.fn();
  const apiClient = setUp({ permission: 'granted', onConnectComplete });
  const answer = { ...list, dateLastSynced: Date.now() };
  apiClient.on(SYNC, createNetworkError());
  fireEvent.click(await screen.findByText('Connect Contacts'));
  const retry = await screen.findByText('Retry');
  expect(onConnectComplete).not.toHaveBeenCalled();
  apiClient.on(SYNC, { contactList: [answer] });
  fireEvent.click(retry);
  await screen.findByText('Ben Ito');
  expect(onConnectComplete).toHaveBeenCalledOnce();
});

test.each([
  { hours: 23, sends: 0 },
  { hours: 25, sends: 1 },
])('a contact book of $hours hours ago is handed over $sends times more', async ({ hours, sends }) => {
  const apiClient = setUp({ hours, permission: 'granted' });
  await screen.findByText('Ben Ito');
  await waitFor(() => expect(apiClient.received(RESYNC)).toHaveLength(sends));
});
