import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { JobContractModerationStatus } from '@/core/vocabulary/enums';
import { countContractsForJobPostClient, JOB_CONTRACTS } from '@/domain/jobs/jobContractApi';
import { FilterPill } from '@/ui/controls/FilterPill';
import { FilterPillGroup } from '@/ui/controls/FilterPillGroup';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { FollowedIcon } from '@/ui/icons/FollowedIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { ScrollView } from '@/ui/scrolling/ScrollView';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const STATUSES = [
  { value: 'approved', label: t('approved'), icon: CheckThinIcon },
  { value: 'under_review', label: t('underReview'), icon: FollowedIcon },
  { value: 'rejected', label: t('rejected'), icon: XThinIcon },
] as const;

interface ApplicantModerationProps {
  readonly jobPostSlug: string;
  readonly value: JobContractModerationStatus;
  readonly onChange: (status: JobContractModerationStatus) => void;
}

/** Lets our team see the applications that a client does not. */
export function ApplicantModeration({ jobPostSlug, value, onChange }: ApplicantModerationProps) {
  const { colors } = useTheme();
  const { data: counts } = useFetcher(countByModerationStatus, { jobPostSlug }, { about: JOB_CONTRACTS }).req;
  return (
    <View style={styles.bar}>
      <Text color={colors.semiMuted} size={13}>
        {t('moderationStatus')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <FilterPillGroup>
          {STATUSES.map(({ value: status, label, icon }, index) => (
            <FilterPill
              active={status === value}
              iconComponent={icon}
              key={status}
              label={counts?.[index] ? `${label} (${counts[index]})` : label}
              onChange={() => onChange(status)}
              paddingHorizontal={10}
            />
          ))}
        </FilterPillGroup>
      </ScrollView>
    </View>
  );
}

function countByModerationStatus(apiClient: ApiClient, { jobPostSlug }: { readonly jobPostSlug: string }) {
  return Promise.all(
    STATUSES.map(({ value: moderationStatus }) =>
      countContractsForJobPostClient(apiClient, { jobPostSlug, clientStatus: 'undecided', moderationStatus }),
    ),
  );
}

const styles = StyleSheet.create({ bar: { gap: 10, padding: 10 } });
