import type { Profile, ProfileAdminInfo } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import * as organisation from './organisation/orgAdminUpdate';
import * as person from './person/personAdminUpdate';

const adminInfo = {
  muted: false,
  trustedCurator: true,
  boost: 2,
  adminTags: ['vip'],
} as Partial<ProfileAdminInfo> as ProfileAdminInfo;
const SETTINGS = 'POST /v2/admin/profiles/ana/settings';

test.each([
  { typed: {}, sent: { boost: 2, adminTags: ['vip'], securityLevel: 30 } },
  { typed: { boost: '2.5', securityLevel: '35' }, sent: { boost: 2.5, securityLevel: 35 } },
  { typed: { boost: '-1' }, sent: { boost: -1 } },
  { typed: { boost: '3x' }, sent: { boost: 3 } },
  { typed: { boost: null, adminTags: null }, sent: { boost: 1, adminTags: null } },
  { typed: { boost: '0' }, sent: { boost: 1 } },
  { typed: { boost: 'much' }, sent: { boost: 1 } },
  { typed: { slug: 'ana-' }, sent: { slug: 'ana-' } },
  { typed: { slug: ' ana ' }, sent: {}, unsent: 'slug' },
  { typed: { slug: null }, sent: {}, unsent: 'slug' },
])('of a person, $typed is sent as $sent', async ({ typed, sent, unsent = 'id' }) => {
  const apiClient = new PretendApi().on(SETTINGS, {});
  const values = { ...person.getDefaultValues(createSession(), adminInfo), ...typed };
  await person.combinedUpdate(apiClient, { slug: 'ana', values });
  expect(apiClient.received(SETTINGS)).toEqual([expect.objectContaining(sent)]);
  expect(apiClient.received(SETTINGS)[0]).not.toHaveProperty(unsent);
});

const org: Partial<Profile> = { ...ana, profileType: 'organization', acceptsSubmissions: true };

test.each([
  { balance: 150, shown: '$1.50', typed: '$1.50', sent: 150 },
  { balance: -300, shown: '-$3.00', typed: '-$3.00', sent: -300 },
  { balance: 123_450, shown: '$1,234.50', typed: '$1,234.50', sent: 123_450 },
  { balance: 0, shown: null, typed: '1.25', sent: 125 },
  { balance: null, shown: null, typed: 'none', sent: null },
])('a balance of $balance shows as $shown, and $typed is sent as $sent', async (money) => {
  const books = { accountBalance: money.balance, taxId: 'PT 12' };
  const values = organisation.getDefaultValues(createSession(org), adminInfo, books);
  expect(values.accountBalance).toBe(money.shown);

  const apiClient = new PretendApi()
    .on(SETTINGS, {})
    .on('GET /v2/profiles/neu/admin-org-settings', { adminOrgSettings: [books] })
    .on('POST /v2/profiles/neu/admin-org-settings', {});
  const typed = { ...values, accountBalance: money.typed, slug: 'neu' };
  await organisation.combinedUpdate(apiClient, { slug: 'ana', values: typed });
  expect(apiClient.requests.filter(({ body }) => body)).toMatchObject([
    { name: SETTINGS, body: { slug: 'neu', acceptsSubmissions: true } },
    {
      name: 'POST /v2/profiles/neu/admin-org-settings',
      body: { accountBalance: money.sent, taxId: 'PT 12' },
    },
  ]);
  expect(Object.keys(apiClient.requests.at(-1)!.body as object)).toHaveLength(2);
});

test('where the profile is refused, the books stay as they are', async () => {
  const apiClient = new PretendApi().on(SETTINGS, new Error('taken'));
  const values = organisation.getDefaultValues(createSession(org), adminInfo, { accountBalance: 1 });
  await expect(organisation.combinedUpdate(apiClient, { slug: 'ana', values })).rejects.toThrow('taken');
  expect(apiClient.requests).toHaveLength(1);
});
