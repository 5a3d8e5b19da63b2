import { ana } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import type { WorkPreferenceSettings } from './workPreferences';
import { fetchProfileWorkSettings, updateWorkPreferenceSettings } from './workPreferencesApi';

const settings: WorkPreferenceSettings = {
  paidProjects: true,
  paidProjectsDescription: 'Lookbooks',
  unpaidCollaborations: true,
  unpaidCollaborationDescription: 'Tests',
  rateType: 'negotiable',
  rate: 400,
  currencyCode: 'EUR',
};

function createApi() {
  return new PretendApi()
    .on('POST /v2/profiles/ana/service-offering-preferences', {})
    .on('POST /v2/profiles/ana/update-service-offering', {});
}

test('a negotiable rate is no rate', async () => {
  const api = createApi();
  await expect(updateWorkPreferenceSettings(api, { slug: 'ana', settings })).resolves.toEqual([
    true,
    true,
    true,
  ]);
  expect(api.received('POST /v2/profiles/ana/update-service-offering')).toEqual([
    {
      isPaid: true,
      description: 'Lookbooks',
      rateType: 'negotiable',
      currencyMajorPart: null,
      currencyCode: 'EUR',
    },
    { isPaid: false, description: 'Tests' },
  ]);
});

test('what is switched off keeps its description', async () => {
  const api = createApi();
  const changed = { ...settings, paidProjects: false, unpaidCollaborations: false };
  await updateWorkPreferenceSettings(api, { slug: 'ana', settings: changed });
  expect(api.received('POST /v2/profiles/ana/update-service-offering')).toEqual([]);
});

test('a profile that offers nothing is open to talk', async () => {
  const api = new PretendApi()
    .on('GET /v2/profiles/ana', { profile: [ana] })
    .on('GET /v2/profiles/ana/service-offerings', {});
  await expect(fetchProfileWorkSettings(api, { slug: 'ana' })).resolves.toEqual({
    paidProjects: false,
    unpaidCollaborations: false,
    rateType: 'negotiable',
    rate: null,
    currencyCode: 'USD',
  });
});
