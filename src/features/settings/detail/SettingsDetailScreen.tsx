import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isGoneError } from '@/core/errors';
import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { useProfileAccountFetcher } from '@/features/profile/useProfileAccountFetcher';
import { useRefocused } from '@/navigation/focus';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { getSettingsListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { Nav } from '@/ui/navigation/Nav';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme, useTheme } from '@/ui/theme/themes';
import { useAppStateReactivateListener } from '@/ui/theme/useAppStateReactivateListener';

import { SettingsNav } from '../list/SettingsNav';
import { SettingsProfileSwitcher } from '../list/SettingsProfileSwitcher';
import { getSettingsSection } from './settingsSections';

/** One section of a profile's settings: the member's own, or those of a profile that they speak for. */
export function SettingsDetailScreen() {
  const viewerSession = useLoggedInSession();
  const router = useRouter();
  const params = useRouteParams();
  const slug = params.slug ? String(params.slug) : viewerSession.profile.slug;
  const section = params.section ? String(params.section) : 'profile';

  const nameProfile = useEffectEvent(() => {
    if (!params.slug) router.replaceParams({ ...params, slug });
  });
  useEffect(() => nameProfile(), []);

  return (
    <ScreenTheme type="light">
      <SettingsContent key={slug} section={section} slug={slug} viewerSession={viewerSession} />
    </ScreenTheme>
  );
}

interface SettingsContentProps {
  readonly viewerSession: LoggedInSession;
  readonly slug: string;
  readonly section: string;
}

function SettingsContent({ viewerSession, slug, section }: SettingsContentProps) {
  const router = useRouter();
  const { refreshSession } = useSessionContext();
  const { colors } = useTheme();
  const hasMobileWidth = isMobileWidth(useWindowDimensions().width);
  const isAdmin = isStaffAdmin(viewerSession);
  const { account, error, loading, refresh } = useProfileAccountFetcher(viewerSession, slug, {
    revalidate: false,
  });
  const reload = () => void refresh();
  const reloadAfterChange = async () => {
    await refresh();
    // The menus show the member's organisations as the session knows them.
    const { managedReps } = viewerSession.detail;
    if (managedReps?.some(({ managedProfile }) => managedProfile.slug === slug)) void refreshSession();
  };
  useRefocused(reload);
  useAppStateReactivateListener(reload);
  const updateSession = useEffectEvent(() => {
    if (slug === viewerSession.profile.slug) void refreshSession();
  });
  useEffect(() => {
    if (section !== 'notifications') return undefined;
    return router.addListener('beforeRemove', () => updateSession());
  }, [router, section]);
  const page = { title: t('settings'), contentGroup: 'account', eventType: 'viewedSettings' } as const;
  useTrackPageView({ ...page, data: { section } }, [section]);

  return (
    <View style={[styles.screen, { backgroundColor: colors.bg }]}>
      <Nav
        backFallbackRoute={getSettingsListRoute({ slug })}
        title={
          <SettingsProfileSwitcher
            isMobile={hasMobileWidth}
            section={section}
            selectedProfile={account?.profile ?? null}
            viewerSession={viewerSession}
          />
        }
      />
      <TopNavSpacer />
      <LoadingContent
        // What is loaded stays while it is loaded again, unless the viewer has left the team meanwhile.
        req={{ data: account, error: isGoneError(error) || !(account || loading) ? error : null, refresh }}
        style={styles.content}
      >
        {(session) => {
          const isForbidden = section === 'admin' && !isAdmin;
          const Section = isForbidden ? null : getSettingsSection(session.profile, section);
          const { id, organizationAccountType } = session.profile;
          return (
            <>
              {hasMobileWidth ? null : (
                <SettingsNav
                  hasMobileWidth={false}
                  hasMultipleProfiles={Boolean(viewerSession.detail.managedReps?.length)}
                  isAdmin={isAdmin}
                  isPublisher={isPublisherProfile(session.profile)}
                  profileId={id}
                  profileType={organizationAccountType ?? 'creative'}
                  selectedSection={section}
                  slug={slug}
                />
              )}
              <View style={styles.section}>
                {Section ? (
                  <Section
                    isAdmin={isAdmin}
                    onRefresh={reloadAfterChange}
                    section={section}
                    session={session}
                  />
                ) : (
                  <GetStarted />
                )}
              </View>
            </>
          );
        }}
      </LoadingContent>
      <BottomNavSpacer inset={false} />
    </View>
  );
}

function GetStarted() {
  const { colors } = useTheme();
  return (
    <View style={styles.start}>
      <Text center color={colors.muted} size={24}>
        {t('settingsGetStarted')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, flexDirection: 'row' },
  section: { flex: 1 },
  start: { height: 200, alignItems: 'center', justifyContent: 'center', padding: 20 },
});
