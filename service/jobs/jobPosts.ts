import type { JobPost, JobPostChangeLog } from '@/domain/jobs/jobPost';

import type { Db } from '../db';
import { getCity, getCityName } from '../places/cities';
import { members } from '../profile/members';
import { JOB_POSTS, type JobPostSeed } from './jobPostSeeds';

const DAY = 86_400_000;
const FIRST_ID = 701;

/** Where the board is open. */
const JOB_CITY = getCity('Los Angeles');
const { country, lat, lon } = JOB_CITY;

type OfViewer = 'posterProfile' | 'createdByProfile' | 'viewerSaves' | 'viewerContracts';

/** A post without what depends on its viewer. */
export interface StoredJobPost extends Omit<JobPost, OfViewer> {
  readonly posterId: number;
  readonly createdById: number;
  /** Once it has opened; the oldest first. */
  readonly changes: StoredChange[];
  /** Who keeps it for later. */
  readonly savedBy: Set<number>;
}

export interface StoredChange extends Omit<JobPostChangeLog, 'editor'> {
  readonly editorId: number;
}

export class JobPosts {
  constructor(readonly all: StoredJobPost[]) {}

  byId(id: number): StoredJobPost | null {
    return this.all.find((post) => post.id === id) ?? null;
  }

  bySlug(slug: string): StoredJobPost | null {
    return this.all.find((post) => post.slug === slug) ?? null;
  }

  addDraft(seed: JobPostSeed, startedAt: number, posterId: number, createdById: number): StoredJobPost {
    const id = Math.max(0, ...this.all.map((post) => post.id)) + 1;
    const draft = { ...createJobPost(startedAt, seed, id, posterId, createdById), dateCreated: startedAt };
    this.all.unshift(draft);
    return draft;
  }

  remove(post: StoredJobPost) {
    this.all.splice(this.all.indexOf(post), 1);
  }
}

/** Every job, the newest first. */
export function jobPosts(db: Db): JobPosts {
  const known = db.get(members);
  const posts = JOB_POSTS.flatMap((seed, index) => {
    const [poster, creator] = [known.bySlug(seed.poster), known.bySlug(seed.by ?? seed.poster)];
    if (!poster || !creator) throw new Error(`Nobody is called "${seed.poster}" or "${seed.by}"`);
    return createJobPost(db.startedAt, seed, FIRST_ID + index, poster.id, creator.id);
  });
  return new JobPosts(posts.sort((a, b) => (b.openDate ?? b.dateCreated) - (a.openDate ?? a.dateCreated)));
}

function createJobPost(
  startedAt: number,
  seed: JobPostSeed,
  id: number,
  posterId: number,
  createdById: number,
): StoredJobPost {
  const { status = 'open', pay, timeline } = seed;
  const isDraft = status === 'draft';
  // Two jobs of one day did not open in the same minute.
  const opened = startedAt - seed.openedAgo * DAY - (id % 17) * 1_260_000;
  const applicationsClose = opened + (timeline === 'urgent' ? 7 : 30) * DAY;
  return {
    id,
    posterId,
    createdById,
    slug: (Math.imul(id, 0x85ebca6b) >>> 0).toString(36),
    status,
    moderationStatus: seed.moderation ?? 'approved',
    clientStatus: 'active',
    specialtyName: seed.specialty,
    jobType: seed.type,
    maxAcceptedContracts: seed.count === undefined ? 1 : seed.count,
    targetLocation: { displayName: getCityName(JOB_CITY), country, lat, lon },
    targetLocationRadiusMiles: 60,
    requiredCountryCode: null,
    isPaid: pay !== null,
    rateType: pay?.rate ?? null,
    currencyCode: 'USD',
    currencyMajorPart: pay?.amount ?? null,
    currencyMinorPart: pay?.amount === undefined ? null : 0,
    feeDescription: null,
    timeline,
    description: seed.description,
    preferExperienceLevel: null,
    preferGender: null,
    preferHeightMinInches: null,
    preferHeightMaxInches: null,
    preferSkinTone: null,
    preferEyeColor: null,
    preferHairColor: null,
    preferAgeMin: null,
    preferAgeMax: null,
    preferOtherQualifications: null,
    ...seed.wishes,
    sensitiveContentInvolved: false,
    contentCategorySlugs: seed.genre ? [seed.genre] : [],
    attachments: [],
    dateCreated: opened - DAY / 4,
    openDate: isDraft ? null : opened,
    dateApplicationsClose: isDraft ? null : applicationsClose,
    closeDate: isDraft ? null : applicationsClose + 60 * DAY,
    dateCirculatedToViewer: isDraft ? null : opened,
    dateLastApplicantActivity: null,
    underReviewReason: null,
    adminNote: null,
    savedBy: new Set(),
    changes: isDraft
      ? []
      : [
          {
            dateCreated: opened,
            editorId: createdById,
            note: null,
            updatedValues: { status: { oldValue: 'draft', newValue: 'open' } },
          },
        ],
  };
}
