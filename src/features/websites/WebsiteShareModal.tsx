import {
  getBioLinkUrl,
  getProfileWebsiteUrl,
  getWebsiteContentShareInfo,
} from '@/domain/links/websiteAddresses';
import type { Profile } from '@/features/profile/profile';
import { ContentShareModal } from '@/features/settings/share/ContentShareModal';

interface WebsiteShareModalProps {
  readonly profile: Profile;
  readonly shareType: 'website' | 'bioLink';
  /** The website went online a moment ago. */
  readonly launch?: boolean;
  readonly onClose: () => void;
}

/** Spreads the address of a member's website, or of their page of links. */
export function WebsiteShareModal({ profile, shareType, onClose }: WebsiteShareModalProps) {
  const { slug, fullName, detail } = profile;
  const getUrl = shareType === 'website' ? getProfileWebsiteUrl : getBioLinkUrl;
  const info = getWebsiteContentShareInfo({
    profileSlug: slug,
    url: getUrl(slug, detail?.websiteDomain),
    title: fullName.trim(),
  });
  return <ContentShareModal {...info} onClose={onClose} />;
}

export { WebsiteShareModal as WebsiteShareModalClient };
