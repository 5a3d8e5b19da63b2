import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { fetchUserMergeableProfileDupes } from '@/domain/profile/profileDupeApi';
import { useRefocused } from '@/navigation/focus';
import { getProfileDupeListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRoutePath } from '@/navigation/useRouteParams';
import { EditableSettingGroup } from '@/ui/controls/settings/EditableSettingGroup';
import { EditableSettingHeading } from '@/ui/controls/settings/EditableSettingHeading';
import { SettingsButtons } from '@/ui/controls/settings/SettingsButtons';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Tells of other profiles that may be the member's own. Without any it is not there. */
export function DupeAccountInfo({ slug }: { readonly slug: string }) {
  const isAdminViewer = isStaffAdmin(useLoggedInSession());
  const router = useRouter();
  const target = useRoutePath();
  const { colors } = useTheme();
  const { req, refresh } = useFetcher(fetchUserMergeableProfileDupes, {
    slug,
    isSignup: false,
    isAdminViewer,
  });
  useRefocused(() => void refresh()); // the member may have joined some meanwhile
  const count = req.data?.length ?? 0;
  if (req.error || count === 0) return null;

  return (
    <View>
      <EditableSettingHeading>{t('duplicateAccounts')}</EditableSettingHeading>
      <EditableSettingGroup>
        <View style={styles.content}>
          <View style={styles.line}>
            <ErrorFilledIcon color={colors.inlineAlertTextFg} size={18} />
            <Text color={colors.inlineAlertTextFg} size={14} style={styles.text} weight={500}>
              {t('youHavePotentialDupeAccounts', { count })}
            </Text>
          </View>
          <SettingsButtons>
            <SimpleButton
              onPress={() => router.navigate(getProfileDupeListRoute({ slug, target }))}
              style="outline"
            >
              {t('reviewDuplicateAccounts')}
            </SimpleButton>
          </SettingsButtons>
        </View>
      </EditableSettingGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 14, padding: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
