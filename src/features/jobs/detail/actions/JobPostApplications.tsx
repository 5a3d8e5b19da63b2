import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getJobContractRoute } from '@/domain/jobs/getJobContractRoute';
import { getJobBoardRoute, getJobContractListRoute } from '@/navigation/routeHelpers';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { JobPostClientTipsBadge } from '../../client/JobPostClientTipsBadge';
import { shouldShowJobListSidebar } from '../../client/shouldShowJobListSidebar';
import type { ApplicationCount } from '../useJobPostApplicationCount';

interface JobPostApplicationsProps {
  readonly jobPostSlug: string;
  readonly isClient: boolean;
  readonly count: ApplicationCount;
  readonly onViewTips: () => void;
}

/** Leads a client to who applied, and an applicant to what they sent. */
export function JobPostApplications({ jobPostSlug, isClient, count, onViewTips }: JobPostApplicationsProps) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const counted = count ? t('applicationCount', { count }) : ' ';
  const text = count === undefined ? t('viewApplications') : counted;

  if (!isClient) {
    return (
      <Link {...getJobBoardRoute({ refreshKey: null, tab: 'applied', jobPostSlug })} hitSlop={10}>
        <Text center color={colors.semiMuted} size={14} textDecoration="underline" weight={500}>
          {text}
        </Text>
      </Link>
    );
  }
  if (count === 0) {
    return (
      <View>
        <SimpleButton color={colors.muted} onPress={onViewTips} style="outline">
          {t('noApplicantsYet')}
        </SimpleButton>
        <View style={styles.tips}>
          <JobPostClientTipsBadge />
        </View>
      </View>
    );
  }
  const route = shouldShowJobListSidebar(width)
    ? getJobContractRoute({ jobPostSlug, contractId: null })
    : getJobContractListRoute({ jobPostSlug });
  return (
    <ButtonLink {...route} buttonStyle="outline">
      {text}
    </ButtonLink>
  );
}

const styles = StyleSheet.create({
  tips: { position: 'absolute', top: -8, right: 0, pointerEvents: 'none' },
});
