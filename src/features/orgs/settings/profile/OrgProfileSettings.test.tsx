import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';

import { createSession } from '../../../../../test/members';
import { vela } from '../../../../../test/orgs';
import { PretendApi } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { OrgProfileSettings } from './OrgProfileSettings';

const BASIC = 'POST /v2/profiles/vela/basic-info';
const MAIL = 'POST /email/send-support-email';

function render({
  viewer = createSession(),
  org = {},
}: {
  viewer?: LoggedInSession;
  org?: Partial<Profile>;
}) {
  const session: LoggedInSession = {
    profile: { ...vela, ...org },
    detail: {},
    account: { email: 'desk@vela.example' },
  };
  const apiClient = new PretendApi()
    .on('GET /v2/profiles/vela/account', { session: [{ ...session, detail: { bio: 'Since May.' } }] })
    .on('GET /v2/profiles/vela/goals', { profileGoal: [] })
    .on(BASIC, { profile: [vela] })
    .on(MAIL, {});
  renderInApp(<OrgProfileSettings onRefresh={vi.fn()} session={session} />, {
    apiClient,
    session: viewer,
    route: { name: 'settings-detail', params: { slug: 'vela', section: 'profile' } },
  });
  return apiClient;
}

const write = (label: string | RegExp, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name: label }), { target: { value } });
const save = async () => {
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
};

test('a rep asks for another name, and the old one stays', async () => {
  const apiClient = render({});
  fireEvent.click(screen.getByText('Name'));
  write('Name', 'Velora');
  write(/why you're requesting/, 'We merged');
  await save();
  expect(apiClient.received(BASIC)).toEqual([]);
  expect(screen.getByText('Vela')).toBeTruthy();
  expect(apiClient.received(MAIL)).toMatchObject([
    {
      subject: 'Publisher Name Change Requested: Vela (70)',
      fromName: 'Vela',
      fromEmail: 'desk@vela.example',
      body: expect.stringMatching(
        /^Publisher Vela has requested a name change\n\n {4}Publisher id: 70\n {4}Old name: Vela\n {4}New name: Velora\n\n {4}Reason for changing: \n {4}We merged\n/,
      ) as string,
    },
  ]);
});

test('a request that did not go out is still there to be sent', async () => {
  const apiClient = render({}).on(MAIL, new Error('refused'));
  fireEvent.click(screen.getByText('Name'));
  write('Name', 'Velora');
  write(/why you're requesting/, 'We merged');
  const reason = screen.getByRole<HTMLTextAreaElement>('textbox', { name: /why you're requesting/ });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
  expect(reason.value).toBe('We merged');
  apiClient.on(MAIL, {});
  await save();
  expect(apiClient.received(MAIL)).toHaveLength(2);
});

test('staff change it at once', async () => {
  const apiClient = render({ viewer: createSession({ securityLevel: 35 }) });
  fireEvent.click(screen.getByText('Name'));
  expect(screen.queryByText(/must be approved/)).toBeNull();
  write('Name', 'Velora');
  await save();
  expect(apiClient.received(BASIC)).toMatchObject([{ fullName: 'Velora', bio: 'Since May.', city: null }]);
  expect(screen.getByText('Velora')).toBeTruthy();
});

test('a type that nobody listed is there to be corrected; without a reason the request says so', async () => {
  const apiClient = render({ org: { defaultSpecialtyName: 'Zine' } });
  fireEvent.click(screen.getByText('Business Type'));
  const field = await screen.findByDisplayValue('Zine');
  fireEvent.change(field, { target: { value: 'Art Zine' } });
  await save();
  expect(apiClient.received(MAIL)).toMatchObject([
    {
      body: expect.stringMatching(
        /Old business type: Zine\n.*New business type: Art Zine\n.*No reason provided\./s,
      ) as string,
    },
  ]);
});

test.each([
  { isOwner: true, sees: true },
  { isOwner: false, sees: false },
])('a rep who owns the account ($isOwner) finds the way to delete it: $sees', async ({ isOwner, sees }) => {
  const rep = { id: 1, managedProfile: vela, title: '', isOwner };
  render({ viewer: { ...createSession(), detail: { managedReps: [rep] } } });
  await act(async () => {});
  expect(Boolean(screen.queryByText('Delete Profile'))).toBe(sees);
});
