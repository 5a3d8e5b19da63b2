import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { sendUnlessDone } from '@/core/requests/refusals';
import { useFetcher } from '@/core/requests/useFetcher';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { unlinkAccount, unlinkAccounts } from '@/domain/profile/accountApi';
import { isSupportAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { fetchLinkedProfiles } from '@/domain/profile/profileApi';
import { SmallProfileInfo } from '@/features/people/cards/SmallProfileInfo';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { IconButton } from '@/ui/controls/IconButton';
import { EditableSettingGroup } from '@/ui/controls/settings/EditableSettingGroup';
import { EditableSettingHeading } from '@/ui/controls/settings/EditableSettingHeading';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminAccountLinkTool } from './AdminAccountLinkTool';

interface LinkedProfileManagerProps {
  readonly profile: Profile;
  readonly onUnlink?: () => void;
}

/** The other profiles that share this login. Without any it is there for staff only. */
export function LinkedProfileManager({ profile, onUnlink }: LinkedProfileManagerProps) {
  const apiClient = useApiClient();
  const viewerSession = useLoggedInSession();
  const { colors } = useTheme();
  const { slug } = profile;
  const { req, refresh } = useFetcher(fetchLinkedProfiles, { slug });
  const [{ loading: isBusy, error: failure }, submit, { reset }] = useSubmitRequest();
  const [isAdminMode] = useAdminModeToggle();
  if (!req.data?.length && !isAdminMode) return null;

  async function unlink(linked: Profile) {
    const isSure = await showConfirmDialog({
      title: t('unlinkAccount'),
      message: t('unlinkAccountConfirm'),
      confirmLabel: t('unlink'),
      theme: 'light',
    });
    if (!isSure) return;

    const send = () =>
      isSupportAdmin(viewerSession)
        ? unlinkAccounts(apiClient, { slug, otherSlug: linked.slug })
        : unlinkAccount(apiClient, { slug: linked.slug });
    const isUnlinked = async () =>
      (await fetchLinkedProfiles(apiClient, { slug })).every(({ id }) => id !== linked.id);

    await submit(async () => {
      await sendUnlessDone(send, isUnlinked);
      showActionFeedback({ type: 'info', message: t('accountUnlinked') });
      onUnlink?.();
      await refresh(); // until then the list still offers to unlink it
    });
  }

  const isOff = isBusy || failure !== null;
  return (
    <View>
      {req.error && !req.loading ? (
        <NiceError buttonLabel={t('retry')} error={req.error} onButtonPress={refresh} />
      ) : failure ? (
        <NiceError buttonLabel={t('dismiss')} error={failure} onButtonPress={reset} />
      ) : null}
      <EditableSettingHeading>{t('linkedAccounts')}</EditableSettingHeading>
      <EditableSettingGroup>
        {req.data?.length === 0 ? (
          <Text color={colors.semiMuted} size={16} style={styles.none}>
            {t('noLinkedAccounts')}
          </Text>
        ) : null}
        {req.data?.map((linked) => (
          <View key={linked.id} style={[styles.row, { backgroundColor: colors.inputBg }]}>
            <ProfileLink slug={linked.slug} style={styles.profile}>
              <SmallProfileInfo colors={colors} profile={linked} showId />
            </ProfileLink>
            <IconButton
              box={44}
              color={isOff ? colors.muted : colors.fg}
              disabled={isOff}
              icon={XThickIcon}
              label={t('unlinkProfile', { name: linked.fullName })}
              onPress={() => void unlink(linked)}
              size={14}
            />
          </View>
        ))}
        {isAdminMode && isSupportAdmin(viewerSession) ? (
          <AdminAccountLinkTool onLink={() => void refresh()} profile={profile} />
        ) : null}
      </EditableSettingGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  none: { paddingTop: 10, paddingHorizontal: 10 },
  row: {
    maxWidth: 350,
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 4,
    paddingLeft: 10,
    borderRadius: 10,
  },
  profile: { flex: 1, paddingVertical: 8 },
});
