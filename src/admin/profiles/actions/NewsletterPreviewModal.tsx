import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { darkColors } from '@/ui/theme/palette';
import { DarkTheme } from '@/ui/theme/themes';

import { AdminProfileNewsletterPreviewContent } from './AdminProfileNewsletterPreviewContent';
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

const styles = StyleSheet.create({
  area: { backgroundColor: darkColors.panel2 },
  mail: { width: '100%', alignSelf: 'center' },
});
