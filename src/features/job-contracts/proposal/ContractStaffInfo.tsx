import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { JobContract } from '@/domain/jobs/jobContract';
import { isSupportAdmin } from '@/domain/profile/permissions';
import { JobPostReviewReasons } from '@/features/jobs/detail/JobPostReviewReasons';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import { AdminIcon } from '@/ui/icons/AdminIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ProposalSection } from './ProposalSection';

/** Tells our team when each side last looked, and why an application waits for a review. */
export function ContractStaffInfo({ contract }: { readonly contract: JobContract }) {
  const { colors } = useTheme();
  const [isAdminMode] = useAdminModeToggle();
  const isSupport = isSupportAdmin(useSession());
  if (!isAdminMode || !isSupport) return null;

  const dates = [
    { label: t('clientLastViewed'), date: contract.dateClientLastViewed },
    { label: t('applicantLastViewed'), date: contract.dateApplicantLastViewed },
  ];
  return (
    <ProposalSection note={{ icon: AdminIcon, text: t('adminOnly') }} title={t('adminInfo')}>
      {dates.map(({ label, date }) => (
        <View key={label} style={styles.date}>
          <Text color={colors.semiMuted} size={12}>
            {label}
          </Text>
          <Text>{date === null ? t('never') : formatLocaleDateTime(date)}</Text>
        </View>
      ))}
      {contract.underReviewReason ? <JobPostReviewReasons reasons={contract.underReviewReason} /> : null}
    </ProposalSection>
  );
}

const styles = StyleSheet.create({ date: { gap: 4 } });
