import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { fetchActiveLocalBroadcasts } from './broadcastApi';
import { fetchLocalBroadcasts } from './localBroadcasts';

const NOW = 1_700_000_000_000;
const DAY = 24 * 60 * 60 * 1000;
const GET_ORG = 'GET /v2/profiles/vela/account';

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
});
afterEach(() => vi.useRealTimers());

const getTypes = async (session: LoggedInSession, apiClient = new PretendApi()) =>
  (await fetchLocalBroadcasts(apiClient, session)).map(({ displayType }) => displayType);

function createModel({
  lastCheckup = 361,
  joined = 2,
  ...profile
}: Partial<Profile> & { lastCheckup?: number; joined?: number }) {
  return {
    ...createSession({ defaultSpecialtyName: 'Model', ...profile }),
    detail: { joinDate: NOW - joined * DAY, measurements: { dateLastCheckup: NOW - lastCheckup * DAY } },
  } as LoggedInSession;
}

test.each([
  { model: {}, gives: ['modelCheckup'] },
  { model: { lastCheckup: 360 }, gives: [] },
  { model: { joined: 1 }, gives: [] },
  { model: { securityLevel: 35 }, gives: [] },
  { model: { securityLevel: 20 }, gives: [] },
  { model: { defaultSpecialtyName: 'Stylist' }, gives: ['hiringPrefs'] },
])('a model with $model is reminded of $gives', async ({ model, gives }) => {
  expect(await getTypes(createModel(model))).toEqual(gives);
});

const org: Profile = { ...ana, id: 20, slug: 'vela', profileType: 'organization' };
const editor = {
  ...createSession(),
  detail: { managedReps: [{ id: 1, managedProfile: org, title: 'Editor' }] },
};

test("an organisation's hiring preferences are looked up once a week", async () => {
  const apiClient = new PretendApi().on(GET_ORG, { session: [createSession(org)] });

  expect(await getTypes(editor, apiClient)).toEqual(['hiringPrefs']);
  vi.setSystemTime(NOW + 7 * DAY);
  expect(await getTypes(editor, apiClient)).toEqual([]);
  vi.setSystemTime(NOW + 7 * DAY + 1);
  apiClient.on(GET_ORG, new Error('no answer'));
  expect(await getTypes(editor, apiClient)).toEqual([]);
  expect(apiClient.received(GET_ORG)).toHaveLength(2);
});

test('whoever asks while they are looked up hears the same: the latest count of the news holds', async () => {
  const apiClient = new PretendApi().on(GET_ORG, { session: [createSession(org)] });
  const both = [getTypes(editor, apiClient), getTypes(editor, apiClient)];
  expect(await Promise.all(both)).toEqual([['hiringPrefs'], ['hiringPrefs']]);
  expect(apiClient.received(GET_ORG)).toHaveLength(1);
});

test('a reminder keeps the date of its first activation, so that it is seen once', async () => {
  const apiClient = new PretendApi();
  await fetchLocalBroadcasts(apiClient, createModel({}));
  vi.setSystemTime(NOW + DAY);
  const [broadcast] = await fetchLocalBroadcasts(apiClient, createModel({}));
  expect(broadcast?.dateActivated).toBe(NOW);
  expect(await fetchActiveLocalBroadcasts(apiClient, createModel({}), { dateActivatedAfter: NOW })).toEqual(
    [],
  );
});
