import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn, type Session } from '@/core/session/session';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { canEditRoster } from '@/domain/profile/agencyRoster';
import type { Profile } from '@/domain/profile/profile';
import { canProfileHaveHero, isAgencyProfile } from '@/domain/profile/profileRules';
import { CallsForWorkModal } from '@/features/calls/list/CallsForWorkModal';
import { useAgencyRosterCounts } from '@/features/orgs/roster/useAgencyRosterCounts';
import { useNavDimensions } from '@/navigation/navDimensions';
import { useIsNewVisit } from '@/navigation/useIsNewVisit';
import { usePageRefresh } from '@/navigation/usePageRefresh';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { HeroHeaderBackground } from '@/ui/theme/HeroHeaderBackground';

import { ProfileActionBar } from '../actions/ProfileActionBar';
import type { StatusCounts } from '../agencyRoster';
import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { OrgMasthead } from './OrgMasthead';
import { OrgSections } from './OrgSections';

export interface ProfileDetailOrgContentProps extends ProfileDetailBodyProps {
  /** `false` where the page around it keeps clear of the bars already. */
  readonly includeInsets?: boolean;
  /** In place of what the viewer can do about the organisation. */
  readonly customActionBar?: ReactNode;
}

/** The page of an organisation that somebody looks after. */
export function ProfileDetailOrgContent(props: ProfileDetailOrgContentProps) {
  const { session, profile, profileDetail, orgData, isOwner, groupId } = props;
  const { includeInsets = true, customActionBar } = props;
  const { insets, topNavHeight } = useNavDimensions();
  const [isShowingCalls, setIsShowingCalls] = useState(false);
  const rosterCounts = useRosterCounts(session, profile);

  const isHeroWithheld = profileDetail?.heroHasSensitiveContent && isSensitiveContentProhibitedPlatform();
  const heroUuid = canProfileHaveHero(profile) && !isHeroWithheld ? profile.heroUuid : null;
  const calls = profile.acceptsSubmissions ? (orgData?.submissionCategories ?? []) : [];
  const isLoaded = Boolean(profileDetail && orgData);
  const submission =
    calls.length > 0 && isLoaded && !profile.blockStatus
      ? { secondaryButtonLabel: t('submit'), onPressSecondaryButton: () => setIsShowingCalls(true) }
      : null;

  return (
    <View>
      {heroUuid ? <HeroHeaderBackground heroUuid={heroUuid} showNavPlaceholder={includeInsets} /> : null}
      <View style={includeInsets && { paddingTop: insets.top + topNavHeight }}>
        <View>
          <OrgMasthead {...props} hasHero={Boolean(heroUuid)} />
        </View>
        <View style={styles.actions}>
          {customActionBar ?? (
            <ProfileActionBar
              isLoggedIn={isLoggedIn(session)}
              isOwner={isOwner}
              profile={profile}
              profileDetail={profileDetail}
              secondaryButtonStyle="gradientOutline"
              {...submission}
            />
          )}
        </View>
        {profile.blockStatus ? null : profileDetail && orgData ? (
          <OrgSections
            {...props}
            calls={calls}
            orgData={orgData}
            profileDetail={profileDetail}
            rosterCounts={rosterCounts}
          />
        ) : (
          <View style={styles.loading}>
            <Spinner2 timeout={500} />
          </View>
        )}
      </View>
      {isShowingCalls && calls.length > 0 ? (
        <CallsForWorkModal
          groupId={groupId}
          onClose={() => setIsShowingCalls(false)}
          org={profile}
          req={{ data: calls }}
          showHowItWorks
        />
      ) : null}
    </View>
  );
}

/** How many an agency represents, asked for along with the rest of its page. */
function useRosterCounts(session: Session, profile: Profile): StatusCounts | null {
  const revalidate = useIsNewVisit();
  const agencySlug = isAgencyProfile(profile) ? profile.slug : null;
  const { counts, refresh } = useAgencyRosterCounts({ agencySlug, revalidate });
  usePageRefresh(() => canEditRoster(session, profile) || refresh()); // its editors' list counts by itself
  return counts;
}

const styles = StyleSheet.create({
  actions: { paddingBottom: 40 },
  loading: { height: 150, alignItems: 'center', justifyContent: 'center' },
});
