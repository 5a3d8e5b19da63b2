import { StyleSheet } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { getFirstName } from '@/domain/profile/profileNames';
import type { AggregatedCredit } from '@/domain/works/workCredits';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { InviteShare } from '../invite';

interface TeamInviteLastShareProps {
  readonly unverifiedCredits: readonly AggregatedCredit[];
  readonly lastShare: InviteShare | null;
  readonly lastShareStale: boolean;
  /** The member shared it a moment ago, and needs no time. */
  readonly justShared: boolean;
  readonly textAlign?: 'left' | 'center';
}

/** When the team was last asked to verify its credits. */
export function TeamInviteLastShare(props: TeamInviteLastShareProps) {
  const { unverifiedCredits, lastShare, lastShareStale, justShared, textAlign = 'left' } = props;
  const { colors } = useTheme();
  const text = useAsTimePasses(() =>
    lastShare ? getLastShareText(lastShare, unverifiedCredits, justShared) : '',
  );
  if (!lastShare) return null;

  return (
    <SlideIn delay={100} style={styles.line}>
      <Text
        align={textAlign}
        color={lastShareStale ? colors.inlineAlertTextFg : colors.successText2}
        size={14}
        weight={500}
      >
        {text}
      </Text>
    </SlideIn>
  );
}

function getLastShareText(
  { dateCreated, shareType }: InviteShare,
  unverifiedCredits: readonly AggregatedCredit[],
  justShared: boolean,
): string {
  const time = timeAgo({ date: dateCreated }).toLowerCase();
  if (shareType !== 'copyLink') return t('sharedTimeAgo', { timeAgo: time });

  const [first, ...others] = unverifiedCredits;
  const next =
    first && others.length === 0
      ? t('shareItWithCollab', { name: getFirstName(first.creditedProfile.fullName) })
      : t('shareItWithYourTeam');
  return `${t('linkCopied')}${justShared ? '' : ` ${time}`}  –  ${next}`;
}

const styles = StyleSheet.create({ line: { minHeight: 32, justifyContent: 'center', marginBottom: 15 } });
