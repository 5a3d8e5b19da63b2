import { config } from '@/core/settings/config';
import { getOwn, type KeyedRecord } from '@/core/store/keyedRecord';
import { t } from '@/core/texts/translations';
import type { ContentShareInfo } from '@/core/tracking/tracking';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';

import type { PricingOption } from './pricingOption';
import type { SubmissionCategory } from './submissionCategory';

const DETAILS = ['ownerId', 'lockOnAccept', 'copyrightOwnerOnly', 'wardrobeCreditsRequired'] as const;

/** A call as its own page shows it, with its requirements and ways to submit; lists leave them out. */
export type DetailedSubmissionCategory = SubmissionCategory &
  Required<Pick<SubmissionCategory, (typeof DETAILS)[number]>>;

/** Names a call in the store, in shares and in content views: slugs are unique within their owner only. */
export function getCallKey({ owner, slug }: Pick<SubmissionCategory, 'owner' | 'slug'>): string {
  return `${owner.slug}/${slug}`;
}

/** Whether a call's deadline is over; many calls have none. */
export function isCategoryClosed({ closeDate }: Pick<SubmissionCategory, 'closeDate'>): boolean {
  return Boolean(closeDate) && closeDate! < Date.now();
}

export function isCategoryOpen(
  call: Pick<SubmissionCategory, 'publishedDate' | 'openDate' | 'closeDate'>,
): boolean {
  const { publishedDate, openDate } = call;
  return Boolean(publishedDate && openDate) && openDate < Date.now() && !isCategoryClosed(call);
}

/** Why nobody can submit to a call now, as a key of its text. */
export function getCallObstacle(
  call: Pick<SubmissionCategory, 'publishedDate' | 'openDate' | 'closeDate'>,
): 'closed' | 'opensSoon' | null {
  if (isCategoryClosed(call)) return 'closed';
  return isCategoryOpen(call) ? null : 'opensSoon';
}

export function isCategoryActive({ archivedDate }: Pick<SubmissionCategory, 'archivedDate'>): boolean {
  return !archivedDate;
}

export function isDetailedSubmissionCategory(
  record: SubmissionCategory,
): record is DetailedSubmissionCategory {
  return DETAILS.every((key) => Object.hasOwn(record, key));
}

export function doesCategoryAcceptSubmissions(
  { listingOnly }: Pick<SubmissionCategory, 'listingOnly'>,
  org: Pick<Profile, 'securityLevel' | 'acceptsSubmissions' | 'blockStatus'>,
): boolean {
  const isClaimed = org.securityLevel !== UnclaimedLevel;
  return !listingOnly && isClaimed && Boolean(org.acceptsSubmissions) && !org.blockStatus;
}

type CallWithOptions = Pick<SubmissionCategory, 'pricingOptions' | 'minImages' | 'maxImages'>;

export function doesCategoryAcceptImages(call: CallWithOptions): boolean {
  return (call.pricingOptions ?? []).some((option) => areImagesAllowedInCategory(option, call));
}

export function areImagesAllowedInCategory(
  option: Pick<PricingOption, 'isCustomImageNum' | 'minImages' | 'maxImages'> | null | undefined,
  call: Pick<CallWithOptions, 'minImages' | 'maxImages'>,
): boolean {
  if (!option) return false;
  const { minImages, maxImages } = option.isCustomImageNum ? option : call;
  return Boolean(minImages || maxImages);
}

export function doesCategoryHaveFreeOptions(
  { pricingOptions = [] }: Pick<SubmissionCategory, 'pricingOptions'>,
  usesProPrice: boolean,
): boolean {
  return pricingOptions.some(
    ({ price, proPrice }) => Number(usesProPrice ? (proPrice ?? price) : price) === 0,
  );
}

export function getCategoryBySlugs(
  calls: KeyedRecord<SubmissionCategory> | null | undefined,
  ownerSlug: string,
  slug: string,
): SubmissionCategory | null {
  return getOwn(calls, `${ownerSlug}/${slug}`) ?? null;
}

export function getCategoryContentShareInfo(
  call: Pick<SubmissionCategory, 'owner' | 'slug' | 'title'>,
): ContentShareInfo {
  const { owner, slug, title } = call;
  return {
    contentType: 'submissionCategory',
    contentSlug: getCallKey(call),
    contentUrl: `${config.appUrl}/${owner.slug}/submissions/${slug}`,
    contentTitle: `${t('callForWork')}: ${title} - ${owner.fullName}`,
    isPrivateContent: false,
  };
}
