import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { hasProBenefits } from '@/core/vocabulary/enums';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CallForWorkHorizontalList } from '../list/CallForWorkHorizontalList';
import { GetPublishedSponsoredSection } from '../sponsored/GetPublishedSponsoredSection';

interface CallForWorkDetailMoreCallsContentProps {
  readonly org: Profile;
  readonly orgCalls: readonly SubmissionCategory[];
  /** The one on the screen. */
  readonly call: SubmissionCategory;
}

/** Where to go from a call: to the publisher's others, or to those of publishers who pay for it. */
export function CallForWorkDetailMoreCallsContent(props: CallForWorkDetailMoreCallsContentProps) {
  const { org, orgCalls, call } = props;
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const paddingLeft = width && isMobileWidth(width) ? 20 : 40;
  const others = getOtherCalls(orgCalls, call);
  const isSponsored = showsSponsoredCalls(org);
  if (!hasMoreCalls(org, orgCalls, call)) return null;

  return (
    <View style={[styles.block, { backgroundColor: colors.panel1 }]}>
      <View style={{ paddingLeft, paddingBottom: isSponsored ? 10 : 20 }}>
        <Text accessibilityRole="header" size={16} weight={600}>
          {isSponsored ? t('moreCallsForWork') : t('moreFromOrg', { orgName: org.fullName })}
        </Text>
      </View>
      {isSponsored ? (
        <GetPublishedSponsoredSection initialIsVisible={false} paddingLeft={paddingLeft} refreshKey={null} />
      ) : (
        <CallForWorkHorizontalList
          groupId="moreFromOrg"
          id={`more-calls-${call.id}`}
          isVisible
          paddingLeft={paddingLeft}
          req={{ data: others, loading: false, error: null }}
          showLogo={false}
        />
      )}
    </View>
  );
}

const getOtherCalls = (orgCalls: readonly SubmissionCategory[], call: SubmissionCategory) =>
  orgCalls.filter(({ id }) => id !== call.id);

/** Publishers on the lowest level share the page with those who pay for it. */
const showsSponsoredCalls = ({ profileLevel, acceptsSubmissions }: Profile) =>
  !hasProBenefits(profileLevel) || !acceptsSubmissions;

export function hasMoreCalls(
  org: Profile,
  orgCalls: readonly SubmissionCategory[],
  call: SubmissionCategory,
): boolean {
  return showsSponsoredCalls(org) || getOtherCalls(orgCalls, call).length > 0;
}

const styles = StyleSheet.create({ block: { minHeight: 250, paddingVertical: 40 } });
