import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { AddSubmissionWorkErrorCode } from '@/domain/submissions/AddSubmissionWorkError';
import type { Submission } from '@/domain/submissions/submission';
import { RemovePhotoButton } from '@/features/add-work/card/RemovePhotoButton';
import { WorkItemErrorMessage } from '@/features/add-work/card/WorkItemErrorMessage';
import { getStoredWork } from '@/features/add-work/set/workItems';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';
import { getFriendlyErrorInfo } from '@/ui/loading/friendlyError';
import { ContactLink } from '@/ui/navigation/ContactLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getSubmissionWorkProblem } from './getSubmissionWorkProblem';

interface SubmissionWorkErrorNoticeProps {
  readonly item: EditableWorkSetItem;
  readonly category: Submission['category'];
  readonly submission: Pick<Submission, 'id'>;
  readonly errorCode: AddSubmissionWorkErrorCode;
  readonly error: { readonly rootCause: Error | undefined };
}

/** Why a photo can't be part of this submission. */
export function SubmissionWorkErrorNotice(props: SubmissionWorkErrorNoticeProps) {
  const { item, category, submission, errorCode, error } = props;
  const { colors } = useTheme();
  const { message, showSupport } = getSubmissionWorkProblem(errorCode, item, category);
  const cause = errorCode === 'addSubmissionWorkFailure' ? error.rootCause : null;
  const work = getStoredWork(item);

  return (
    <View style={styles.notice}>
      <WorkItemErrorMessage>{message}</WorkItemErrorMessage>
      {cause ? (
        <Text color={colors.mutedText} numberOfLines={3} size={12}>
          {getFriendlyErrorInfo(cause).message}
        </Text>
      ) : null}
      {showSupport ? (
        <View style={styles.support}>
          <Text color={colors.mutedText} lineHeight={1.3} size={12}>
            {t('ifInErrorContactSupport')}
          </Text>
          <ContactLink
            hitSlop={10}
            path={`/admin/submissions/${submission.id}`}
            subject={`Problem+submitting+work${work ? `+${work.id}` : ''}`}
          >
            <Text color={colors.accent} size={14}>
              {t('contactSupport')}
            </Text>
          </ContactLink>
        </View>
      ) : null}
      <RemovePhotoButton item={item} />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: 15 }, support: { gap: 6 } });
