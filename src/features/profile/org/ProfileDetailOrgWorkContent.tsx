import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { canShowAgencyRoster } from '@/domain/profile/agencyRoster';
import { canViewProfileContent, isStaffAdmin } from '@/domain/profile/permissions';
import { shouldShowProfileWork } from '@/domain/profile/profileRules';
import { AgencyRoster } from '@/features/orgs/roster/AgencyRoster';
import { PostPhotosButton } from '@/features/people/PostPhotosButton';
import { getAddWorkRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTextScale } from '@/ui/theme/useTextScale';

import type { StatusCounts } from '../agencyRoster';
import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { ProfileWorks } from '../works/ProfileWorks';
import { useIsHidingWorks } from '../works/useIsHidingWorks';
import { NoOrgPhotos } from './NoOrgPhotos';
import { type OrgWorkSection, parseOrgWorkSection, WorkSectionLabels } from './WorkSectionLabels';

interface OrgWorkContentProps extends ProfileDetailBodyProps {
  /** Only an agency has them. */
  readonly rosterCounts: StatusCounts | null;
  readonly containerWidth: number;
  readonly containerHeight: number;
}

/** The works of an organisation; an agency's talents. */
export function ProfileDetailOrgWorkContent(props: OrgWorkContentProps) {
  const { session, profile, profileDetail, isOwner, containerWidth, containerHeight } = props;
  const hasWorks = useHasWorks(props);
  const { replaceParams } = useRouter();
  const { hasTalent, section } = useOrgWorkSection(props);
  const isTalent = section === 'talent';
  const [wasTalent, setWasTalent] = useState(isTalent);
  if (isTalent && !wasTalent) setWasTalent(true);
  if (!profileDetail || !shouldShowProfileWork(profile, profileDetail)) return null;

  const side = isMobileWidth(containerWidth) ? 15 : 35;

  return (
    <>
      <View style={[styles.labels, { paddingHorizontal: side }]}>
        <WorkSectionLabels
          hasTalent={hasTalent}
          onSelect={(next) => replaceParams({ section: next })}
          profile={profile}
          section={section}
        />
        {isOwner && hasWorks ? <PostPhotos slug={profile.slug} /> : null}
      </View>
      {hasTalent && wasTalent ? (
        <View style={[{ minHeight: containerHeight }, !isTalent && styles.hidden]}>
          <AgencyRoster agency={profile} paddingHorizontal={side} placeholderHeight={containerHeight} />
        </View>
      ) : null}
      {isTalent ? null : hasWorks ? (
        <ProfileWorks {...props} backgroundColor="transparent" paddingLeft={side} />
      ) : props.workCollectionFetcherResult.works ? (
        <NoOrgPhotos
          canPost={isOwner || isStaffAdmin(session)}
          onShowPrivate={() => props.onSelectTab('private')}
          profile={profile}
          side={side}
          viewer={session}
        />
      ) : (
        <View style={{ height: containerHeight }} />
      )}
    </>
  );
}

/** Whether there is a feed to show, if only to say why it is empty. */
function useHasWorks(props: OrgWorkContentProps): boolean {
  const { session: viewerSession, profile, isOwner } = props;
  const { works, error } = props.workCollectionFetcherResult;
  const isHiding = useIsHidingWorks(props.collectionId);
  const isViewable = canViewProfileContent({ viewerSession, isOwner, profile, followed: null });
  // Under a genre without works too, or nobody could leave it.
  const isChosen = props.selectedTab === 'private' || props.selectedCategorySlug !== null;
  const hasWorks = isChosen || !isViewable || isHiding || Boolean(works?.length || error);

  // While another tab loads, the bar with the tabs stays where it is.
  const [hadWorks, setHadWorks] = useState(hasWorks);
  if (works && hadWorks !== hasWorks) setHadWorks(hasWorks);
  return hasWorks || (!works && hadWorks);
}

/** The route chooses; without that, an agency's talents go first where there are any, or somebody to add them. */
function useOrgWorkSection({ session, profile, isOwner, rosterCounts }: OrgWorkContentProps): {
  readonly hasTalent: boolean;
  readonly section: OrgWorkSection;
} {
  const { section } = useRouteParams();
  const hasOwnTalent = isOwner || (rosterCounts?.verified ?? 0) > 0;
  const hasTalent = canShowAgencyRoster(session, profile) && (hasOwnTalent || isStaffAdmin(session));
  if (!hasTalent) return { hasTalent, section: 'featuredWork' };
  return { hasTalent, section: parseOrgWorkSection(section) ?? (hasOwnTalent ? 'talent' : 'featuredWork') };
}

function PostPhotos({ slug }: { readonly slug: string }) {
  const { navigate } = useRouter();
  const width = 131 * useTextScale(); // leaves room for both labels on the narrowest phone
  return (
    <Pressable
      // A miss by a few pixels counts; a screen reader has the button itself.
      accessible={false}
      focusable={false}
      onPress={() => navigate(getAddWorkRoute({ slug, source: 'orgProfileWorks' }))}
      style={{ width }}
    >
      <PostPhotosButton buttonStyle="outline" categorySlug={null} forProfileSlug={slug} height={30} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  labels: {
    minHeight: 32,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 4,
    rowGap: 10,
    marginBottom: 15,
  },
  hidden: { display: 'none' },
});
