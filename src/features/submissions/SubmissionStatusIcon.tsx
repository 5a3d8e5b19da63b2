import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionStatus } from '@/domain/submissions/submission';
import { AttentionIcon } from '@/ui/icons/AttentionIcon';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import type { ThemeColors } from '@/ui/theme/palette';
import { useTheme } from '@/ui/theme/themes';

import { getSubmissionStatusLabel } from './getSubmissionStatusOptions';

interface StatusLook {
  readonly color: keyof ThemeColors;
  readonly Icon: ComponentType<IconProps>;
  readonly size: number;
}

const accepted: StatusLook = { color: 'submissionAccepted', Icon: CheckThickIcon, size: 8 };

const looks: { readonly [Status in SubmissionStatus]?: StatusLook } = {
  accepted,
  published: accepted,
  completed: accepted,
  rejected: { color: 'submissionRejected', Icon: XThinIcon, size: 7 },
  canceled: { color: 'submissionCanceled', Icon: XThinIcon, size: 7 },
  unfinished: { color: 'submissionUnfinished', Icon: AttentionIcon, size: 10 },
  submitted: { color: 'submissionSubmitted', Icon: ClockIcon, size: 12 },
};

interface SubmissionStatusIconProps {
  readonly status: SubmissionStatus;
  /** The status stands beside it in words. */
  readonly isExplained?: boolean;
}

/** Where a submission stands, as a small mark. */
export function SubmissionStatusIcon({ status, isExplained }: SubmissionStatusIconProps) {
  const { colors } = useTheme();
  const look = looks[status];
  if (!look) return null;
  const { color, Icon, size } = look;
  return (
    <View
      accessibilityLabel={isExplained ? undefined : (getSubmissionStatusLabel(status) ?? t('accepted'))}
      accessibilityRole={isExplained ? undefined : 'image'}
      style={[styles.disc, { backgroundColor: colors[color] }]}
    >
      <Icon color={colors.defaultButtonFg} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 18, height: 18, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
});
