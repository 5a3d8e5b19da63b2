import { StyleSheet, View } from 'react-native';

import { timeAgo } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { JobPaymentInfo } from '@/domain/jobs/jobPost';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { JobHeadshot } from '@/features/people/headshot/JobHeadshot';
import { RichContent } from '@/features/rich-text/links/RichContent';
import { LockIcon } from '@/ui/icons/LockIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ChangeLogEntryProps } from './changeLogEntry';
import { ChangeLogPayment } from './ChangeLogPayment';
import { ChangeLogUpdatedValuesList } from './ChangeLogUpdatedValuesList';

const HEADSHOT_COLUMN = 50;
/** How far the headshot rises beside the bubble. */
const BUBBLE_OVERLAP = 45;

interface ChangeLogListItemProps extends ChangeLogEntryProps {
  readonly prevPaymentInfo: JobPaymentInfo | null;
  readonly showProfile: boolean;
  readonly showTimestamp: boolean;
  readonly textColor?: string;
  /** Our team sees who acted in its name. */
  readonly isViewerAdmin: boolean;
}

/** One thing that somebody did about a job, with what they said to it. */
export function ChangeLogListItem(props: ChangeLogListItemProps) {
  const { forProfile, isViewerOwner, isNew, note, showProfile, summaryText, paymentInfo } = props;
  const { displayUpdatedValues, prevPaymentInfo } = props;
  const { colors } = useTheme();
  const textColor = props.textColor ?? colors.fg;
  const bubbleNote = isInitialProposal(props) ? null : note;
  const timestamp = useAsTimePasses(() => (props.showTimestamp ? getTimestamp(props) : ''));

  return (
    <View>
      {bubbleNote ? (
        <NoteBubble isViewerOwner={isViewerOwner} note={bubbleNote} textColor={textColor} />
      ) : null}
      <View style={styles.row}>
        {showProfile ? (
          <View
            style={[
              styles.headshot,
              { backgroundColor: isNew ? colors.unseenContentBg : colors.bg },
              Boolean(bubbleNote) && styles.raised,
            ]}
          >
            <JobHeadshot isViewerOwner={isViewerOwner} profile={forProfile} size={40} />
          </View>
        ) : null}
        <View style={styles.texts}>
          {showProfile ? (
            <Text color={textColor} size={14} weight={600}>
              {forProfile.fullName}
            </Text>
          ) : null}
          <Text color={textColor} size={14}>
            {summaryText}
          </Text>
          {paymentInfo ? <ChangeLogPayment payment={paymentInfo} previous={prevPaymentInfo} /> : null}
          {displayUpdatedValues ? <ChangeLogUpdatedValuesList values={displayUpdatedValues} /> : null}
          {props.isPrivate ? (
            <View style={styles.private}>
              <LockIcon color={colors.semiMuted} size={12} />
              <Text color={colors.semiMuted} size={12} style={styles.text}>
                {t('onlyYouAndPelgraSeeThis')}
              </Text>
            </View>
          ) : null}
          {timestamp ? (
            <Text color={colors.mutedText} size={12}>
              {timestamp}
            </Text>
          ) : null}
        </View>
      </View>
    </View>
  );
}

interface NoteBubbleProps {
  readonly note: string;
  readonly isViewerOwner: boolean;
  readonly textColor: string;
}

function NoteBubble({ note, isViewerOwner, textColor }: NoteBubbleProps) {
  const { colors, isMobile } = useTheme();
  return (
    <View
      style={[
        styles.bubble,
        {
          maxWidth: isMobile ? 300 : 400,
          backgroundColor: isViewerOwner ? colors.accent : colors.panel2,
        },
      ]}
    >
      <RichContent color={textColor} text={note} />
    </View>
  );
}

/** The first message of an applicant stands in the proposal itself. */
function isInitialProposal({ summaryText }: Pick<ChangeLogEntryProps, 'summaryText'>): boolean {
  return summaryText === 'Sent initial proposal' || summaryText === 'Sent initial application';
}

function getTimestamp({ date, editor, forProfile, isViewerOwner, isViewerAdmin }: ChangeLogListItemProps) {
  const isSomebodyElse = isViewerOwner && editor.slug !== forProfile.slug;
  const showsEditor = isSomebodyElse && (isViewerAdmin || !isPelgraOrgProfile(forProfile));
  return `${timeAgo({ date, suffix: '' })}${showsEditor ? ` · ${editor.fullName}` : ''}`;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  headshot: {
    width: HEADSHOT_COLUMN,
    height: HEADSHOT_COLUMN,
    borderRadius: HEADSHOT_COLUMN / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  raised: { marginTop: -BUBBLE_OVERLAP },
  texts: { flexShrink: 1, gap: 3, paddingTop: 6 },
  text: { flexShrink: 1 },
  private: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bubble: {
    alignSelf: 'flex-start',
    marginLeft: HEADSHOT_COLUMN + 5,
    marginBottom: 4,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 18,
    borderBottomLeftRadius: 0,
  },
});
