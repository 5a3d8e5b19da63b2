import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { PriorityReviewIcon } from '@/ui/icons/PriorityReviewIcon';
import { CallForWorkLink } from '@/ui/navigation/CallForWorkLink';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getOptionLines, getRefundLine } from './optionDescription';

/** The call that a submission answers, and what was chosen there. */
export function SubmissionCallInfo({ submission }: { readonly submission: Submission }) {
  const { colors } = useTheme();
  const { category, pricingOption } = submission;
  const { owner, slug, medium, title } = category;
  const ReviewIcon = pricingOption?.pricingOptionTypeStr === 'standard' ? ClockIcon : PriorityReviewIcon;

  return (
    <>
      <View style={[styles.row, styles.centered]}>
        <ProfileLink aria-hidden slug={owner.slug} tabIndex={-1}>
          <CircleHeadshot profile={owner} size={40} />
        </ProfileLink>
        <View style={styles.lines}>
          <ProfileLink hitSlop={{ top: 27 }} slug={owner.slug}>
            <Text numberOfLines={1} size={14} weight={500}>
              {owner.fullName}
            </Text>
          </ProfileLink>
          <CallForWorkLink
            catSlug={slug}
            groupId="submissionDetail"
            hitSlop={{ bottom: 29 }}
            orgSlug={owner.slug}
          >
            <Text size={12}>{`${medium.toUpperCase()} · ${title}`}</Text>
          </CallForWorkLink>
        </View>
      </View>
      {pricingOption ? (
        <View style={styles.row}>
          <View style={styles.badgePlace}>
            <View style={[styles.badge, { backgroundColor: colors.panel3 }]}>
              <ReviewIcon color={colors.fg} size={18} />
            </View>
          </View>
          <View style={styles.lines}>
            <SubmissionPricingOptionDescription pricingOption={pricingOption} submission={submission} />
          </View>
        </View>
      ) : null}
    </>
  );
}

interface SubmissionPricingOptionDescriptionProps {
  readonly pricingOption: PricingOption;
  readonly submission: Submission;
}

/** What was chosen for a submission, and what it cost. */
export function SubmissionPricingOptionDescription({
  pricingOption,
  submission,
}: SubmissionPricingOptionDescriptionProps) {
  const { colors } = useTheme();
  const paid = Number(submission.amountPaid) || 0;
  const lines = [...getOptionLines(pricingOption), getRefundLine(submission)].filter(Boolean);
  return (
    <>
      <Text lineHeight={1.4} size={14} weight={500}>
        {pricingOption.title}
      </Text>
      <Text lineHeight={1.4} size={12}>
        {lines.join('\n')}
      </Text>
      {paid ? (
        <Text color={colors.money} lineHeight={1.4} size={12} weight={500}>
          {`${t('totalPaid')}: $${paid}`}
        </Text>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  centered: { alignItems: 'center', zIndex: 1 }, // its links take presses beyond the row
  lines: { flex: 1, gap: 2 },
  badgePlace: { width: 40, alignItems: 'center' },
  badge: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
