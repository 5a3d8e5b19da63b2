import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { isStaffAdmin } from '@/domain/profile/permissions';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { getSettingsListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme, useTheme } from '@/ui/theme/themes';

import { SettingsNav } from '../list/SettingsNav';
import { SettingsProfileSwitcher } from '../list/SettingsProfileSwitcher';
import { getSettingsSection } from './settingsSections';
import { useSettingsAccount } from './useSettingsAccount';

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
  const { colors } = useTheme();
  const hasMobileWidth = isMobileWidth(useWindowDimensions().width);
  const isAdmin = isStaffAdmin(viewerSession);
  const { req, reloadAfterChange } = useSettingsAccount(viewerSession, { slug, section });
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
            selectedProfile={req.data?.profile ?? null}
            viewerSession={viewerSession}
          />
        }
      />
      <TopNavSpacer />
      <LoadingContent req={req} style={styles.content}>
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
                  slug={session.profile.slug}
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
