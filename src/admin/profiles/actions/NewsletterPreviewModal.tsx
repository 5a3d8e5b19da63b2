import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { config } from '@/core/settings/config';
import { t } from '@/core/texts/translations';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { WebPage } from '@/platform/WebPage';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { decideOnAddress, getSiteStartUrl } from '@/ui/navigation/siteAddresses';
import { darkColors } from '@/ui/theme/palette';
import { DarkTheme } from '@/ui/theme/themes';

import { NewsletterProfileInfo } from './NewsletterProfileInfo';

interface NewsletterPreviewModalProps {
  readonly profile: Profile;
  /** The mail as wide as on a phone. */
  readonly isMobile: boolean;
  readonly onToggleMobile: () => void;
  readonly onClose: () => void;
}

/** The member's newsletter, and what it was made from. */
export function NewsletterPreviewModal(props: NewsletterPreviewModalProps) {
  const { profile, isMobile, onToggleMobile, onClose } = props;
  return (
    <DarkTheme>
      <ContentModal accessibilityLabel={t('newsletterPreview')} onClose={onClose}>
        <NewsletterProfileInfo onToggleMobile={onToggleMobile} profile={profile} showingMobile={isMobile} />
        <View style={styles.area}>
          <View style={[styles.mail, { maxWidth: isMobile ? 400 : 800 }]}>
            <AdminProfileNewsletterPreviewContent slug={profile.slug} usePlaceholderParams={false} />
          </View>
        </View>
        <BottomNavSpacer />
      </ContentModal>
    </DarkTheme>
  );
}

interface AdminProfileNewsletterPreviewContentProps extends ProfileSlug {
  /** Shows where the values go in place of the values. */
  readonly usePlaceholderParams: boolean;
}

/** The mail itself, as the web app draws it. */
export function AdminProfileNewsletterPreviewContent(props: AdminProfileNewsletterPreviewContentProps) {
  const { slug, usePlaceholderParams } = props;
  const [height, setHeight] = useState(400);
  const page = {
    baseUrl: config.appUrl,
    initialPath: `/admin/newsletter-preview/${slug}${usePlaceholderParams ? '?usePlaceholderParams=true' : ''}`,
  };
  return (
    <View style={{ height }}>
      <WebPage
        mayLoad={(url) => decideOnAddress(url, page).type === 'load'}
        onHeight={setHeight}
        url={getSiteStartUrl(page)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: darkColors.panel2 },
  mail: { width: '100%', alignSelf: 'center' },
});
