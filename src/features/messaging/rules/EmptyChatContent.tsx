import { StyleSheet } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { ApprovedLevel, PendingLevel, RejectedLevel, SubmittedLevel } from '@/core/vocabulary/enums';
import { getFirstName } from '@/domain/profile/profileNames';
import { CompleteProfileButton } from '@/member/limited/CompleteProfileButton';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SafetyNoticeModal } from '../safety/SafetyNoticeModal';
import { useShouldShowSafetyNotice } from '../safety/useShouldShowSafetyNotice';
import { OutlineBox } from './OutlineBox';
import type { MessageInfo, useMessageLimitFetcher } from './useMessageLimitFetcher';

interface EmptyChatContentProps {
  readonly messageLimitReq: ReturnType<typeof useMessageLimitFetcher>['req'];
  readonly refreshMessageLimits: () => unknown;
  /** The two talk about a job. */
  readonly isJobChat: boolean;
}

/** Before the first message. */
export function EmptyChatContent(props: EmptyChatContentProps) {
  const { messageLimitReq, refreshMessageLimits, isJobChat } = props;
  const [shouldShowNotice, hideNotice] = useShouldShowSafetyNotice({ isJobChat });
  return (
    <>
      <LoadingContent onRetry={refreshMessageLimits} req={messageLimitReq} style={styles.center}>
        {(info) => <MessageLimitsContent info={info} />}
      </LoadingContent>
      {shouldShowNotice ? <SafetyNoticeModal onClose={hideNotice} /> : null}
    </>
  );
}

export function MessageLimitsContent({ info }: { readonly info: MessageInfo }) {
  const { colors } = useTheme();
  const { detail } = useLoggedInSession();
  const { from, to, canSendMessage } = info;
  if (canSendMessage || from.securityLevel >= ApprovedLevel) {
    return (
      <Text center color={colors.muted} size={18} weight={500}>
        {t('noMessagesYet')}
      </Text>
    );
  }
  // Who writes for a business that waits may have another one that is finished.
  const profile = (from.profileType === 'organization' ? null : getDefaultOrgForRep(detail)) ?? from;
  const isPending = profile.securityLevel === PendingLevel;
  const isUnderReview = [SubmittedLevel, RejectedLevel].some((level) => level === profile.securityLevel);
  const title = t(
    isPending ? 'pendingMemberOutOfNetworkMessageTitle' : 'limitedMemberOutOfNetworkMessageTitle',
    { name: getFirstName(to.fullName) },
  );
  return (
    <OutlineBox title={title}>
      <Text color={colors.semiMuted} size={14}>
        {t('limitedMemberOutOfNetworkMessageDesc')}
      </Text>
      {isUnderReview ? null : (
        <CompleteProfileButton height={36} profile={profile} style="primary" textSize={14} />
      )}
    </OutlineBox>
  );
}

const styles = StyleSheet.create({
  center: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
});
