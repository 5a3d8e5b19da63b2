import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { AddSubmissionWorkError } from '@/domain/submissions/AddSubmissionWorkError';
import type { Submission } from '@/domain/submissions/submission';
import { EditableWorkItem } from '@/features/add-work/card/EditableWorkItem';
import type { RenderWorkError } from '@/features/add-work/card/WorkItemErrorNotice';
import { getPhotoName } from '@/features/add-work/card/workItemView';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import { SubjectContext } from '@/ui/controls/subject';
import { SlideIn } from '@/ui/theme/SlideIn';
import { useTheme } from '@/ui/theme/themes';

import { SubmissionWorkErrorNotice } from './SubmissionWorkErrorNotice';

interface SubmissionWorkItemsProps {
  readonly submission: Pick<Submission, 'id' | 'status' | 'category'>;
}

/** The photos in their order, each to be described. */
export function SubmissionWorkItems({ submission }: SubmissionWorkItemsProps) {
  const { status, category } = submission;
  const { workItems } = useEditableWorkSetContext();
  const { colors } = useTheme();

  const renderError = useCallback<RenderWorkError>(
    ({ error, item }) => {
      const notice = { item, category, submission };
      const { rootCause } = error;
      if (rootCause instanceof AddSubmissionWorkError) {
        return <SubmissionWorkErrorNotice {...notice} error={rootCause} errorCode={rootCause.errorCode} />;
      }
      return error.errorCode === 'imageTooSmall' ? (
        <SubmissionWorkErrorNotice {...notice} error={error} errorCode="doesNotMeetImageRequirements" />
      ) : null; // the work set's own notice knows how to go on
    },
    [category, submission],
  );

  return workItems.map((item, index) => (
    <SlideIn
      amount={10}
      key={item.id}
      // What opens from a photo lies over the photos below it.
      style={{ zIndex: workItems.length - index }}
    >
      {index > 0 ? <View style={[styles.divider, { backgroundColor: colors.divider }]} /> : null}
      <SubjectContext value={getPhotoName(index, workItems.length)}>
        <EditableWorkItem
          confirmRemove={status !== 'unfinished'}
          index={index}
          item={item}
          padding={0}
          renderError={renderError}
          showGenres={false}
          style={styles.card}
          wardrobeCreditsRequired={category.wardrobeCreditsRequired}
        />
      </SubjectContext>
      <View style={styles.space} />
    </SlideIn>
  ));
}

const styles = StyleSheet.create({
  card: { borderWidth: 0 },
  divider: { height: 1, marginBottom: 30 },
  space: { height: 30 },
});
