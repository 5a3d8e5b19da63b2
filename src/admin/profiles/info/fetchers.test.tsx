import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import type { Profile } from '@/domain/profile/profile';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { useAdminModeOrgProfileInfoDetailFetcher } from './useAdminModeOrgProfileInfoDetailFetcher';
import { useAdminModeProfileInfoDetailFetcher } from './useAdminModeProfileInfoDetailFetcher';

const AMOUNTS = 'GET /v2/profiles/ana/submission-payment-amounts';
const INFO = 'GET /v2/admin/profiles/ana/admin-mode-info';
const CLAIMED = 'GET /v2/admin/profiles/ana/claimed-profiles';
const DUPES = 'GET /v2/profiles/ana/search-duplicates';
const RECEIVED = 'GET /v2/profiles/ana/submission-status-counts';

const createApi = () =>
  new PretendApi()
    .on(AMOUNTS, { submissionPaymentAmounts: [{ totalAmountSpent: 705, totalAmountRefunded: 0 }] })
    .on('GET /v2/profiles/ana/submitter-submission-status-counts', { submissionStatusCounts: [] })
    .on('GET /v2/admin/profiles/ana/submissions-credited-count', {
      submissionsCreditedOnCount: [{ submissionsCreditedOnCount: 4 }],
    })
    .on(INFO, { adminModeProfileInfo: [{ addedBy: null }] })
    .on('GET /v2/admin/profile-admin-notes/profile/ana', { profileAdminNote: [] })
    .on(CLAIMED, { profile: [] })
    .on(DUPES, { profileDupe: [] });

async function show<Result>(useInfo: () => Result, apiClient: PretendApi, viewer: Partial<Profile>) {
  const wrapper = ({ children }: { readonly children: ReactNode }) => (
    <AppProviders apiClient={apiClient} session={createSession(viewer)}>
      {children}
    </AppProviders>
  );
  const { result } = renderHook(useInfo, { wrapper });
  await act(async () => {});
  return result;
}
const STAFF = { securityLevel: 35 };
const showPerson = (apiClient: PretendApi, viewer: Partial<Profile> = STAFF, fetchDupes = true) =>
  show(() => useAdminModeProfileInfoDetailFetcher(ana, { fetchDupes }), apiClient, viewer);

test('staff see a person with what others can’t tell left out', async () => {
  const api = createApi().on(CLAIMED, new Error('down')).on(DUPES, new Error('down'));
  const { adminInfo, error } = (await showPerson(api)).current;
  expect(adminInfo).toMatchObject({
    claimedProfiles: null,
    potentialDuplicates: null,
    submissionStats: { totalAmountSpent: 705, submissionsCreditedOnCount: 4 },
  });
  expect(error).toBeNull();
});

test('who never paid has spent nothing', async () => {
  const nothing = { totalAmountSpent: null, totalAmountRefunded: null };
  const { adminInfo } = (await showPerson(createApi().on(AMOUNTS, { submissionPaymentAmounts: [nothing] })))
    .current;
  expect(adminInfo?.submissionStats).toMatchObject({ totalAmountSpent: 0, totalAmountRefunded: 0 });
});

test('a person whose payments can’t be told is not asked about any further, until staff try again', async () => {
  const api = createApi().on(AMOUNTS, new Error('down'));
  const result = await showPerson(api);
  expect(result.current).toMatchObject({ adminInfo: null, error: { message: 'down' } });
  expect(api.asked(INFO)).toEqual([]);

  api.on(AMOUNTS, { submissionPaymentAmounts: [{}] });
  await act(() => result.current.refresh());
  expect(result.current).toMatchObject({ adminInfo: { notes: [] }, error: null });
});

test('other members cause no request, and who wants no duplicates doesn’t look for them', async () => {
  const api = createApi();
  expect((await showPerson(api, { securityLevel: 30 })).current).toMatchObject({
    adminInfo: null,
    error: null,
  });
  expect(api.requests).toEqual([]);
  await showPerson(api, STAFF, false);
  expect(api.asked(DUPES)).toEqual([]);
});

test('an organisation shows before its figures, which begin with the month', async () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 9, 12), toFake: ['Date'] });
  const revenue = { submissionRevenue: [{ submissionRevenue: 250 }] };
  const api = createApi().on(RECEIVED, new Error('down'));
  const org = { ...ana, profileType: 'organization' } as const;
  const result = await show(
    () => useAdminModeOrgProfileInfoDetailFetcher(org, { fetchDupes: false }),
    api,
    STAFF,
  );
  expect(result.current).toMatchObject({ adminInfo: { orgStats: null, submissionStats: null } });
  expect(result.current.error).toBeInstanceOf(Error);
  expect(api.asked(AMOUNTS)).toEqual([]);

  api
    .on(RECEIVED, { submissionStatusCounts: [{ status: 'submitted', count: 3 }] })
    .on('GET /v2/profiles/ana/submission-revenue', revenue)
    .on('GET /v2/profiles/ana/total-submission-revenue', revenue);
  await act(() => result.current.refresh());
  expect(result.current.adminInfo?.orgStats).toMatchObject({ mtdSubmissionRevenue: 250 });
  const [query] = api.asked(RECEIVED);
  expect(Number(query?.startDate)).toBe(new Date(2026, 2, 1).getTime());
  expect(api.asked(INFO)).toHaveLength(2);
  vi.useRealTimers();
});

test('an organisation about which nothing can be told says so, whatever it received', async () => {
  const revenue = { submissionRevenue: [{ submissionRevenue: null }] };
  const api = createApi()
    .on(INFO, new Error('down'))
    .on(RECEIVED, { submissionStatusCounts: [] })
    .on('GET /v2/profiles/ana/submission-revenue', revenue)
    .on('GET /v2/profiles/ana/total-submission-revenue', revenue);
  const org = { ...ana, profileType: 'organization' } as const;
  const useInfo = () => useAdminModeOrgProfileInfoDetailFetcher(org, { fetchDupes: false });
  const result = await show(useInfo, api, STAFF);
  expect(result.current).toMatchObject({ adminInfo: null, error: { message: 'down' } });

  api.on(INFO, { adminModeProfileInfo: [{ addedBy: null }] });
  await act(() => result.current.refresh());
  await act(async () => {});
  expect(result.current).toMatchObject({ adminInfo: { orgStats: { mtdSubmissionRevenue: 0 } }, error: null });
});
