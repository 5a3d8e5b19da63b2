import { TransferError } from '@/core/api/ApiError';
import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { createCredit, createWork } from '../../../test/works';
import type { Credit } from './work';
import { createWorkCredit, updateCombinedWorkCreditInfo } from './workCreditApi';
import type { CreditedProfileInfo } from './workCredits';

const stored = createCredit({ id: 5, status: 'suggested' });
const info: CreditedProfileInfo = { fullName: 'Ana Prado', agencies: null, instagramUrl: null };
const [readProfile, saveProfile, saveCredit, approve] = [
  'GET /v2/profiles/ana',
  'POST /v2/credited-profiles/ana',
  'POST /v2/works/w1/credits/5',
  'POST /v2/works/w1/credits/5/approve',
];

function save(
  changes: Partial<Credit> & { creditedProfileInfo?: CreditedProfileInfo },
  apiClient = createApi(),
) {
  return {
    apiClient,
    result: updateCombinedWorkCreditInfo(apiClient, 'w1', stored, { ...stored, ...changes }),
  };
}

function createApi() {
  const answer = { ...stored, specialtyNames: ['Stylist'] };
  const profile: Profile = { ...ana, fullName: 'Ana M. Prado' };
  return new PretendApi()
    .on(readProfile, { profile: [ana] })
    .on(saveProfile, { profile: [profile] })
    .on(saveCredit, { credit: [answer] })
    .on(approve, { credit: [answer] });
}

test.each<{ changes: Parameters<typeof save>[0]; requests: string[]; gives: object }>([
  { changes: { creditedProfileInfo: info, specialtyNames: ['Photographer'] }, requests: [], gives: {} },
  { changes: { status: 'approved' }, requests: [approve], gives: { specialtyNames: ['Stylist'] } },
  {
    changes: {
      status: 'approved',
      coord: { x: 0.5, y: 0.5 },
      creditedProfileInfo: { ...info, fullName: 'Ana M. Prado' },
    },
    requests: [readProfile, saveProfile, saveCredit, approve],
    gives: {
      coord: null,
      specialtyNames: ['Stylist'],
      creditedProfileInfo: { ...info, fullName: 'Ana M. Prado' },
    },
  },
])('$changes takes $requests', async ({ changes, requests, gives }) => {
  const { apiClient, result } = save(changes);
  expect(await result).toMatchObject({ ...stored, ...changes, ...gives });
  expect(apiClient.requests.map(({ name }) => name)).toEqual(requests);
});

test('the first failure stops the rest', async () => {
  const apiClient = createApi().on(saveCredit, new Error('refused'));
  await expect(save({ copyrightHolder: true, status: 'approved' }, apiClient).result).rejects.toThrow(
    'refused',
  );
  expect(apiClient.requests).toHaveLength(1);
});

test('a credit whose answer got lost is the one that stands, not one that was removed or only suggested', async () => {
  const made = createCredit({ id: 8, status: 'approved', creditedProfile: ana });
  const others = [
    { ...made, id: 6, status: 'suggested' as const },
    { ...made, id: 7, deletedDate: 1 },
  ];
  const apiClient = new PretendApi()
    .on('POST /v2/works/w1/credits', new TransferError())
    .on('GET /v2/works/w1', { work: [createWork({ slug: 'w1', credits: [...others, made] })] });
  const credit = {
    workSlug: 'w1',
    creditedProfileId: ana.id,
    creditedByProfileId: 2,
    status: 'approved',
  } as const;
  const info = { specialtyNames: ['Retoucher'], copyrightHolder: false, coord: null };
  await expect(createWorkCredit(apiClient, { ...credit, ...info })).resolves.toMatchObject({ id: 8 });
});
