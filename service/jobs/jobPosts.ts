import type { JobPost } from '@/features/jobs/jobPost';

import type { Db } from '../db';
import { getCity, getCityName } from '../places/cities';
import { members } from '../profile/members';
import { JOB_POSTS, type JobPostSeed } from './jobPostSeeds';

const DAY = 86_400_000;
const FIRST_ID = 701;

type OfViewer = 'posterProfile' | 'createdByProfile' | 'viewerSaves' | 'viewerContracts';

/** A post without what depends on its viewer. */
export interface StoredJobPost extends Omit<JobPost, OfViewer> {
  readonly posterId: number;
  readonly createdById: number;
}

/** Every job on offer, the newest first. */
export function jobPosts(db: Db): StoredJobPost[] {
  const known = db.get(members);
  return JOB_POSTS.flatMap((seed, index) => {
    const [poster, creator] = [known.bySlug(seed.poster), known.bySlug(seed.by)];
    return poster && creator ? [createJobPost(db, seed, FIRST_ID + index, poster.id, creator.id)] : [];
  }).sort((a, b) => (b.openDate ?? 0) - (a.openDate ?? 0));
}

function createJobPost(
  { startedAt }: Db,
  seed: JobPostSeed,
  id: number,
  posterId: number,
  createdById: number,
): StoredJobPost {
  const openDate = startedAt - seed.openedAgo * DAY;
  const city = seed.city ? getCity(seed.city) : null;
  return {
    id,
    posterId,
    createdById,
    slug: (Math.imul(id, 0x85ebca6b) >>> 0).toString(36),
    status: 'open',
    moderationStatus: 'approved',
    clientStatus: 'active',
    specialtyName: seed.specialty,
    jobType: seed.type,
    maxAcceptedContracts: seed.count ?? 1,
    targetLocation: city && { displayName: getCityName(city), country: city.country },
    targetLocationRadiusMiles: 50,
    requiredCountryCode: null,
    isPaid: seed.pay !== null,
    rateType: seed.pay?.rate ?? null,
    currencyCode: seed.pay?.currency ?? 'EUR',
    currencyMajorPart: seed.pay?.amount ?? null,
    currencyMinorPart: null,
    feeDescription: null,
    timeline: seed.timeline,
    description: seed.description,
    preferExperienceLevel: null,
    preferGender: seed.gender ?? null,
    preferHeightMinInches: null,
    preferHeightMaxInches: null,
    preferSkinTone: null,
    preferEyeColor: null,
    preferHairColor: null,
    preferAgeMin: null,
    preferAgeMax: null,
    preferOtherQualifications: null,
    sensitiveContentInvolved: false,
    contentCategorySlugs: ['fashion'],
    attachments: [],
    dateCreated: openDate - DAY,
    openDate,
    dateApplicationsClose: null,
    closeDate: null,
    dateCirculatedToViewer: null,
    dateLastApplicantActivity: null,
    underReviewReason: null,
  };
}
