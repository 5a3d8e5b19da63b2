import type { Credit } from '@/domain/works/work';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createCredit, createWork } from '../../../../test/works';
import { reconcileAndSyncWorkCredits } from './reconcileWorkCredits';
import { createTempCredit, createTempWorkFromSyncedWork } from './tempWork';

const bo = {
  ...ana,
  id: 8,
  slug: 'bo',
  fullName: 'Bo Lind',
  defaultSpecialtyName: 'Model',
  securityLevel: 0,
};
const stored = createCredit({ id: 5, creditedProfile: bo, specialtyNames: ['Hair Stylist'] });
const marked = { ...stored, copyrightHolder: true, coord: { x: 0.5, y: 0.5 } };
const same = createTempCredit(bo, { specialtyNames: stored.specialtyNames });
const removed = { ...stored, deletedDate: 9 };
const renamed = { ...bo, fullName: 'Bo Lindh' };

const renamedSelf = { ...ana, instagramUrl: 'https://www.instagram.com/ana.studio/' };

const ADD = 'POST /v2/works/a/credits';
const UPDATE = 'POST /v2/works/a/credits/5';
const READ = 'GET /v2/profiles/bo';
const RENAME = 'POST /v2/credited-profiles/bo';

test.each<{ what: string; has: Credit[]; chosen: Credit[]; sent: string[] }>([
  { what: 'the same', has: [stored], chosen: [stored], sent: [] },
  { what: 'another contribution', has: [stored], chosen: [createTempCredit(bo)], sent: [UPDATE] },
  { what: 'the same anew, without what it says already', has: [marked], chosen: [same], sent: [] },
  { what: 'to take a mark away', has: [marked], chosen: [stored], sent: [UPDATE] },
  { what: 'somebody else', has: [], chosen: [createTempCredit(bo)], sent: [ADD] },
  { what: 'a credit that was withdrawn meanwhile', has: [], chosen: [stored], sent: [] },
  { what: 'nobody in place of a removed one', has: [removed], chosen: [removed], sent: [] },
  {
    what: 'who was removed, once more',
    has: [removed],
    chosen: [removed, createTempCredit(bo)],
    sent: [ADD],
  },
  {
    what: 'a better name',
    has: [stored],
    chosen: [{ ...stored, creditedProfile: renamed }],
    sent: [READ, RENAME],
  },
  {
    what: 'their own name as it was before they corrected it',
    has: [createCredit({ creditedProfile: renamedSelf })],
    chosen: [createTempCredit(ana)],
    sent: [],
  },
])('the member chose $what', async ({ has, chosen, sent }) => {
  const { requests } = await reconcile(has, chosen);
  expect(requests.map(({ name }) => name)).toEqual(sent.length > 0 ? [...sent, 'GET /v2/works/a'] : []);
});

test.each([
  { before: 'Photographer', said: ['Retoucher'], sent: [['Retoucher']] },
  { before: 'Photographer', said: ['Photographer', 'Retoucher'], sent: [['Photographer', 'Retoucher']] },
  { before: 'Retoucher', said: ['Photographer'], sent: [] }, // as the set began
])('of their own part, $before before, the member says $said', async ({ before, said, sent }) => {
  const own = createCredit({ id: 5, specialtyNames: [before] });
  const apiClient = await reconcile([own], [createTempCredit(ana, { specialtyNames: said })]);
  expect(apiClient.received(UPDATE)).toMatchObject(sent.map((specialtyNames) => ({ specialtyNames })));
});

async function reconcile(has: readonly Credit[], credits: readonly Credit[]) {
  const work = createWork({ slug: 'a', credits: has });
  const tempWork = { ...createTempWorkFromSyncedWork({ work, forProfile: ana, uploader: ana }), credits };
  const apiClient = new PretendApi()
    .on(READ, { profile: [bo] })
    .on(ADD, { credit: [stored] })
    .on(UPDATE, { credit: [stored] })
    .on(RENAME, { profile: [renamed] })
    .on('GET /v2/works/a', { work: [work] });
  await reconcileAndSyncWorkCredits(apiClient, { editorId: ana.id, forProfileId: ana.id, work, tempWork });
  return apiClient;
}
