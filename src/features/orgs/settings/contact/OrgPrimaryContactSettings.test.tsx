import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { LoggedInSession } from '@/core/session/session';
import type { ProfileAccount } from '@/domain/profile/profile';

import { createSession } from '../../../../../test/members';
import { vela } from '../../../../../test/orgs';
import { PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { OrgPrimaryContactSettings } from './OrgPrimaryContactSettings';

const SAVE = 'POST /v2/profiles/vela/rep-org-settings';
const ACCOUNT = 'GET /v2/profiles/vela/account';
const MAIL = 'POST /email/send-support-email';
const UPDATE = 'POST /v2/account-owner/8/update';
const owner = { id: 1, ownerProfileId: 8, fullLegalName: 'Ida Moe', email: 'ida@vela.example', phone: null };

function render(account: Partial<ProfileAccount>, viewer = createSession()) {
  const session: LoggedInSession = { profile: vela, detail: {}, account: { email: null, ...account } };
  const apiClient = new PretendApi()
    .on(ACCOUNT, { session: [session] })
    .on(SAVE, {})
    .on(MAIL, {})
    .on(UPDATE, {})
    .on('GET /v2/account-owner/8/owned-profiles', { profile: [vela] });
  const onRefresh = vi.fn();
  renderInApp(<OrgPrimaryContactSettings onRefresh={onRefresh} session={session} />, {
    apiClient,
    session: viewer,
    route: { name: 'settings-detail', params: { slug: 'vela', section: 'primary-contact' } },
  });
  const changeElsewhere = (changes: Partial<ProfileAccount>) =>
    apiClient.on(ACCOUNT, { session: [{ ...session, account: { ...session.account, ...changes } }] });
  return { apiClient, onRefresh, changeElsewhere };
}

async function save(placeholder: string, text: string) {
  fireEvent.change(screen.getByPlaceholderText(placeholder), { target: { value: text } });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
}

test('what is saved takes nothing else along, though the account has not come anew', async () => {
  const { apiClient, changeElsewhere } = render({ orgSettings: { paypalEmail: 'pay@vela.example' } });
  fireEvent.click(screen.getAllByText('Email')[1]!);
  await save('Email address for invoices', 'bills@vela.example');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  const kept = { paypalEmail: 'pay@vela.example', contactEmail: '', billingEmail: 'bills@vela.example' };
  changeElsewhere({ orgSettings: { ...kept, paypalEmail: 'new@vela.example' } });
  fireEvent.click(screen.getAllByText('Full name')[0]!);
  await save('Full name of the main contact person', ' Ida ');

  expect(apiClient.received(SAVE)).toEqual([
    { ...kept, contactName: '' },
    { ...kept, paypalEmail: 'new@vela.example', contactName: 'Ida' },
  ]);
});

test('a rep asks our support to correct the owner', async () => {
  const { apiClient, onRefresh } = render({ accountOwners: [owner] });
  fireEvent.click(screen.getByRole('button', { name: 'Request a Change' }));
  await save('Full legal name of the owner', '');
  expect(apiClient.received(MAIL)).toEqual([]);

  await save('Full legal name of the owner', 'Ida Moen');
  expect(await screen.findByText('Request sent')).toBeTruthy();
  expect(apiClient.received(MAIL)).toMatchObject([
    {
      subject: 'Update Request - Owner Information for Profile Vela - 70',
      fromName: 'Ana Prado - 7',
      body: expect.stringMatching(/Owner Full Name: Ida Moen .*Owner Phone: \n\n--/s) as string,
    },
  ]);
  expect(apiClient.received(UPDATE)).toEqual([]);
  await waitFor(() => expect(onRefresh).toHaveBeenCalled());
});

test('staff correct the owner themselves, and see what else belongs to them', async () => {
  const viewer = createSession({ securityLevel: 35 });
  const { apiClient, changeElsewhere } = render({ accountOwners: [owner] }, viewer);
  changeElsewhere({ accountOwners: [{ ...owner, email: 'new@vela.example' }] });
  expect(await screen.findByText('Vela - basic')).toBeTruthy();
  fireEvent.click(screen.getAllByText('Edit').at(-1)!);
  await save('Phone number of the owner', '555');
  expect(apiClient.received(UPDATE)).toEqual([
    { fullLegalName: 'Ida Moe', email: 'new@vela.example', phone: '555', ownerProfileId: 8 },
  ]);
});
