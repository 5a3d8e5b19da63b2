import { StyleSheet, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { canShowAgencyRoster } from '@/domain/profile/agencyRoster';
import { shouldShowProfileWork } from '@/domain/profile/profileRules';
import { AgencyRoster } from '@/features/orgs/roster/AgencyRoster';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTheme } from '@/ui/theme/themes';

import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { ProfileWorks } from '../works/ProfileWorks';
import { parseOrgWorkSection, WorkSectionLabels } from './WorkSectionLabels';

interface UnclaimedOrgWorkContentProps extends ProfileDetailBodyProps {
  readonly containerWidth: number;
  readonly containerHeight: number;
}

/** Who names an unclaimed organisation as their agency, and the works that credit it. */
export function ProfileDetailOrgUnclaimedWorkContent(props: UnclaimedOrgWorkContentProps) {
  const { session, profile, profileDetail, showSidebar, containerWidth, containerHeight } = props;
  const { colors } = useTheme();
  const { replaceParams } = useRouter();
  const routeParams = useRouteParams();
  if (!shouldShowProfileWork(profile, profileDetail)) return null;

  const side = showSidebar ? 0 : 15;
  const hasTalent = canShowAgencyRoster(session, profile);
  const section = hasTalent ? (parseOrgWorkSection(routeParams.section) ?? 'talent') : 'featuredWork';

  return (
    <>
      <View style={[styles.labels, { paddingHorizontal: side, paddingTop: showSidebar ? 40 : 20 }]}>
        <WorkSectionLabels
          hasTalent={hasTalent}
          onSelect={(next) => replaceParams({ section: next })}
          profile={profile}
          section={section}
        />
      </View>
      {section === 'talent' ? (
        <View style={showSidebar && styles.roster}>
          <AgencyRoster
            agency={profile}
            cols={isMobileWidth(containerWidth) ? 1 : 2}
            paddingHorizontal={side}
            placeholderHeight={containerHeight}
          />
        </View>
      ) : (
        <ProfileWorks {...props} backgroundColor={colors.panel1} isOwner={false} paddingLeft={side} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  labels: { paddingBottom: 15 },
  roster: { paddingRight: 20 },
});
