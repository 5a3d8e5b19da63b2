import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getAdminRoute } from '@/navigation/routeHelpers';
import { useToggleState } from '@/ui/controls/useToggleState';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { BoltIcon } from '@/ui/icons/BoltIcon';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import { SensitiveContentShowingIcon } from '@/ui/icons/SensitiveContentShowingIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ActionCell, type AdminSidebarButtonProps } from './AdminSidebarButton';
import { NewsletterPreviewModal } from './NewsletterPreviewModal';
import { rebuildEmail, sendTestEmail } from './profileActionApi';

const PREVIEW_PATH = '/newsletter-preview';

/** What staff do with the mail about new opportunities that the member gets. */
export function AdminNewsletterActionButtons({ profile }: { readonly profile: Profile }) {
  const { id: profileId, slug } = profile;
  const apiClient = useApiClient();
  const { theme } = useTheme();
  const [isPreviewOpen, , openPreview, closePreview] = useToggleState(false);
  const [isMobile, setIsMobile] = useState(false);

  async function confirmAndSend(action: 'sendTestEmail' | 'rebuildEmail', send: typeof sendTestEmail) {
    if (!(await showConfirmDialog({ theme, title: t(action), message: t(`${action}Confirm`) }))) return;
    try {
      await send(apiClient, { profileId });
      showActionFeedback({ type: 'info', message: t(`${action}Done`) });
    } catch (error) {
      showActionFeedback({ type: 'error', message: t(`${action}Failed`, { reason: String(error) }) });
    }
  }

  return (
    <View style={styles.cells}>
      <NewsletterCell icon={SensitiveContentShowingIcon} label={t('preview')} onPress={openPreview} />
      <NewsletterCell
        icon={SensitiveContentShowingIcon}
        label={t('placeholders')}
        route={getAdminRoute(`${PREVIEW_PATH}/${slug}?usePlaceholderParams=true`)}
      />
      <NewsletterCell
        icon={EmailIcon}
        label={t('testEmail')}
        onPress={() => confirmAndSend('sendTestEmail', sendTestEmail)}
      />
      <NewsletterCell
        icon={ClockIcon}
        label={t('history')}
        route={getAdminRoute(`/newsletter-profile-history/${profileId}`)}
      />
      <NewsletterCell
        icon={BoltIcon}
        label={t('rebuild')}
        onPress={() => confirmAndSend('rebuildEmail', rebuildEmail)}
      />
      {isPreviewOpen ? (
        <NewsletterPreviewModal
          isMobile={isMobile}
          onClose={closePreview}
          onToggleMobile={() => setIsMobile(!isMobile)}
          profile={profile}
        />
      ) : null}
    </View>
  );
}

type NewsletterCellProps = Pick<AdminSidebarButtonProps, 'icon' | 'label' | 'route' | 'onPress'>;

function NewsletterCell({ icon: Icon, label, ...action }: NewsletterCellProps) {
  const { colors } = useTheme();
  return (
    <ActionCell {...action} style={styles.cell}>
      <View style={styles.row}>
        <Icon color={colors.slightlyMuted} size={15} />
        <Text color={colors.slightlyMuted} numberOfLines={1} size={13}>
          {label}
        </Text>
      </View>
    </ActionCell>
  );
}

const styles = StyleSheet.create({
  cells: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', columnGap: '4%' },
  cell: { width: '48%', minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
