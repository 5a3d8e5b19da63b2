import { View } from 'react-native';

import { getApiUserErrorMessage } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { decideAsSeen } from '@/core/requests/decideAsSeen';
import { getUnsentText } from '@/core/storage/unsent';
import { t, type TextKey } from '@/core/texts/translations';
import type { JobContract } from '@/domain/jobs/jobContract';
import { getJobContractThing, readJobContract } from '@/domain/jobs/jobContractApi';
import {
  approveJobContract,
  markJobContractUnderReview,
  rejectJobContract,
} from '@/domain/jobs/jobContractChangesApi';
import { Textarea } from '@/ui/controls/Textarea';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { tellFailure } from '@/ui/dialogs/tellFailure';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
interface Decision {
  readonly send: typeof approveJobContract;
  /** What it makes of an application. */
  readonly result: JobContract['moderationStatus'];
  readonly title: TextKey;
  readonly text: TextKey;
  readonly label: TextKey;
  readonly color?: 'approveButtonBg' | 'rejectButtonBg';
  readonly asksForReason?: boolean;
  readonly success: TextKey;
  readonly failure: TextKey;
}

const APPROVE: Decision = {
  send: approveJobContract,
  result: 'approved',
  title: 'approveApplication',
  text: 'approveApplicationText',
  label: 'approve',
  color: 'approveButtonBg',
  success: 'applicationApproved',
  failure: 'unableToApproveApplication',
};
const REJECT: Decision = {
  send: rejectJobContract,
  result: 'rejected',
  title: 'rejectApplication',
  text: 'rejectApplicationText',
  label: 'reject',
  color: 'rejectButtonBg',
  asksForReason: true,
  success: 'applicationRejected',
  failure: 'unableToRejectApplication',
};
const MARK_UNDER_REVIEW: Decision = {
  send: markJobContractUnderReview,
  result: 'under_review',
  title: 'markApplicationUnderReview',
  text: 'markApplicationText',
  label: 'markUnderReview',
  success: 'applicationMarkedUnderReview',
  failure: 'unableToMarkApplication',
};

const describe = (error: unknown, failure: TextKey) => getApiUserErrorMessage(error) ?? t(failure);

/** What our team decides about an application. Each asks first, and tells of its own failure. */
export function useJobContractModerationActions() {
  const apiClient = useApiClient();
  const { colors } = useTheme();

  const createAction =
    ({ send, result, title, text, label, color, asksForReason, success, failure }: Decision) =>
    async ({
      id: contractId,
      moderationStatus: seen,
    }: Pick<JobContract, 'id' | 'moderationStatus'>): Promise<void> => {
      const unsentReason = getUnsentText(`${getJobContractThing(contractId)}/rejection`);
      let reason = asksForReason ? unsentReason.get() : '';
      const changeReason = (next: string) => {
        reason = next;
        unsentReason.set(next); // it stands there again when the dialog was dragged away
      };
      const isSure = await showConfirmDialog({
        title: t(title),
        message: asksForReason ? (
          <ReasonField defaultReason={reason} onChange={changeReason} text={t(text)} />
        ) : (
          t(text)
        ),
        confirmLabel: t(label),
        confirmColor: color && colors[color],
      });
      if (!isSure) return;
      const changeLogNote = reason.trim() || null;
      try {
        await decideAsSeen({
          thing: getJobContractThing(contractId),
          seen,
          wanted: result,
          read: async () => (await readJobContract(apiClient, contractId)).moderationStatus,
          send: () => send(apiClient, { contractId, changeLogNote }),
        });
        if (asksForReason) unsentReason.set('');
        showActionFeedback({ type: 'info', message: t(success) });
      } catch (error) {
        tellFailure(error, describe(error, failure));
      }
    };

  return {
    approve: createAction(APPROVE),
    reject: createAction(REJECT),
    markUnderReview: createAction(MARK_UNDER_REVIEW),
  };
}

interface ReasonFieldProps {
  readonly text: string;
  readonly defaultReason: string;
  readonly onChange: (reason: string) => void;
}

function ReasonField({ text, defaultReason, onChange }: ReasonFieldProps) {
  return (
    <View style={{ gap: 15 }}>
      <Text center lineHeight={1.4}>
        {`${text}\n\n${t('reasonVisible')}`}
      </Text>
      <Textarea
        defaultValue={defaultReason}
        maxHeight={120}
        onChange={onChange}
        placeholder={t('reasonOptional')}
      />
    </View>
  );
}
