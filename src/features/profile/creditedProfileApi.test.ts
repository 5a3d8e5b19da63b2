import { ana } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { createUnclaimedProfile, updateProfileAgencies } from './creditedProfileApi';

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
