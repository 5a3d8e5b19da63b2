import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { formatLongDate } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { PublisherProInsightsContent } from '@/features/calls/insights/PublisherProInsightsContent';
import { ContentWithShowMore } from '@/ui/controls/ContentWithShowMore';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FoundingMemberPill } from './FoundingMemberPill';
import { getOrgBio } from './getOrgBio';
import { OrgContactLinks } from './OrgContactLinks';
import { OrgWebsiteLinks } from './OrgWebsiteLinks';

const LONG_BIO = 400;
const FOLDED_BIO_HEIGHT = 200;

interface OrgAboutProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  /** Null while nobody knows whether the viewer follows the organisation. */
  readonly followed: boolean | null;
  readonly showBio?: boolean;
  /** How the organisation deals with submissions, for publishers. */
  readonly showInsights?: boolean;
  /** The page's, beside all this. */
  readonly margin?: number;
  readonly showJoinDate?: boolean;
  readonly isOwner: boolean;
}

/** Who an organisation is, and where else it can be found. */
export function OrgAbout(props: OrgAboutProps) {
  const { profile, detail, followed, showBio = true, showInsights, showJoinDate = true, isOwner } = props;
  const { colors } = useTheme();
  const session = useSession();
  const bio = getOrgBio(profile, detail);
  const isUnclaimed = profile.securityLevel === UnclaimedLevel;

  return (
    <View style={styles.rows}>
      {showBio && detail.tagline ? (
        <Text color={colors.offFg} lineHeight={1.5} size={14} weight={600}>
          {detail.tagline}
        </Text>
      ) : null}
      {showBio && bio ? (
        <ContentWithShowMore enabled={bio.length > LONG_BIO && !isUnclaimed} maxHeight={FOLDED_BIO_HEIGHT}>
          <Text color={colors.offFg} lineHeight={1.5} size={14}>
            {bio}
          </Text>
        </ContentWithShowMore>
      ) : null}
      <OrgWebsiteLinks detail={detail} isOwner={isOwner} profile={profile} />
      <OrgContactLinks detail={detail} followed={followed} isOwner={isOwner} profile={profile} />
      {showJoinDate && detail.joinDate ? (
        <Text color={colors.mutedText}>{t('joined', { date: formatLongDate(detail.joinDate) })}</Text>
      ) : null}
      {profile.isFoundingMember ? <FoundingMemberPill profileLevel={profile.profileLevel} /> : null}
      {showInsights && isPublisherProfile(profile) && isLoggedIn(session) ? (
        <View style={styles.insights}>
          <Heading size={16}>{t('publisherInsights')}</Heading>
          <PublisherProInsightsContent
            align="left"
            excludePadding
            margin={props.margin}
            orgProfile={profile}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 16 },
  insights: { gap: 12, paddingTop: 10 },
});
