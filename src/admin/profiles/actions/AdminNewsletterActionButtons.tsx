import { type ComponentType, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import type { Profile } from '@/domain/profile/profile';
import { getAdminRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import { useToggleState } from '@/ui/controls/useToggleState';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { BoltIcon } from '@/ui/icons/BoltIcon';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { SensitiveContentShowingIcon } from '@/ui/icons/SensitiveContentShowingIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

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

  async function confirmAndSend(
    question: { readonly title: string; readonly message: string },
    send: typeof sendTestEmail,
    results: { readonly done: string; readonly failed: string },
  ) {
    if (!(await showConfirmDialog({ theme, ...question }))) return;
    try {
      await send(apiClient, { profileId });
      showActionFeedback({ type: 'info', message: results.done });
    } catch (error) {
      showActionFeedback({ type: 'error', message: `${results.failed}: ${String(error)}` });
    }
  }

  const test = () =>
    confirmAndSend(
      {
        title: 'Send Test Email',
        message: 'Are you sure you want to send a test email for this newsletter?',
      },
      sendTestEmail,
      { done: 'Test email sent', failed: 'Failed to send test email' },
    );
  const rebuild = () =>
    confirmAndSend(
      { title: 'Rebuild Email', message: 'Are you sure you want to rebuild newsletter email?' },
      rebuildEmail,
      { done: 'Email rebuilt', failed: 'Failed to rebuild email' },
    );

  return (
    <View style={styles.cells}>
      <NewsletterCell icon={SensitiveContentShowingIcon} label="Preview" onPress={openPreview} />
      <NewsletterCell
        icon={SensitiveContentShowingIcon}
        label="Placeholders"
        route={getAdminRoute(`${PREVIEW_PATH}/${slug}?usePlaceholderParams=true`)}
      />
      <NewsletterCell icon={EmailIcon} label={'Test\u00a0email'} onPress={test} />
      <NewsletterCell
        icon={ClockIcon}
        label="History"
        route={getAdminRoute(`/newsletter-profile-history/${profileId}`)}
      />
      <NewsletterCell icon={BoltIcon} label="Rebuild" onPress={rebuild} />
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

interface NewsletterCellProps {
  readonly icon: ComponentType<IconProps>;
  readonly label: string;
  readonly route?: RouteRecord;
  readonly onPress?: () => unknown;
}

function NewsletterCell({ icon: Icon, label, route, onPress }: NewsletterCellProps) {
  const { colors } = useTheme();
  const content = (
    <View style={styles.row}>
      <Icon color={colors.slightlyMuted} size={15} />
      <Text color={colors.slightlyMuted} numberOfLines={1} size={13}>
        {label}
      </Text>
    </View>
  );
  if (route) {
    return (
      <Link {...route} style={styles.cell}>
        {content}
      </Link>
    );
  }
  return (
    <Pressable accessibilityRole="button" onPress={() => void onPress?.()} style={styles.cell}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cells: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', columnGap: '4%' },
  cell: { width: '48%', minHeight: 44, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
