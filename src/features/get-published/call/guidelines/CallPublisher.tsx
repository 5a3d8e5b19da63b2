import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { OrgAbout } from '@/features/profile/org/OrgAbout';
import { getPublicReps } from '@/features/profile/org/orgRules';
import { ProfileTeam } from '@/features/profile/org/ProfileTeam';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { FlagOutlineIcon } from '@/ui/icons/FlagOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { OrgActionBar } from '../OrgActionBar';
import { GUIDELINES_MARGIN } from '../top/CallForWorkGuidelinesAndOptions';

interface CallPublisherProps {
  readonly category: SubmissionCategory;
  readonly org: Profile;
  readonly isOwner?: boolean;
}

/** Who is behind a call. */
export function CallPublisher({ category, org, isOwner }: CallPublisherProps) {
  const { colors } = useTheme();
  const [reportModal, toggleReport] = useReportContentModal({
    content: { type: 'callForWork', context: category },
  });
  const team = getPublicReps(org.detail?.reps ?? []);

  return (
    <>
      {org.detail ? (
        <Block title={t('aboutOrg', { orgName: org.fullName })}>
          <OrgAbout
            detail={org.detail}
            followed={null}
            isOwner={false}
            margin={GUIDELINES_MARGIN}
            profile={org}
            showInsights
          />
        </Block>
      ) : null}
      {isOwner === true ? null : (
        <View style={styles.actions}>
          <OrgActionBar org={org} />
        </View>
      )}
      {team.length > 0 ? (
        <Block title={t('team', { orgName: org.fullName })}>
          <ProfileTeam publicReps={team} />
        </Block>
      ) : null}
      <Pressable accessibilityRole="button" hitSlop={15} onPress={toggleReport} style={styles.report}>
        <FlagOutlineIcon color={colors.muted} size={14} />
        <Text color={colors.muted} size={12} weight={500}>
          {t('reportCallForWork')}
        </Text>
      </Pressable>
      {reportModal}
    </>
  );
}

function Block({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" size={18} weight={600}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 14 },
  actions: { width: '100%', maxWidth: 600 },
  report: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
});
