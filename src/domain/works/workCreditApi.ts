import isDeepEqual from 'fast-deep-equal';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { type ApiResponse, extractRecord } from '@/core/api/apiRecords';
import { InvariantError, normalizeError } from '@/core/errors';
import { applyListChanges } from '@/core/requests/applyListChanges';
import { change } from '@/core/requests/changes';
import { getChanges } from '@/core/requests/getChanges';
import { makeOnce } from '@/core/requests/makeOnce';
import { updateCreditedProfile } from '@/domain/profile/creditedProfileApi';

import type { Credit } from './work';
import { fetchWork, getWorkThing } from './workApi';
import {
  type CreditedProfileInfo,
  type EditableCreditInfo,
  getCreditedProfileInfo,
  getEditableCreditInfo,
} from './workCredits';

/** Those of one work need not wait for each other. */
const changeCredit = <TAnswer>(workSlug: string, person: number | string, send: () => Promise<TAnswer>) =>
  change(`${getWorkThing(workSlug)}/credits/${person}`, send);

interface NewCredit extends EditableCreditInfo {
  readonly workSlug: string;
  readonly creditedProfileId: number;
}

interface CreateWorkCreditParams extends NewCredit {
  readonly creditedByProfileId: number;
  readonly status: Credit['status'];
}

export function createWorkCredit(apiClient: ApiClient, params: CreateWorkCreditParams): Promise<Credit> {
  return createCreditOnce(apiClient, params, async () => {
    const path = apiPath`/v2/works/${params.workSlug}/credits`;
    const answer = await changeCredit(params.workSlug, `of-${params.creditedProfileId}`, () =>
      apiClient.post(path, params),
    );
    return getCredit(answer, 'missing credit after add credit');
  });
}

/** For somebody else's work: its makers decide. */
export function createSuggestedWorkCredit(apiClient: ApiClient, params: NewCredit): Promise<Credit> {
  return createCreditOnce(apiClient, { ...params, status: 'suggested' }, async () => {
    const path = apiPath`/v2/works/${params.workSlug}/suggest-credit`;
    const answer = await changeCredit(params.workSlug, `of-${params.creditedProfileId}`, () =>
      apiClient.post(path, params),
    );
    return getCredit(answer, 'missing credit after suggest credit');
  });
}

/**
 * The service refuses a second credit: whoever tries again after a lost answer, or comes after somebody else, gets the one
 * that stands.
 */
function createCreditOnce(
  apiClient: ApiClient,
  { workSlug, creditedProfileId, status }: NewCredit & Pick<Credit, 'status'>,
  make: () => Promise<Credit>,
): Promise<Credit> {
  const find = async () => {
    const { credits } = await fetchWork(apiClient, { slug: workSlug, includeLocked: true });
    return credits.find(
      (credit) =>
        credit.creditedProfile.id === creditedProfileId &&
        [status, 'approved'].includes(credit.status) && // who asks for a credit may have been given it
        !credit.deletedDate,
    );
  };
  const makeOrFind = async () => {
    try {
      return await make();
    } catch (error) {
      const isRefused = normalizeError(error).name === 'ApiUserError';
      const known = isRefused ? await find().catch(() => null) : null;
      if (known) return known;
      throw error;
    }
  };
  return makeOnce(`credit/${workSlug}/${creditedProfileId}/${status}`, {
    make: makeOrFind,
    before: null,
    find,
  });
}

interface CreditKey {
  readonly workSlug: string;
  readonly creditId: number;
}

type CreditChanges = Partial<
  Pick<Credit, 'specialtyNames' | 'copyrightHolder' | 'coord' | 'canEditWork' | 'showInPortfolio'>
>;

export async function updateWorkCredit(
  apiClient: ApiClient,
  { workSlug, creditId, ...changes }: CreditKey & CreditChanges,
): Promise<Credit> {
  const path = apiPath`/v2/works/${workSlug}/credits/${creditId}`;
  const answer = await changeCredit(workSlug, creditId, () => apiClient.post(path, changes));
  return getCredit(answer, 'missing credit after update credit');
}

export async function approveWorkCredit(
  apiClient: ApiClient,
  { workSlug, creditId }: CreditKey,
): Promise<Credit> {
  const path = apiPath`/v2/works/${workSlug}/credits/${creditId}/approve`;
  const answer = await changeCredit(workSlug, creditId, () => apiClient.post(path, {}));
  return getCredit(answer, 'missing credit after approve credit');
}

export async function removeWorkCredit(apiClient: ApiClient, params: CreditKey): Promise<void> {
  const { workSlug, creditId } = params;
  const path = apiPath`/v2/works/${workSlug}/credits/${creditId}`;
  await changeCredit(workSlug, creditId, () => apiClient.delete(path, params));
}

export async function removeFromPortfolioByCredit(
  apiClient: ApiClient,
  { creditId }: Pick<CreditKey, 'creditId'>,
): Promise<void> {
  await apiClient.post(apiPath`/v2/credits/${creditId}/remove-from-portfolio`);
}

export async function unRemoveFromPortfolioByCredit(
  apiClient: ApiClient,
  { creditId }: Pick<CreditKey, 'creditId'>,
): Promise<void> {
  await apiClient.post(apiPath`/v2/credits/${creditId}/un-remove-from-portfolio`);
}

interface CreditUpdate extends EditableCreditInfo, Pick<Credit, 'id' | 'status'> {
  /** Absent where the credited profile is not the editor's to change. */
  readonly creditedProfileInfo?: CreditedProfileInfo | null;
}

/** Saves an edited credit with as few requests as its changes need, and gives it as the service stored it. */
export async function updateCombinedWorkCreditInfo<TCredit extends CreditUpdate>(
  apiClient: ApiClient,
  workSlug: string,
  stored: Credit,
  edited: TCredit,
): Promise<TCredit> {
  const key = { workSlug, creditId: edited.id };
  let result = edited;

  const { creditedProfileInfo } = edited;
  if (
    creditedProfileInfo &&
    !isDeepEqual(creditedProfileInfo, getCreditedProfileInfo(stored.creditedProfile))
  ) {
    const before = stored.creditedProfile;
    const person = { slug: before.slug, before, after: creditedProfileInfo };
    const profile = await updateCreditedProfile(apiClient, person);
    result = { ...result, creditedProfileInfo: getCreditedProfileInfo(profile) };
  }
  const changes = getChanges(getEditableCreditInfo(stored), getEditableCreditInfo(edited));
  if (Object.keys(changes).length > 0) {
    const { specialtyNames } = changes;
    const names = specialtyNames && (await addOthersNames(apiClient, key, stored, specialtyNames));
    const credit = await updateWorkCredit(apiClient, {
      ...key,
      ...changes,
      ...(names && { specialtyNames: names }),
    });
    result = { ...result, ...getEditableCreditInfo(credit) };
  }
  if (edited.status === 'approved' && stored.status !== 'approved') {
    result = { ...result, ...getEditableCreditInfo(await approveWorkCredit(apiClient, key)) };
  }
  return result;
}

/** The contributions as the member left them, with what others changed of them meanwhile. */
async function addOthersNames(
  apiClient: ApiClient,
  { workSlug, creditId }: CreditKey,
  { specialtyNames: before }: Credit,
  after: readonly string[],
): Promise<readonly string[]> {
  const { credits } = await fetchWork(apiClient, { slug: workSlug, includeLocked: true });
  const latest = credits.find(({ id }) => id === creditId)?.specialtyNames ?? before;
  const names = applyListChanges(after, before, latest);
  return names.length > 0 ? names : after;
}

function getCredit(answer: ApiResponse, missing: string): Credit {
  const credit = extractRecord<Credit>(answer, 'credit');
  if (!credit) throw new InvariantError(missing);
  return credit;
}
