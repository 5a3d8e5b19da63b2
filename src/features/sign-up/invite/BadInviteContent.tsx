import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSessionRef } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import type { Invite } from '@/features/network/invite';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';

interface BadInviteContentProps {
  readonly invite: Invite | null;
  /** For links that should never have come to this. */
  readonly shouldReportError?: boolean;
  readonly onClearInvite: () => void;
}

/** In the place of an invite whose link leads nowhere any more. */
export function BadInviteContent({
  invite,
  shouldReportError = false,
  onClearInvite,
}: BadInviteContentProps) {
  const inviteId = invite?.id;
  const sessionRef = useSessionRef();
  const isReportedRef = useRef(!shouldReportError);

  useEffect(() => {
    void trackEvent(sessionRef.current, { type: 'viewedBadInvite', data: { inviteId } });
  }, [inviteId, sessionRef]);
  useEffect(() => {
    if (isReportedRef.current) return;
    isReportedRef.current = true;
    reportError(new Error('Bad invite link'), { extra: { inviteId } });
  });

  return (
    <View style={styles.content}>
      <StartStepHeading maxWidth={280} subtitle={t('inviteLinkInvalid')} title={t('oops')} />
      <SimpleButton onPress={onClearInvite} style="primary">
        {t('continue')}
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 30 } });
