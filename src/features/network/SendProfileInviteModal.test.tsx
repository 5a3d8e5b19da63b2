import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';

import { createRecipient } from '../../../test/invites';
import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { SendProfileInviteModal } from './SendProfileInviteModal';

const CREATE = 'POST /v2/profiles/ben/create-invite';
const SEND = 'POST /v2/profiles/ben/send-email-invite';
const { profile: ben } = createRecipient();
const vela = { ...ana, id: 20, slug: 'vela', fullName: 'Vela', profileType: 'organization' as const };
const rep = { ...createSession(), detail: { managedReps: [{ managedProfile: vela }] } as never };

function setUp(
  props: { readonly invite?: string; readonly session?: ReturnType<typeof createSession> } = {},
) {
  const { invite, session } = props;
  const apiClient = new PretendApi().on(CREATE, {}).on(SEND, {}).on('POST /v2/content-share', {});
  const onClose = vi.fn();
  renderInApp(<SendProfileInviteModal invite={invite} onClose={onClose} profile={ben} />, {
    apiClient,
    session,
  });
  return { apiClient, onClose };
}

beforeEach(() => {
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response()); // the link's picture
});

test('an invite goes out for the magazine, until the member chooses to ask themselves', async () => {
  const { apiClient } = setUp({ session: rep });
  fireEvent.click(await screen.findByLabelText('Vela'));
  fireEvent.click(await screen.findByLabelText('Ana Prado'));
  await waitFor(() => expect(apiClient.received(CREATE)).toHaveLength(2));

  const [first, second] = apiClient.received(CREATE) as { token: string; forProfileSlug: string }[];
  expect([first!.forProfileSlug, second!.forProfileSlug]).toEqual(['vela', 'ana']);
  expect(second!.token).toBe(first!.token);
});

test('an invite that was made before goes out again by e-mail, to a whole address only', async () => {
  const { apiClient, onClose } = setUp({ invite: 'known' });
  const field = await screen.findByPlaceholderText('name@example.com');
  for (const email of ['ben@', 'ben@example.com']) {
    fireEvent.change(field, { target: { value: email } });
    fireEvent.click(screen.getByText('Send'));
  }
  expect(onClose).toHaveBeenCalledExactlyOnceWith('known');
  const shared = 'POST /v2/content-share';
  await waitFor(() => expect(apiClient.received(shared)).toMatchObject([{ slug: 'known' }]));
  expect(apiClient.received(SEND)).toMatchObject([{ email: 'ben@example.com', token: 'known' }]);
  expect(apiClient.received(CREATE)).toEqual([]);
});

test.each([
  { failure: 'a refusal', status: 'error', says: 'Your invite to ben@example.com did not go out.' },
  { failure: 'a lost answer', status: undefined, says: /^Your invite to ben@example.com may have gone out/ },
])('$failure is told as what it is', async ({ status, says }) => {
  const { apiClient } = setUp({ invite: 'known' });
  apiClient.on(SEND, new ApiError(undefined, status ? { status } : undefined, { url: '' }));
  const field = await screen.findByPlaceholderText('name@example.com');
  fireEvent.change(field, { target: { value: 'ben@example.com' } });
  fireEvent.click(screen.getByText('Send'));
  expect(await screen.findByText(says)).toBeTruthy();
});
