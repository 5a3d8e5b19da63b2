import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { type ApiResponse, extractRecord } from '@/core/api/apiRecords';

import type { HiringPreferences, ProfileDetail, ProfileSlug } from './profile';
import { fetchProfileDetail } from './profileApi';
import type { ProfileServiceOffering, WorkPreferenceSettings } from './workPreferences';

export function fetchHiringPreferences(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<HiringPreferences | null> {
  const path = apiPath`/v2/profiles/${slug}/hiring-preferences`;
  return apiClient.getRecord<HiringPreferences>(path, 'hiringPreferences', { slug });
}

export async function updateHiringPreferences(
  apiClient: ApiClient,
  { slug, ...stored }: ProfileSlug & HiringPreferences,
): Promise<HiringPreferences | null> {
  const path = apiPath`/v2/profiles/${slug}/update-hiring-preferences`;
  const { hiringFrequency, creativeTypes, typicalBudget, currencyCode, nextProjectTimeframe } = stored;
  const preferences = { hiringFrequency, creativeTypes, typicalBudget, currencyCode, nextProjectTimeframe };
  return extractRecord(await apiClient.post(path, preferences), 'hiringPreferences');
}

export async function fetchProfileServiceOfferings(
  apiClient: ApiClient,
  { slug }: ProfileSlug,
): Promise<ProfileServiceOffering[]> {
  const path = apiPath`/v2/profiles/${slug}/service-offerings`;
  const type = 'profileServiceOffering';
  return (await apiClient.getRecords<ProfileServiceOffering>(path, type, { slug })) ?? [];
}

/** What the member is open to, put together from the profile, where the caller has its detail, and what it offers. */
export async function fetchProfileWorkSettings(
  apiClient: ApiClient,
  { slug, knownDetail }: ProfileSlug & { readonly knownDetail?: ProfileDetail | null },
): Promise<WorkPreferenceSettings> {
  const [{ detail }, offerings] = await Promise.all([
    knownDetail ? { detail: knownDetail } : fetchProfileDetail({ apiClient, slug }),
    fetchProfileServiceOfferings(apiClient, { slug }),
  ]);
  const paid = offerings.find(({ isPaid }) => isPaid);
  const unpaid = offerings.find(({ isPaid }) => !isPaid);
  return {
    paidProjects: detail?.paidProjects ?? false,
    paidProjectsDescription: paid?.description,
    unpaidCollaborations: detail?.unpaidCollaborations ?? false,
    unpaidCollaborationDescription: unpaid?.description,
    rateType: paid?.rateType || 'negotiable',
    rate: paid?.currencyMajorPart ?? null,
    currencyCode: paid?.currencyCode || 'USD',
  };
}

export async function updateServiceOfferingPreferences(
  apiClient: ApiClient,
  {
    slug,
    paidProjects,
    unpaidCollaborations,
  }: ProfileSlug & Pick<WorkPreferenceSettings, 'paidProjects' | 'unpaidCollaborations'>,
): Promise<boolean> {
  const path = apiPath`/v2/profiles/${slug}/service-offering-preferences`;
  return isSuccess(await apiClient.post(path, { paidProjects, unpaidCollaborations }));
}

interface ServiceOfferingChange extends ProfileSlug {
  readonly isPaid: boolean;
  readonly description?: string | null;
  readonly rateType?: string;
  /** A form gives it as text. */
  readonly rate?: number | string | null;
  readonly currencyCode?: string;
}

export async function updateServiceOffering(
  apiClient: ApiClient,
  { slug, isPaid, description, rateType, rate, currencyCode }: ServiceOfferingChange,
): Promise<boolean> {
  const currencyMajorPart = rate ? Number(rate) : rate;
  const offering = { isPaid, description, rateType, currencyMajorPart, currencyCode };
  return isSuccess(await apiClient.post(apiPath`/v2/profiles/${slug}/update-service-offering`, offering));
}

/** Saves all that the member chose at once; what is switched off keeps its last description. */
export function updateWorkPreferenceSettings(
  apiClient: ApiClient,
  { slug, settings }: ProfileSlug & { readonly settings: WorkPreferenceSettings },
): Promise<boolean[]> {
  const { paidProjects, unpaidCollaborations, rateType, currencyCode } = settings;
  const writes = [updateServiceOfferingPreferences(apiClient, { slug, paidProjects, unpaidCollaborations })];
  if (paidProjects) {
    const rate = rateType === 'negotiable' ? null : settings.rate;
    const description = settings.paidProjectsDescription;
    const offering = { slug, isPaid: true, description, rateType, rate, currencyCode };
    writes.push(updateServiceOffering(apiClient, offering));
  }
  if (unpaidCollaborations) {
    const description = settings.unpaidCollaborationDescription;
    writes.push(updateServiceOffering(apiClient, { slug, isPaid: false, description }));
  }
  return Promise.all(writes);
}

function isSuccess({ status }: ApiResponse): boolean {
  return status === 'success';
}
