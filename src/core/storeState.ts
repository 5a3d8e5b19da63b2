import type { KeyedRecord } from '@/core/keyedRecord';
import type { ProfileCollection } from '@/core/profileCollections';
import type { Specialty } from '@/domain/specialty';
import type { ProfileDupeStats } from '@/features/auth/profileDupeStats';
import type { PublisherSubmissionStats } from '@/features/calls/publisherSubmissionStats';
import type { SubmissionCategory, SubmissionCategoryCollection } from '@/features/calls/submissionCategory';
import type { ContentCategory } from '@/features/feed/contentCategory';
import type {
  ContentCategoryOpenCallsDetail,
  ContentCategoryWithTrendCount,
} from '@/features/feed/contentCategoryCounts';
import type { WorkCollection } from '@/features/feed/workCollection';
import type { JobContract, JobContractCollection } from '@/features/jobs/jobContract';
import type {
  JobBoardViewerData,
  JobPost,
  JobPostChangeLog,
  JobPostCollection,
} from '@/features/jobs/jobPost';
import type { ContactList } from '@/features/network/contactList';
import type { Notification } from '@/features/notifications/notification';
import type { RosterStatusUpdates, StatusCounts } from '@/features/profile/agencyRoster';
import type { Collaborator } from '@/features/profile/collaborator';
import type { Profile, ProfileModelDigital } from '@/features/profile/profile';
import type { ProfileServiceOffering, WorkPreferenceSettings } from '@/features/profile/workPreferences';
import type { Submission } from '@/features/submit/submission';
import type { Work } from '@/features/work/work';
import type { WorkContentCategoryEntry } from '@/features/work/workContentCategory';

/**
 * What the app remembers of the service's records while it runs. Each key belongs to one feature, whose updaters write
 * it; null until the first write. Calls stand under the owner's slug, "/" and their own slug.
 */
export interface StoreState {
  readonly worksBySlug: KeyedRecord<Work> | null;
  readonly workCollectionsById: KeyedRecord<WorkCollection> | null;
  readonly workContentCategoriesBySlug: KeyedRecord<readonly WorkContentCategoryEntry[]> | null;

  readonly profilesBySlug: KeyedRecord<Profile> | null;
  readonly profileCollectionsById: KeyedRecord<ProfileCollection> | null;
  readonly profileTopWorksBySlug: KeyedRecord<readonly Work[]> | null;
  readonly profileTopCoversBySlug: KeyedRecord<readonly Work[]> | null;
  readonly serviceOfferingsBySlug: KeyedRecord<readonly ProfileServiceOffering[]> | null;
  readonly profileBestCollaboratorsBySlug: KeyedRecord<readonly Collaborator[]> | null;
  /** By profile slug, then by the list's sort. */
  readonly profileTopContentCategoriesBySlug: KeyedRecord<
    KeyedRecord<{ readonly dateRefreshed: number; readonly slugs: readonly string[] }>
  > | null;
  readonly profileWorkContentCategoriesBySlug: KeyedRecord<{
    readonly dateRefreshed: number;
    readonly limit: number;
    readonly fromSubmissionsCreditedOn: readonly ContentCategory[];
  }> | null;
  readonly profileModelDigitalsBySlug: KeyedRecord<readonly ProfileModelDigital[]> | null;
  readonly workPreferencesBySlug: KeyedRecord<WorkPreferenceSettings> | null;
  readonly profileDupeStats: KeyedRecord<ProfileDupeStats> | null;
  readonly approvedSpecialties: readonly Specialty[] | null;

  readonly connectionRequsetCountsBySlug: KeyedRecord<number> | null;
  readonly contactListsBySlug: KeyedRecord<readonly ContactList[]> | null;
  /** By profile id. False after an unfollow. */
  readonly profilesFollowedSet: KeyedRecord<boolean> | null;
  readonly profilesDeclinedSet: KeyedRecord<boolean> | null;
  readonly showingConnectionFinder: boolean | null;

  readonly submissionCategoriesBySlugs: KeyedRecord<SubmissionCategory> | null;
  readonly detailedSubmissionCategoriesBySlugs: KeyedRecord<SubmissionCategory> | null;
  readonly unfinishedSubmissionsBySlugs: KeyedRecord<Submission | null> | null;
  readonly submissionCategoryCollectionsById: KeyedRecord<SubmissionCategoryCollection> | null;
  readonly topContentCategoriesByOpenCalls: readonly ContentCategoryOpenCallsDetail[] | null;
  readonly getPublishedSectionCovers: KeyedRecord<Work> | null;
  /** By the request's parameters, as JSON. */
  readonly publisherStatsByParams: KeyedRecord<PublisherSubmissionStats> | null;

  readonly jobPostsBySlug: KeyedRecord<JobPost> | null;
  readonly jobPostCollectionsById: KeyedRecord<JobPostCollection> | null;
  readonly jobBoardViewerData: JobBoardViewerData | null;
  readonly jobPostChangeLogsBySlug: KeyedRecord<readonly JobPostChangeLog[]> | null;
  readonly jobContractsById: KeyedRecord<JobContract> | null;
  readonly jobContractCollectionsById: KeyedRecord<JobContractCollection | null> | null;

  readonly notificationsByProfileSlug: KeyedRecord<readonly Notification[]> | null;

  readonly topContentCategories: {
    readonly timespanDays: number;
    readonly limit: number;
    readonly data: readonly ContentCategoryWithTrendCount[];
  } | null;
  /** False after an unfollow. */
  readonly contentCategoriesFollowedSet: KeyedRecord<boolean> | null;
  readonly contentCategoryHeroWorks: KeyedRecord<Work> | null;

  readonly rosterCountsByAgencySlug: KeyedRecord<StatusCounts> | null;
  readonly rosterStatusUpdatesByAgencySlug: KeyedRecord<RosterStatusUpdates> | null;
}

export function getEmptyStoreState(): StoreState {
  return {
    worksBySlug: null,
    workCollectionsById: null,
    workContentCategoriesBySlug: null,
    profilesBySlug: null,
    profileCollectionsById: null,
    profileTopWorksBySlug: null,
    profileTopCoversBySlug: null,
    serviceOfferingsBySlug: null,
    profileBestCollaboratorsBySlug: null,
    profileTopContentCategoriesBySlug: null,
    profileWorkContentCategoriesBySlug: null,
    profileModelDigitalsBySlug: null,
    workPreferencesBySlug: null,
    profileDupeStats: null,
    approvedSpecialties: null,
    connectionRequsetCountsBySlug: null,
    contactListsBySlug: null,
    profilesFollowedSet: null,
    profilesDeclinedSet: null,
    showingConnectionFinder: null,
    submissionCategoriesBySlugs: null,
    detailedSubmissionCategoriesBySlugs: null,
    unfinishedSubmissionsBySlugs: null,
    submissionCategoryCollectionsById: null,
    topContentCategoriesByOpenCalls: null,
    getPublishedSectionCovers: null,
    publisherStatsByParams: null,
    jobPostsBySlug: null,
    jobPostCollectionsById: null,
    jobBoardViewerData: null,
    jobPostChangeLogsBySlug: null,
    jobContractsById: null,
    jobContractCollectionsById: null,
    notificationsByProfileSlug: null,
    topContentCategories: null,
    contentCategoriesFollowedSet: null,
    contentCategoryHeroWorks: null,
    rosterCountsByAgencySlug: null,
    rosterStatusUpdatesByAgencySlug: null,
  };
}
