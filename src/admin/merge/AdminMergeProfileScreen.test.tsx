import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { Profile, ProfileEmail } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { AdminMergeProfileScreen } from './AdminMergeProfileScreen';

const MERGE = 'POST /v2/admin/profiles/anna/merge/ana';
const NEW_EMAIL = 'POST /v2/profiles/ana/default-email';
const REPORT = 'GET /v2/profiles/ana/get-dupe-report/anna';
const good = { confidenceScore: 0.6, reasonsCantBeMerged: [], mustBeDestinationToMerge: false };

const createEmail = (id: number, email: string): ProfileEmail => ({
  id,
  email,
  isDefault: true,
  suppressionReason: null,
});
const emails = { ana: createEmail(1, 'ana@example.com'), anna: createEmail(2, 'anna@example.com') };
const kept: Profile = { ...ana, profileType: 'organization' }; // asks for no submissions
const old: Profile = { ...kept, id: 8, slug: 'anna', fullName: 'Anna Prado' };

function createApi() {
  const apiClient = new PretendApi().on(REPORT, { profileDupeReport: [good] });
  for (const profile of [kept, old]) {
    const info = { session: { profile, detail: {} }, emails: [emails[profile.slug as 'ana']], addedBy: null };
    apiClient
      .on(`GET /v2/profiles/${profile.slug}`, { profile: [profile] })
      .on(`GET /v2/admin/profiles/${profile.slug}/admin-mode-info`, { adminModeProfileInfo: [info] })
      .on(`GET /v2/admin/profile-admin-notes/profile/${profile.slug}`, { profileAdminNote: [] });
  }
  return apiClient.on(MERGE, { profile: [{ ...kept, admin: { emails: [emails.ana] } }] });
}

async function open(
  apiClient: PretendApi,
  params: object = { sourceSlug: 'anna', destSlug: 'ana' },
  level = 50,
) {
  const router = { navigate: vi.fn(), replaceParams: vi.fn() };
  const route = { name: 'merge-profiles', params };
  renderInApp(<AdminMergeProfileScreen />, {
    apiClient,
    session: createSession({ id: 90, securityLevel: level }),
    route,
    router,
  });
  await act(async () => {});
  return router;
}
const press = (text: string) => act(async () => void fireEvent.click(screen.getAllByText(text).at(-1)!));
const isOff = (text: string) => screen.getAllByText(text).at(-1)!.closest('[aria-disabled="true"]') !== null;

test('a merge takes a second press, mails what stands in the box, and leads to the kept profile', async () => {
  const apiClient = createApi();
  const { navigate } = await open(apiClient);
  await press('Merge…');
  expect(apiClient.received(MERGE)).toEqual([]);

  const { answer, resolve } = createDelayedAnswer();
  apiClient.on(MERGE, answer);
  await press('Merge');
  await press('Merge');
  expect(apiClient.received(MERGE)).toEqual([
    { emailText: expect.stringMatching(/^Hi Ana Prado,\n\n.*\/ana\n/s) },
  ]);
  expect([isOff('Merge'), isOff('Cancel'), navigate.mock.calls.length]).toEqual([true, true, 0]);
  await act(async () => resolve({ profile: [kept] }));
  expect(navigate).toHaveBeenCalledWith({ routeName: 'profile', params: { slug: 'ana' } });
  expect(isOff('Merge…')).toBe(true);
});

test('without the mail nothing goes along; a failure stays in the sheet and leads nowhere', async () => {
  const apiClient = createApi().on(MERGE, new Error('refused'));
  const { navigate } = await open(apiClient);
  await press('Merge…');
  await press('Send confirmation email to member');
  await press('Merge');
  expect(apiClient.received(MERGE)).toEqual([{ emailText: null }]);
  expect([isOff('Merge'), navigate.mock.calls.length]).toEqual([false, 0]);
});

test('where only the new default email fails, the merge is not sent again', async () => {
  const apiClient = createApi().on(NEW_EMAIL, new Error('down'));
  const { navigate } = await open(apiClient);
  await press('anna@example.com');
  await press('Merge…');
  await press('Merge');
  expect(screen.getByText(/The profiles are merged, but/)).toBeTruthy();
  expect(navigate).not.toHaveBeenCalled();

  apiClient.on(NEW_EMAIL, {});
  await press('Retry');
  expect(apiClient.received(MERGE)).toHaveLength(1);
  expect(apiClient.received(NEW_EMAIL)).toEqual([
    { email: 'anna@example.com' },
    { email: 'anna@example.com' },
  ]);
  expect(navigate).toHaveBeenCalledOnce();
});

test('only admins find the form, which wants both profiles', async () => {
  const apiClient = createApi();
  const { navigate } = await open(apiClient, { destSlug: 'ana' });
  await press('Preview Merge');
  expect(await screen.findByText('Please choose both profiles first.')).toBeTruthy();
  expect(navigate).not.toHaveBeenCalled();
});

test('an address that the member has changed meanwhile stays their default', async () => {
  const apiClient = createApi();
  await open(apiClient);
  const newest = createEmail(3, 'ana.prado@example.com');
  apiClient.on(MERGE, { profile: [{ ...kept, admin: { emails: [newest] } }] }).on(NEW_EMAIL, {});
  await press('Merge…');
  await press('Merge');
  expect([apiClient.received(MERGE).length, apiClient.received(NEW_EMAIL).length]).toEqual([1, 0]);
});

test('a profile that a colleague has merged into a third one is not merged as that one', async () => {
  const apiClient = createApi();
  const { navigate } = await open(apiClient);
  apiClient.on('GET /v2/profiles/anna', {
    profile: [{ ...kept, id: 9, slug: 'anna-b', fullName: 'Anna B' }],
  });
  await press('Merge…');
  await press('Merge');
  expect(screen.getByText(/A colleague has decided/)).toBeTruthy();
  expect([apiClient.received(MERGE).length, navigate.mock.calls.length]).toEqual([0, 0]);
});

test('a merge whose answer got lost is done', async () => {
  const apiClient = createApi();
  const { navigate } = await open(apiClient);
  apiClient
    .on('GET /v2/admin/profiles/ana', { profile: [{ ...kept, admin: { emails: [emails.ana] } }] })
    .on(MERGE, async () => {
      apiClient.on('GET /v2/profiles/anna', { profile: [kept] });
      await new Promise((resolve) => setTimeout(resolve));
      throw new ApiError(undefined, undefined, { url: '' });
    });
  await press('Merge…');
  await press('Merge');
  const route = { routeName: 'profile', params: { slug: 'ana' } };
  await waitFor(() => expect(navigate).toHaveBeenCalledWith(route));
  expect(apiClient.received(MERGE)).toHaveLength(1);
});
