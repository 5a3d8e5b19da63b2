import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecord } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import { change } from '@/core/requests/changes';
import { config } from '@/core/settings/config';
import type { WorkCollectionType } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

import type { Work } from './work';
import type { WorkOwnerInfo } from './workSecurityInfo';

/** Names all works for their changes. */
export const WORKS = 'work';
export const getWorkThing = (slug: string) => `${WORKS}/${slug}`;

/** Names those that are deleted: whoever shows one has nothing to read again. */
export const DELETED_WORKS = 'deleted-work';

export type WorkSlug = Pick<Work, 'slug'>;

interface PageParams {
  readonly offset: number;
  readonly limit: number;
}

interface FetchWorkParams extends WorkSlug {
  /** Shows works that a submission keeps from others. */
  readonly includeLocked?: boolean;
}

export function fetchWork(apiClient: ApiClient, { slug, includeLocked }: FetchWorkParams): Promise<Work> {
  return apiClient.getRequiredRecord<Work>(apiPath`/v2/works/${slug}`, 'work', {
    withLove: true,
    includeLocked,
  });
}

/** Where the picture can be downloaded as it was uploaded. */
export const getWorkDownloadUrl = (slug: string): string =>
  `${config.apiUrl}/api${apiPath`/v2/works/${slug}/download`}`;

/** The work whose picture stands at the top of a profile. */
export function getByHeroUuid(
  apiClient: ApiClient,
  { heroUuid }: { readonly heroUuid: string },
): Promise<Work> {
  return apiClient.getRequiredRecord<Work>(apiPath`/v2/works/by-hero-uuid/${heroUuid}`, 'work');
}

export function fetchWorksRemovedFromPortfolio(
  apiClient: ApiClient,
  { profileSlug, offset, limit }: PageParams & { readonly profileSlug: string },
): Promise<Work[]> {
  const path = apiPath`/v2/works/removed-from-portfolio/${profileSlug}`;
  return apiClient.getRequiredRecords<Work>(path, 'work', { offset, limit });
}

/** Whom a profile follows, those with the newest works first. */
export function fetchProfilesFollowedByMostRecentWork(
  apiClient: ApiClient,
  { slug, offset, limit }: PageParams & WorkSlug,
): Promise<Profile[]> {
  const path = apiPath`/v2/profiles/${slug}/following-by-recent-work`;
  return apiClient.getRequiredRecords<Profile>(path, 'profile', { offset, limit });
}

/** What only those who may see a work's private side get to know. */
export function getWorkOwnerInfo(apiClient: ApiClient, { slug }: WorkSlug): Promise<WorkOwnerInfo> {
  return apiClient.getRequiredRecord<WorkOwnerInfo>(apiPath`/v2/works/${slug}/owner-info`, 'workOwnerInfo');
}

interface WorkChanges {
  readonly hasSensitiveContent?: boolean;
  readonly caption?: string | null;
  readonly wardrobeCreditsText?: string | null;
  readonly primaryCategory?: string | null;
  readonly tags?: readonly string[];
  readonly adminTags?: readonly string[];
}

/** Saves changes of a work and gives the work as it stands afterwards. */
export async function updateWork(
  apiClient: ApiClient,
  { slug, hasSensitiveContent, ...changes }: WorkSlug & WorkChanges,
): Promise<Work> {
  if (typeof hasSensitiveContent === 'boolean') {
    await setSensitiveContent(apiClient, { slug, hasSensitiveContent });
  }
  if (Object.values(changes).every((value) => value === undefined)) {
    return fetchWork(apiClient, { slug, includeLocked: true });
  }
  const work = extractRecord<Work>(await apiClient.post(apiPath`/v2/works/${slug}`, changes), 'work');
  if (!work) throw new InvariantError('missing work in update work response');
  return work;
}

/** Support may have locked the mark; then the service answers with the code "workSensitiveContentLockedBySupport". */
export async function setSensitiveContent(
  apiClient: ApiClient,
  { slug, ...change }: WorkSlug & { readonly hasSensitiveContent: boolean },
): Promise<void> {
  await apiClient.post(apiPath`/v2/works/${slug}/sensitive-content`, change);
}

/** Shows works to everyone, or only to those who made them. */
export async function setWorksPrivacy(
  apiClient: ApiClient,
  change: { readonly ids: readonly number[]; readonly isPrivate: boolean },
): Promise<void> {
  await apiClient.post('/v2/works/set-privacy', change);
}

interface PortfolioWork {
  readonly workSlug: string;
  readonly profileSlug: string;
}

/** Who hides a work and thinks better of it gets what they wanted last. */
const changePortfolio = ({ workSlug, profileSlug }: PortfolioWork, send: () => Promise<unknown>) =>
  change(`${getWorkThing(workSlug)}/portfolio/${profileSlug}`, send);

export async function removeFromPortfolio(apiClient: ApiClient, work: PortfolioWork): Promise<void> {
  const path = apiPath`/v2/works/${work.workSlug}/remove-from-portfolio/${work.profileSlug}`;
  await changePortfolio(work, () => apiClient.post(path));
}

export async function unRemoveFromPortfolio(apiClient: ApiClient, work: PortfolioWork): Promise<void> {
  const path = apiPath`/v2/works/${work.workSlug}/un-remove-from-portfolio/${work.profileSlug}`;
  await changePortfolio(work, () => apiClient.post(path));
}

/** Where a work was loved, for the service's rankings. Without a known place it is empty. */
export interface WorkLoveContext {
  readonly primaryFeedCategorySlug?: string;
  readonly collectionType?: WorkCollectionType | null;
  readonly collectionParams?: Readonly<Record<string, unknown>> | null;
  readonly lovedFromProfileSlug?: string;
  readonly subCollectionType?: WorkCollectionType | null;
  readonly subCollectionParams?: Readonly<Record<string, unknown>> | null;
}

export async function loveWork(
  apiClient: ApiClient,
  { slug, workLoveContext }: WorkSlug & { readonly workLoveContext: WorkLoveContext },
): Promise<void> {
  await apiClient.post(apiPath`/v2/works/${slug}/love`, workLoveContext);
}

export async function unloveWork(apiClient: ApiClient, { slug }: WorkSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/works/${slug}/unlove`, {});
}

/** Moderators take a work out of the feeds; its makers go on seeing it as before. */
export async function muteWork(apiClient: ApiClient, { slug }: WorkSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/works/${slug}/mute`, {});
}

export async function unmuteWork(apiClient: ApiClient, { slug }: WorkSlug): Promise<void> {
  await apiClient.post(apiPath`/v2/works/${slug}/unmute`, {});
}
