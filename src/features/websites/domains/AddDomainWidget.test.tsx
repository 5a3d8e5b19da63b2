import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { AddDomainWidget } from './AddDomainWidget';

const GET = 'GET /v2/websites/by-slug/ana';
const SET = 'POST /v2/websites/by-slug/ana/set-domain-name';
const WRITE = 'POST /email/send-support-email';

interface Owner {
  readonly domainName?: string | null;
  readonly domainNameStatus?: string;
  readonly isViewerAdmin?: boolean;
}

const viewer = createSession();

function show(
  { domainName = null, domainNameStatus = 'none', isViewerAdmin = false }: Owner = {},
  session = viewer,
) {
  const websiteSettings = [{ domainName, domainNameStatus }];
  const api = new PretendApi().on(GET, { websiteSettings }).on(SET, {}).on(WRITE, {});
  const refresh = vi.fn();
  renderInApp(
    <AddDomainWidget
      domainName={domainName}
      domainNameStatus={domainNameStatus}
      isViewerAdmin={isViewerAdmin}
      onClose={() => {}}
      refresh={refresh}
      session={session}
    />,
    { apiClient: api, session: { ...viewer, account: { ...viewer.account, email: 'ana@vela.example' } } },
  );
  return { api, refresh };
}

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const type = async (value: string) =>
  fireEvent.change(await screen.findByRole('textbox', { name: 'Domain' }), { target: { value } });

test('a member gets a free domain', async () => {
  const { api, refresh } = show();
  const found = [
    { domain: 'ana-prado.com', status: 'available' },
    { domain: 'anaprado.com', status: 'taken' },
    { domain: 'anaprado.photo', status: 'available' },
  ];
  api.on('POST /v2/custom-domains/search', { domainSearchResult: found });
  await press('Get a New Domain');
  fireEvent.click(await screen.findByText('anaprado.com')); // somebody else has it
  const names = screen.getAllByText(/\.(com|photo)$/).map(({ textContent }) => textContent);
  expect(names).toEqual(['anaprado.com', 'anaprado.photo', 'ana-prado.com']);

  fireEvent.click(screen.getByText('anaprado.photo'));
  await press('Yes, connect it');
  expect(await screen.findByText('We’re activating your domain')).toBeTruthy();
  expect(api.received(SET)).toEqual([{ domainName: 'anaprado.photo' }]);
  expect(api.received(WRITE)).toMatchObject([{ subject: 'Domain registration request: anaprado.photo' }]);
  expect(refresh).toHaveBeenCalledOnce();
});

const pending = { domainName: 'ana.example', domainNameStatus: 'pending' };
const active = { domainName: 'ana.example', domainNameStatus: 'active' };

test.each([
  {
    who: 'a member with an active domain',
    owner: active,
    typed: 'www.new.example',
    isWritten: false,
    isMailed: true,
  },
  {
    who: 'a member who waits for one',
    owner: pending,
    typed: 'new.example',
    isWritten: true,
    isMailed: true,
  },
  { who: 'a member who wants none any more', owner: active, typed: '', isWritten: true, isMailed: false },
  {
    who: 'our staff',
    owner: { ...active, isViewerAdmin: true },
    typed: 'new.example',
    isWritten: true,
    isMailed: false,
  },
])('$who changes it', async ({ owner, typed, isWritten, isMailed }) => {
  const { api } = show(owner);
  const isStaff = 'isViewerAdmin' in owner;
  await press(isStaff ? 'Edit Domain' : 'Request Domain Change');
  await type(typed);
  await press(isStaff ? 'Save' : 'Send Request');
  await waitFor(() => expect(screen.queryByRole('textbox', { name: 'Domain' })).toBeNull());

  expect(api.received(SET)).toEqual(isWritten ? [{ domainName: typed || null }] : []);
  const mail = { subject: 'Domain change request: new.example' };
  expect(api.received(WRITE)).toMatchObject(isMailed ? [mail] : []);
});

test('a domain that was activated since the page was loaded goes on serving the website', async () => {
  const { api } = show(pending);
  api.on(GET, { websiteSettings: [active] });
  await press('Request Domain Change');
  await type('new.example');
  await press('Send Request');
  await waitFor(() => expect(api.received(WRITE)).toHaveLength(1));
  await waitFor(() => expect(screen.queryByRole('textbox', { name: 'Domain' })).toBeNull());
  expect(api.received(SET)).toEqual([]);
});

test('a request that fails keeps what was typed', async () => {
  const { api } = show();
  api.on(WRITE, new Error('offline'));
  await press('Use My Own Domain');
  await press('Send Request');
  expect(api.received(SET)).toEqual([]); // nothing typed, nothing sent
  await type('ana.example');
  await press('Send Request');
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(screen.getByDisplayValue('ana.example')).toBeTruthy();
  expect(api.received(SET)).toEqual([]); // nobody would activate it
});

test('who looks for another domain while a request is on its way is not thrown out by its answer', async () => {
  const { api, refresh } = show();
  const { answer, resolve } = createDelayedAnswer();
  api.on(WRITE, answer);
  await press('Use My Own Domain');
  await type('ana.example');
  await press('Send Request');
  await press('Cancel');
  await press('Get a New Domain');
  resolve({});
  await waitFor(() => expect(refresh).toHaveBeenCalled());
  await act(() => new Promise((onTimeout) => setTimeout(onTimeout)));
  expect(screen.getByRole('heading', { name: 'Find your domain' })).toBeTruthy();
});

test('a domain may be pasted as the address that a browser shows', async () => {
  const { api } = show();
  await press('Use My Own Domain');
  await type('https://www.ana.example/about');
  await press('Send Request');
  await waitFor(() => expect(api.received(SET)).toEqual([{ domainName: 'ana.example' }]));
});

test('our staff can answer who asks for a business without an address of its own', async () => {
  const { api } = show({}, { ...viewer, account: { ...viewer.account, email: null } });
  await press('Use My Own Domain');
  await type('moss.example');
  await press('Send Request');
  await waitFor(() => expect(api.received(WRITE)).toMatchObject([{ fromEmail: 'ana@vela.example' }]));
});
