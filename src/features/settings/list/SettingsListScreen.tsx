import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useLoggedInSession, useSessionActions } from '@/core/session/SessionProvider';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { canViewAccount } from '@/domain/profile/useProfileAccountFetcher';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NiceError } from '@/ui/loading/NiceError';
import { Nav } from '@/ui/navigation/Nav';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme, useTheme } from '@/ui/theme/themes';

import { SettingsNav } from './SettingsNav';
import { SettingsProfileSwitcher } from './SettingsProfileSwitcher';

/** What can be set for a profile, section by section. */
export function SettingsListScreen() {
  return (
    <ScreenTheme type="light">
      <SettingsList />
    </ScreenTheme>
  );
}

function SettingsList() {
  const viewerSession = useLoggedInSession();
  const router = useRouter();
  const params = useRouteParams();
  const { colors } = useTheme();
  const hasMobileWidth = isMobileWidth(useWindowDimensions().width);
  const ownProfile = viewerSession.profile;
  const slug = params.slug ? String(params.slug) : ownProfile.slug;
  const request = useProfileDetailFetcher(slug, slug === ownProfile.slug ? ownProfile : null, {
    revalidate: false,
    updateViewerSession: false,
  });
  useTrackPageView({ title: t('settings'), contentGroup: 'account', eventType: 'viewedSettings' }, []);

  const nameProfile = useEffectEvent(() => {
    if (!params.slug) router.replaceParams({ slug });
  });
  useEffect(() => nameProfile(), []);

  return (
    <View style={[styles.screen, { backgroundColor: colors.bg }]}>
      <Nav
        title={
          <SettingsProfileSwitcher
            isMobile={hasMobileWidth}
            section={params.section ? String(params.section) : null}
            selectedProfile={request.data}
            viewerSession={viewerSession}
          />
        }
      />
      <TopNavSpacer />
      <LoadingContent req={request} style={styles.content}>
        {(profile) => {
          if (!canViewAccount(viewerSession, profile)) return <NoAccess />; // the team has let them go
          return (
            <>
              <SettingsNav
                hasMobileWidth={hasMobileWidth}
                hasMultipleProfiles={Boolean(viewerSession.detail.managedReps?.length)}
                isAdmin={isStaffAdmin(viewerSession)}
                isPublisher={isPublisherProfile(profile)}
                profileId={profile.id}
                profileType={profile.organizationAccountType ?? 'creative'}
                slug={profile.slug}
              />
              {hasMobileWidth ? null : (
                <View style={styles.start}>
                  <SettingsOutlineIcon color={colors.veryMuted} size={80} />
                  <Text center color={colors.mutedText} size={20}>
                    {t('settingsGetStarted')}
                  </Text>
                </View>
              )}
            </>
          );
        }}
      </LoadingContent>
      <BottomNavSpacer />
    </View>
  );
}

function NoAccess() {
  const { refreshSession } = useSessionActions();
  return (
    <View style={styles.refusal}>
      <NiceError
        buttonLabel={t('retry')}
        message={t('unauthorizedMessage')}
        onButtonPress={refreshSession}
        title={t('unauthorizedTitle')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, flexDirection: 'row' },
  refusal: { flex: 1 },
  start: { flex: 1, height: 300, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
});
