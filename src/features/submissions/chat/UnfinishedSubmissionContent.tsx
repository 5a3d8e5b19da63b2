import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import { isCategoryClosed } from '@/domain/calls/callRules';
import type { Submission } from '@/domain/submissions/submission';
import { useRestrictedSubmissionInfo } from '@/domain/submissions/useRestrictedSubmissionInfo';
import { getSubmitRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';

interface UnfinishedSubmissionContentProps {
  readonly submission: Submission;
  readonly onDelete: () => void;
}

/** Stands in place of the chat until the submission is sent. */
export function UnfinishedSubmissionContent({ submission, onDelete }: UnfinishedSubmissionContentProps) {
  const { id, status, submitter, category } = submission;
  const { navigate } = useRouter();
  const { restrictedInfo } = useRestrictedSubmissionInfo({ publisherSlug: category.owner.slug });
  const isClosed = useAsTimePasses(() => isCategoryClosed(category));

  // On another phone, or by a colleague.
  if (status === 'deleted') {
    return (
      <View style={styles.content}>
        <Text center size={18}>
          {t('submissionDeleted')}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.content}>
      {restrictedInfo.isRestricted ? (
        <View style={styles.notice}>
          <AlertBox type="info">
            {restrictedInfo.restrictedMessage ?? t('submissionsRestrictedGeneric')}
          </AlertBox>
        </View>
      ) : null}
      <Text center size={18}>
        {t(isClosed ? 'callForWorkClosed' : 'thisSubmissionIsUnfinished')}
      </Text>
      <View style={styles.buttons}>
        {isClosed ? null : (
          <SimpleButton
            onPress={() => navigate(getSubmitRoute({ slug: submitter.slug, submissionId: id }))}
            style="primary"
          >
            {t('resume')}
          </SimpleButton>
        )}
        <SimpleButton onPress={onDelete} style="outline">
          {t('delete')}
        </SimpleButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: 200, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  notice: { width: 325 },
  buttons: { width: 250, gap: 10 },
});
