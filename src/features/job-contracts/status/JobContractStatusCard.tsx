import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PSEUDO_PELGRA_PROFILE } from '@/domain/profile/pseudoProfiles';
import type { ChangeLogEntryProps } from '@/features/jobs/history/changeLogEntry';
import { BlueDot } from '@/ui/controls/BlueDot';
import { AccentGradient } from '@/ui/theme/gradients';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { countOtherNews, getNoteOfOtherSide } from './contractSituation';
import { getContractHeadline } from './getContractHeadline';
import { JobContractStatusActions, type JobContractStatusActionsProps } from './JobContractStatusActions';
import { getCardGradient } from './statusColors';
import { StatusNoteBubble } from './StatusNoteBubble';

interface JobContractStatusCardProps extends JobContractStatusActionsProps {
  readonly showNote: boolean;
  readonly combinedChangeLogEntries: readonly ChangeLogEntryProps[] | null;
  readonly onPressFallback?: () => void;
}

/** Where a contract stands, and what to do next. */
export function JobContractStatusCard(props: JobContractStatusCardProps) {
  const { jobPost, contract, situation, isBlocked, onRespond, onPressFallback } = props;
  const { colors } = useTheme();
  const { isClient, isRejected, isPostClosed, status } = situation;
  const headline = getContractHeadline(situation);
  const note = props.showNote ? getNoteOfOtherSide(situation) : null;
  const answerer = isRejected ? PSEUDO_PELGRA_PROFILE : jobPost.posterProfile;
  const gradient = getCardGradient(situation, colors);
  const isOffer = !isClient && !isRejected && !isPostClosed && status === 'offered_by_client';

  return (
    <CardFrame
      disabled={isOffer && isBlocked}
      label={headline?.title}
      onPress={isOffer ? onRespond : onPressFallback}
    >
      {gradient ? (
        <AccentGradient endColor={gradient[1]} startColor={gradient[0]} style={StyleSheet.absoluteFill} />
      ) : null}
      <View style={styles.column}>
        {headline ? (
          <View style={styles.headline}>
            {headline.emoji ? (
              <Text aria-hidden size={36}>
                {headline.emoji}
              </Text>
            ) : null}
            <Heading center>{headline.title}</Heading>
            {headline.text && !(note && status === 'accepted_by_both') ? (
              <Text center lineHeight={1.3} size={14} style={styles.text}>
                {headline.text}
              </Text>
            ) : null}
          </View>
        ) : null}
        {note ? (
          <StatusNoteBubble note={note} writer={isClient ? contract.applicantProfile : answerer} />
        ) : null}
        <JobContractStatusActions {...props} />
        <OtherNews {...props} />
      </View>
    </CardFrame>
  );
}

interface CardFrameProps {
  readonly label?: string;
  readonly disabled: boolean;
  readonly onPress?: () => void;
  readonly children: ReactNode;
}

function CardFrame({ label, disabled, onPress, children }: CardFrameProps) {
  const { colors } = useTheme();
  const look = [styles.card, { backgroundColor: colors.panel3 }];
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <Pressable
      accessibilityLabel={label}
      accessible={false} // its buttons are to be found one by one
      disabled={disabled}
      onPress={() => onPress()}
      style={look}
    >
      {children}
    </Pressable>
  );
}

/** What else the other side has changed. */
function OtherNews({ situation, combinedChangeLogEntries, onShowActivity }: JobContractStatusCardProps) {
  const { isClient, isPostClosed, lastStep, status } = situation;
  const count = countOtherNews(situation, combinedChangeLogEntries);
  if (isPostClosed || !lastStep || !onShowActivity || count === 0) return null;

  const isOwnStep = status === (isClient ? 'offered_by_client' : 'proposed_by_applicant');
  return (
    <Pressable accessibilityRole="button" hitSlop={10} onPress={() => onShowActivity()} style={styles.news}>
      <BlueDot size={10} />
      <Text weight={500}>{t(isOwnStep ? 'newChanges' : 'otherChanges', { count })}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 20, borderRadius: 10, overflow: 'hidden' },
  column: { width: '100%', maxWidth: 400, gap: 20 },
  headline: { alignItems: 'center', gap: 6 },
  text: { maxWidth: 320 },
  news: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
