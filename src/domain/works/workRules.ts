import { isRecord } from '@/core/errors';
import { isLoggedIn, type Session } from '@/core/session/session';
import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import type { ContentShareInfo } from '@/core/tracking/tracking';
import { canEditWork, getCreditForProfile, isRep, isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';

import type { ProfileWorkType } from './profileWorkCollection';
import type { Credit, Work } from './work';
import { getCreditsForDisplay, isPublicationCredit } from './workCredits';

/** What a member may pick to post as works. */
export const DEFAULT_WORK_FILE_INPUT_ACCEPT =
  '.jpg,.jpeg,.png,.webp,.gif,.tif,.tiff,image/jpg,image/jpeg,image/png,image/webp,image/gif,image/tiff';

export function isWork(value: unknown): value is Work {
  return isRecord(value) && 'width' in value && 'height' in value && 'slug' in value;
}

/** Names the people who made a work: its label for screen readers, and its title when it is shared. */
export function formatWorkTitle(work: Work, viewerProfileId: number | null): string {
  if (work.credits.length === 0 || work.blockStatus) return t('photo');
  const { sortedCredits } = getCreditsForDisplay({
    workCredits: work.credits,
    uploaderProfileId: work.uploaderProfileId,
    viewerProfileId,
    excludeBlocked: true,
  });
  return t('photoBy', { names: sortedCredits.map((credit) => credit.creditedProfile.fullName).join(', ') });
}

/** What the heart on a tile does, and to which of the photos. */
export const getLoveLabel = (work: Work, viewerProfileId: number | null) =>
  `${t(work.loved ? 'unlove' : 'love')}: ${formatWorkTitle(work, viewerProfileId)}`;

export function getWorkContentShareInfo(
  work: Work,
  collectionId: string | null | undefined,
  viewerProfileId: number | null,
): ContentShareInfo {
  const query = collectionId ? `?collection=${encodeCollectionId(collectionId)}` : '';
  return {
    contentType: 'work',
    contentSlug: work.slug,
    contentUrl: `${config.appUrl}/works/${encodeURIComponent(work.slug)}${query}`,
    contentTitle: formatWorkTitle(work, viewerProfileId),
    isPrivateContent: work.isPrivate,
  };
}

/** Only what would break the address is escaped: ids made of slugs stay readable. */
function encodeCollectionId(collectionId: string): string {
  return encodeURIComponent(collectionId).replace(/%(2F|2C|3A)/g, decodeURIComponent);
}

interface CommentCountOptions {
  readonly includeCaption?: boolean;
  readonly viewerProfileId?: number | null;
}

/** What is said about a work, or null: whoever empties a caption may leave a blank in it. */
export const getCaption = ({ caption }: Pick<Work, 'caption'>): string | null => caption?.trim() || null;

/** The caption counts as the first comment where it stands among the comments: in the name of who posted the work. */
export function getWorkCommentCount(
  work: Work,
  { includeCaption, viewerProfileId }: CommentCountOptions,
): number {
  const hasCaption = includeCaption && getCaption(work) && getPosterCredit(work, viewerProfileId);
  return work.commentCount + (hasCaption ? 1 : 0);
}

/** The credit of who posted a work, if it stands and the viewer may see it. */
function getPosterCredit(work: Work, viewerProfileId: number | null | undefined): Credit | null {
  const { credits: workCredits, uploaderProfileId } = work;
  return getCreditsForDisplay({ workCredits, uploaderProfileId, viewerProfileId, excludeBlocked: true })
    .opCredit;
}

/** The organisation for which the member may make this work a cover. */
export function canEditWorkCoverForOrg(session: Session, work: Work): Profile | null {
  if (!canEditWork(session, work)) return null;
  const staff = isStaffAdmin(session);
  const credit = work.credits
    .filter(isPublicationCredit)
    .find(({ creditedProfile }) =>
      staff ? !isPelgraOrgProfile(creditedProfile) : isRep(session, creditedProfile),
    );
  return credit?.creditedProfile ?? null;
}

/** Whether the member, or somebody they represent, took the work out of their portfolio. */
export const isKeptOutOfPortfolio = (session: Session, work: Work): boolean =>
  getHidingProfiles(session, work).length > 0;

/** Of a profile's lists, those that hold no portfolio. */
const OTHER_WORKS: readonly (string | undefined)[] = [
  'loved',
  'covers',
  'private',
] satisfies ProfileWorkType[];

/**
 * Whether a work is hidden in the list that it stands in: in the portfolio that it was taken out of, and among the works
 * that were. Everywhere else it is a work like any other.
 */
export function isHiddenInList(session: Session, work: Work, collectionId: string): boolean {
  const [source, ownerSlug, type] = collectionId.split('/');
  if (source === 'removed-from-portfolio') return isLoggedIn(session);
  if (source !== 'profile' || OTHER_WORKS.includes(type)) return false;
  return getHidingProfiles(session, work).some(({ slug }) => slug === ownerSlug);
}

function getHidingProfiles(session: Session, { credits }: Work): readonly Profile[] {
  if (!isLoggedIn(session)) return [];
  const managed = session.detail?.managedReps?.map((rep) => rep.managedProfile) ?? [];
  return [session.profile, ...managed].filter(
    ({ id }) => getCreditForProfile(credits, id)?.showInPortfolio === false,
  );
}
