import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import {
  getBioLinkUrl,
  getProfileWebsiteUrl,
  getWebsiteContentShareInfo,
} from '@/domain/links/websiteAddresses';
import type { Profile } from '@/domain/profile/profile';
import { fetchWebsiteSettings, getWebsiteThing } from '@/domain/websites/websiteApi';
import { getWebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { showAndTrackNativeShare, supportsNativeShare } from '@/features/sharing/nativeShare';
import { useAppInsets } from '@/platform/safeArea';
import { ContentModal } from '@/ui/dialogs/ContentModal';

import { ShareHeading } from './ShareHeading';
import { SharePreview, type WebsiteShareType } from './SharePreview';
import { SocialButtons } from './SocialButtons';
import { SocialShareModal } from './SocialShareModal';
import type { SocialTargetType } from './socialTargets';
import { WebsiteAddress } from './WebsiteAddress';

interface WebsiteShareModalProps {
  readonly profile: Profile;
  readonly shareType: WebsiteShareType;
  /** The website went online a moment ago. */
  readonly launch?: boolean;
  readonly onClose: () => void;
}

/** Spreads the address of a member's website, or of their page of links. */
export function WebsiteShareModal({ profile, shareType, launch, onClose }: WebsiteShareModalProps) {
  const { slug } = profile;
  const title = profile.fullName.trim();
  const apiClient = useApiClient();
  const { bottom } = useAppInsets();
  const { data: settings, error } = useFetcher(
    fetchWebsiteSettings,
    { slug },
    { about: getWebsiteThing(slug) },
  ).req;
  const [socialTarget, setSocialTarget] = useState<SocialTargetType | null>(null);
  const [isShareAsked, setIsShareAsked] = useState(false);

  useEffect(() => {
    if (error) reportError(error);
  }, [error]);

  const getUrl = shareType === 'bioLink' ? getBioLinkUrl : getProfileWebsiteUrl;
  const websiteUrl = settings && getUrl(slug, settings);
  const shareInfo = websiteUrl && getWebsiteContentShareInfo({ profileSlug: slug, url: websiteUrl, title });

  const share = () => {
    if (shareInfo && supportsNativeShare()) void showAndTrackNativeShare(apiClient, shareInfo);
    else setIsShareAsked(true);
  };

  return (
    <>
      <ContentModal
        accessibilityLabel={t(shareType === 'bioLink' ? 'shareYourBioLink' : 'shareYourWebsite')}
        onClose={onClose}
        topSnapPoint="80%"
      >
        <View style={[styles.content, { paddingBottom: bottom + 20 }]}>
          <ShareHeading isLaunch={launch === true} shareType={shareType} />
          <WebsiteAddress profileSlug={slug} shareType={shareType} title={title} websiteUrl={websiteUrl}>
            {settings ? (
              <SharePreview
                profileSlug={slug}
                shareType={shareType}
                templateSettings={getWebsiteTemplateSettings(settings)}
              />
            ) : (
              <View style={styles.noPreview} />
            )}
          </WebsiteAddress>
          <SocialButtons onSelect={setSocialTarget} onShare={share} />
        </View>
      </ContentModal>
      {socialTarget && websiteUrl ? (
        <SocialShareModal
          onClose={() => setSocialTarget(null)}
          profileSlug={slug}
          shareType={shareType}
          title={title}
          type={socialTarget}
          websiteUrl={websiteUrl}
        />
      ) : null}
      {isShareAsked && shareInfo ? (
        <ContentShareModal {...shareInfo} onClose={() => setIsShareAsked(false)} showProfileSearch={false} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 24, padding: 20 },
  noPreview: { height: 200 },
});
