import { timeAgo } from '@/core/texts/dates';
import { joinSentences } from '@/core/texts/sentences';
import { hasContactInfo } from '@/domain/links/contactLinks';
import { getWebsiteAndBioLinkUrls } from '@/domain/links/websiteAddresses';
import { countMeasurements } from '@/domain/measurements/measurements';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';

/** Whether there is anything to say about a person. */
export function shouldShowProfileAbout(profile: Pick<Profile, 'slug'>, detail: ProfileDetail): boolean {
  const pages = getWebsiteAndBioLinkUrls(profile.slug, detail);
  return Boolean(
    pages.websiteUrl ||
    pages.bioLinkUrl ||
    hasContactInfo(detail.contact ?? {}, pages) ||
    countMeasurements(detail.measurements) > 0 ||
    detail.tagline ||
    detail.bio ||
    detail.joinDate ||
    detail.paidProjects ||
    detail.unpaidCollaborations,
  );
}

/** "Photographer based in Paris": for who has not written anything. */
export function getBioFiller(profile: Pick<Profile, 'defaultSpecialtyName' | 'cityName'>): string {
  const { defaultSpecialtyName, cityName } = profile;
  return [defaultSpecialtyName, cityName && `based in ${cityName}`].filter(Boolean).join(' ');
}

/** A short text has room for how long they have been here. */
const SHORT_SUMMARY = 100;

/** All that fits into one line, ending in dots: there is more behind it. */
export function getAboutLine(
  profile: Pick<Profile, 'defaultSpecialtyName' | 'cityName'>,
  { tagline, bio, joinDate }: ProfileDetail,
  preferences: string,
): string {
  const own = `${tagline ?? ''} ${bio ?? ''}`.trim().replace(/[\r\n]+/g, ' ');
  const summary = own || getBioFiller(profile);
  const story =
    joinDate && summary.length < SHORT_SUMMARY
      ? joinSentences([summary, `Joined ${timeAgo({ date: joinDate, long: true }).toLowerCase()}`])
      : summary;
  return `${joinSentences([preferences, story])}...`;
}
