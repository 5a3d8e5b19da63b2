import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { AttentionIcon } from '@/ui/icons/AttentionIcon';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { StarFilledIcon } from '@/ui/icons/StarFilledIcon';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import type { ThemeColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

interface StatusSign {
  readonly color: keyof ThemeColors;
  readonly icon: ComponentType<IconProps>;
  readonly size: number;
}

const WITHDRAWN: StatusSign = { color: 'jobContractWithdrawn', icon: XThickIcon, size: 9 };
const SIGNS: Readonly<Record<JobContract['status'], StatusSign>> = {
  accepted_by_both: { color: 'jobContractAccepted', icon: CheckThickIcon, size: 10 },
  withdrawn_by_applicant: WITHDRAWN,
  withdrawn_by_client: WITHDRAWN,
  draft: { color: 'jobContractUnfinished', icon: AttentionIcon, size: 10 },
  offered_by_client: { color: 'jobContractOffered', icon: StarFilledIcon, size: 10 },
  proposed_by_applicant: { color: 'jobContractSent', icon: ClockIcon, size: 12 },
};

interface JobContractStatusIconProps {
  readonly status: JobContract['status'];
  readonly postStatus: JobPost['status'];
  readonly moderationStatus: JobContract['moderationStatus'];
}

/** How an application stands, in a spot. */
export function JobContractStatusIcon(props: JobContractStatusIconProps) {
  const { colors } = useTheme();
  const sign = getSign(props);
  if (!sign) return null;

  const { color, icon: Icon, size } = sign;
  return (
    <View style={[styles.spot, { backgroundColor: colors[color] }]}>
      <Icon color={colors.defaultButtonFg} size={size} />
    </View>
  );
}

function getSign({
  status,
  postStatus,
  moderationStatus,
}: JobContractStatusIconProps): StatusSign | undefined {
  if (moderationStatus === 'rejected') return WITHDRAWN;
  const isOver =
    status === 'accepted_by_both' || status === 'withdrawn_by_applicant' || status === 'withdrawn_by_client';
  const isLost = !isOver && (postStatus === 'filled' || postStatus === 'canceled');
  return isLost ? { ...WITHDRAWN, color: 'jobContractLost' } : SIGNS[status];
}

const styles = StyleSheet.create({
  spot: { width: 18, height: 18, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
});
