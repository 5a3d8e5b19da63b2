import { TransferError } from '@/core/api/ApiError';

import { ana } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { createUnclaimedProfile, updateCreditedProfile, updateProfileAgencies } from './creditedProfileApi';

const agency = (slug: string) => ({ ...ana, slug });
const [vela, moss, kite] = ['vela', 'moss', 'kite'].map(agency) as [typeof ana, typeof ana, typeof ana];
const names = (api: PretendApi) => api.requests.map(({ name }) => name.replace('POST /v2/agency/', ''));

test('agencies join one after the other before any leaves', async () => {
  const api = new PretendApi().on('POST /v2/agency/kite/profiles/add/ana', {});
  api.on('POST /v2/agency/vela/profiles/remove/ana', {});

  const change = { profileSlug: 'ana', oldAgencies: [vela, moss], newAgencies: [kite, moss] };
  await updateProfileAgencies(api, change);
  expect(names(api)).toEqual(['kite/profiles/add/ana', 'vela/profiles/remove/ana']);
});

test('the same agencies in another order change nothing', async () => {
  const api = new PretendApi();
  await updateProfileAgencies(api, {
    profileSlug: 'ana',
    oldAgencies: [vela, moss],
    newAgencies: [moss, vela],
  });
  expect(names(api)).toEqual([]);
});

test('a new profile carries the agencies it was given', async () => {
  const api = new PretendApi().on('POST /v2/unclaimed-profiles', { profile: [ana] });
  api.on('POST /v2/agency/vela/profiles/add/ana', {});

  const values = { fullName: 'Ana', defaultSpecialtyName: 'Model', agencies: [vela] };
  await expect(createUnclaimedProfile(api, values)).resolves.toEqual({ ...ana, agencies: [vela] });
});

test.each([
  { who: 'a namesake with photos is not meant', works: [{ id: 1 }], gives: 'nobody' },
  { who: 'who has none yet is the one that the lost answer was about', works: [], gives: 'ana' },
])('nobody is made twice because an answer got lost: $who', async ({ works, gives }) => {
  const noa = { ...ana, fullName: 'Noa Lind', defaultSpecialtyName: 'Model', securityLevel: 0 };
  const api = new PretendApi()
    .on('POST /v2/unclaimed-profiles', new TransferError())
    .on('GET /v2/profile-search/by-name', {
      profile: [{ ...noa, id: 2, slug: 'other', fullName: 'Noa Linden' }, noa],
    })
    .on('GET /v2/profiles/ana/latest-works', { work: works });
  const made = createUnclaimedProfile(api, { fullName: 'Noa Lind', defaultSpecialtyName: 'Model' });
  await expect(made.then(({ slug }) => slug).catch(() => 'nobody')).resolves.toBe(gives);
});

test('who is added again because the step after failed is still the same one', async () => {
  const api = new PretendApi().on('POST /v2/unclaimed-profiles', { profile: [ana] });
  const add = (instagramUrl: string) =>
    createUnclaimedProfile(api, { fullName: 'Ida', defaultSpecialtyName: 'Retoucher', instagramUrl });
  await add('ida');
  await add('ida');
  expect(api.requests).toHaveLength(1);
  await add('another-ida');
  expect(api.requests).toHaveLength(2);
});

test('whoever is added under a name that was corrected a moment ago is somebody else', async () => {
  const nora = { fullName: 'Nora', defaultSpecialtyName: 'Model' };
  const first = { ...ana, ...nora, slug: 'nora' };
  const api = new PretendApi()
    .on('POST /v2/unclaimed-profiles', { profile: [first] })
    .on('GET /v2/profiles/nora', { profile: [first] })
    .on('POST /v2/credited-profiles/nora', { profile: [{ ...first, fullName: 'Nora Berg' }] });
  const { slug } = await createUnclaimedProfile(api, nora);
  await updateCreditedProfile(api, { slug, before: first, after: { ...first, fullName: 'Nora Berg' } });

  api.on('POST /v2/unclaimed-profiles', { profile: [{ ...first, id: 21 }] });
  expect(await createUnclaimedProfile(api, nora)).toMatchObject({ id: 21 });
});
