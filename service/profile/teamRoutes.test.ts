import type { Profile } from '@/domain/profile/profile';

import { createService, type Service } from '../createService';
import { openBrowser } from '../server/testBrowser';
import { members } from './members';

let service: Service;

beforeEach(async () => {
  service = await createService({ member: 'helenesanderviken' });
});
afterEach(() => service.close());

const readTeam = async (browser: ReturnType<typeof openBrowser>) =>
  (await browser.read<Profile>('/v2/profiles/verande'))[0]!.detail!.reps!;

test('a team takes somebody in and lets them go, but never its owner', async () => {
  const browser = openBrowser(service.url);
  const known = service.db.get(members);
  const [verande, mirela] = [known.bySlug('verande')!, known.bySlug('mirelapetrosian')!];
  const rep = {
    managedProfileId: verande.id,
    repProfileId: mirela.id,
    displayPublicly: true,
    sendNotifications: false,
  };
  const before = await readTeam(browser);
  await browser.post('/v2/reps', rep);
  expect(await browser.post('/v2/reps', rep)).toMatchObject({ status: 'userError' });
  const added = (await readTeam(browser)).find(({ repProfile }) => repProfile.id === mirela.id)!;
  expect(added).toMatchObject({ displayPublicly: true, sendNotifications: false, isOwner: false });

  await browser.post(`/v2/reps/${added.id}`, { displayPosition: 3 });
  await browser.post(`/v2/reps/${added.id}`, { displayPosition: null });
  expect((await readTeam(browser)).at(-1)).toMatchObject({ id: added.id, displayPosition: null });

  const owner = before.find(({ isOwner }) => isOwner)!;
  expect(await browser.delete(`/v2/reps/${owner.id}`)).toMatchObject({ status: 'userError' });
  expect(await browser.delete(`/v2/account-owner/${owner.id}`)).toMatchObject({ status: 'unauthorized' });
  await browser.delete(`/v2/reps/${added.id}`);
  expect(await readTeam(browser)).toEqual(before);

  service.logIn('mirelapetrosian');
  expect(await openBrowser(service.url).post('/v2/reps', rep)).toMatchObject({ status: 'unauthorized' });
});
