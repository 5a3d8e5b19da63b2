import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRequiredRecord } from '@/core/api/apiRecords';
import type { Profile } from '@/domain/profile/profile';
import type { TempAddBusinessData } from '@/domain/profile/tempAddBusinessData';

interface NewBusiness {
  readonly ownerSlug: string;
  readonly info: TempAddBusinessData;
}

/** Creates an organisation that belongs to the member, who speaks for it from then on. */
export async function createNewBusinessProfile(
  apiClient: ApiClient,
  { ownerSlug, info }: NewBusiness,
): Promise<Profile> {
  const answer = await apiClient.post(apiPath`/v2/organizations/add-with-owner/${ownerSlug}`, info);
  return extractRequiredRecord(answer, 'profile', 'Expecting new org profile in response');
}
