import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { ProfileDetail } from '@/domain/profile/profile';
import { isAgencyProfile } from '@/domain/profile/profileRules';
import { ConditionalCompleteOrgProfileChecklist } from '@/features/orgs/checklist/ConditionalCompleteOrgProfileChecklist';
import { WidthView } from '@/ui/controls/WidthView';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { useTheme } from '@/ui/theme/themes';

import type { StatusCounts } from '../agencyRoster';
import type { OrgDetailData } from '../orgDetailData';
import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { AddCallForWorkPrompt } from './AddCallForWorkPrompt';
import { OrgAbout } from './OrgAbout';
import { OrgCallForWorkHorizontalList } from './OrgCallForWorkHorizontalList';
import { OrgCoversFeed } from './OrgCoversFeed';
import { getPublicReps } from './orgRules';
import { OrgSection } from './OrgSection';
import { ProfileDetailOrgWorkContent } from './ProfileDetailOrgWorkContent';
import { ProfilePostedJobPosts } from './ProfilePostedJobPosts';
import { ProfileTeam } from './ProfileTeam';

interface OrgSectionsProps extends ProfileDetailBodyProps {
  readonly profileDetail: ProfileDetail;
  readonly orgData: OrgDetailData;
  /** Those that take submissions. */
  readonly calls: readonly SubmissionCategory[];
  /** Null until they are known; only an agency has them. */
  readonly rosterCounts: StatusCounts | null;
}

/** What an organisation shows of itself, from its covers to its works. */
export function OrgSections(props: OrgSectionsProps) {
  const { session, profile, profileDetail, orgData, calls, isOwner, showSidebar, onRefresh } = props;
  const { colors, isMobile } = useTheme();
  const side = isMobile ? 15 : 35; // as the buttons above and the works below
  const space = showSidebar ? 60 : 40;
  const hasNoCalls = calls.length === 0 && !orgData.isPartial;
  const canAddCall = isOwner && hasNoCalls && Boolean(profile.acceptsSubmissions);
  const hasOffers =
    orgData.covers.length > 0 || orgData.jobPosts.length > 0 || calls.length > 0 || canAddCall;

  return (
    <>
      <ConditionalCompleteOrgProfileChecklist
        containerStyle={styles.checklist}
        onRefresh={onRefresh}
        orgDetail={profileDetail}
        orgProfile={profile}
        viewerSession={session}
      />
      {orgData.covers.length > 0 ? (
        <OrgSection paddingBottom={space} paddingHorizontal={side} title={t('featuredCovers')}>
          <OrgCoversFeed align="left" paddingLeft={side} showLargeCards={false} slug={profile.slug} />
        </OrgSection>
      ) : null}
      {orgData.jobPosts.length > 0 ? (
        <ProfilePostedJobPosts
          initialJobPosts={orgData.jobPosts}
          paddingBottom={space}
          paddingLeft={side}
          paddingRight={side}
          paddingTop={0}
          profile={profile}
        />
      ) : null}
      {calls.length > 0 ? (
        <OrgSection
          paddingBottom={space}
          paddingHorizontal={side}
          title={t('callsForWorkCount', { count: calls.length })}
        >
          <OrgCallForWorkHorizontalList
            calls={calls}
            cardWidth={showSidebar ? 350 : 250}
            groupId={props.groupId ?? 'org-detail'}
            paddingLeft={side}
          />
        </OrgSection>
      ) : canAddCall ? (
        <OrgSection paddingBottom={40} paddingHorizontal={side} title={t('callsForWork')}>
          <View style={{ paddingHorizontal: side }}>
            <AddCallForWorkPrompt orgSlug={profile.slug} />
          </View>
        </OrgSection>
      ) : null}
      {hasOffers ? null : (
        <View
          style={
            showSidebar
              ? [styles.line, { marginHorizontal: side, backgroundColor: colors.divider }]
              : styles.gap
          }
        />
      )}
      <View style={{ paddingHorizontal: side, paddingBottom: space }}>
        <AboutAndTeam {...props} margin={showSidebar ? 0 : side} />
      </View>
      <OrgWorks {...props} />
    </>
  );
}

function AboutAndTeam(props: OrgSectionsProps & { readonly margin: number }) {
  const { profile, profileDetail, isOwner, showSidebar, margin } = props;
  const team = getPublicReps(profileDetail.reps ?? []);
  const about = (
    <OrgSection title={`${t('about')} ${profile.fullName}`}>
      <View style={styles.about}>
        <OrgAbout
          detail={profileDetail}
          followed={null}
          isOwner={isOwner}
          margin={margin}
          profile={profile}
          showInsights={profile.acceptsSubmissions}
        />
      </View>
    </OrgSection>
  );
  const people =
    team.length > 0 ? (
      <OrgSection title={t('team')}>
        <ProfileTeam publicReps={team} />
      </OrgSection>
    ) : null;

  if (!showSidebar) {
    return (
      <View style={styles.stack}>
        {about}
        {people}
      </View>
    );
  }
  return (
    <EvenlySplitRow spacer={40}>
      {about}
      {people ?? <View />}
    </EvenlySplitRow>
  );
}

/** An agency's works wait until it is known whom it represents: its talents go first. */
function OrgWorks(props: OrgSectionsProps) {
  const { height } = useWindowDimensions();
  if (isAgencyProfile(props.profile) && !props.rosterCounts) return null;

  return (
    <WidthView>
      {(width) => <ProfileDetailOrgWorkContent {...props} containerHeight={height} containerWidth={width} />}
    </WidthView>
  );
}

const styles = StyleSheet.create({
  checklist: { width: 320, maxWidth: '100%', alignSelf: 'center', marginBottom: 30 },
  gap: { height: 20 },
  line: { height: 1, marginBottom: 40 },
  about: { maxWidth: 600 },
  stack: { gap: 40 },
});
