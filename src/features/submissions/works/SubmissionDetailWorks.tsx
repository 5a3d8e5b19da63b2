import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Submission, SubmissionWorkEntry } from '@/domain/submissions/submission';
import { getSubmissionWorks } from '@/domain/submissions/submissionWorks';
import type { Work } from '@/domain/works/work';
import { WorkFeed, type WorkFeedHandle } from '@/features/feed/WorkFeed';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SubmissionDetailWorksProps {
  readonly submission: Submission;
  readonly containerWidth: number;
  readonly containerHeight: number;
  readonly minCols?: number;
  /** Opens the work at a point of the grid. */
  readonly feedRef?: Ref<WorkFeedHandle>;
}

/** The works of a submission, each with its number; those that the publisher left out say so. */
export function SubmissionDetailWorks(props: SubmissionDetailWorksProps) {
  const { submission, containerWidth, containerHeight, minCols = 3, feedRef } = props;
  const { id, workEntries, statusDate } = submission;
  const works = getSubmissionWorks(workEntries, statusDate);
  if (!containerWidth || !containerHeight) return null;

  return (
    <WorkFeed
      collectionId={`submission/${id}`}
      containerHeight={containerHeight}
      containerWidth={containerWidth}
      insetBottom={0}
      insetTop={0}
      minCols={minCols}
      ref={feedRef}
      renderWorkOverlay={({ work, index }) =>
        isSubmissionWorkDeclined(workEntries, work) ? <DeclinedMark /> : <WorkNumber value={index + 1} />
      }
      showLove={false}
      workDetailRouteName="standalone-work-detail"
      works={works}
    />
  );
}

function isSubmissionWorkDeclined(
  workEntries: readonly Pick<SubmissionWorkEntry, 'work' | 'deletedDate'>[],
  { id }: Pick<Work, 'id'>,
): boolean {
  return Boolean(workEntries.find(({ work }) => work.id === id)?.deletedDate);
}

function DeclinedMark() {
  return (
    <View style={[styles.declined, { backgroundColor: getTransparentColor(darkColors.bg, 180) }]}>
      <View style={styles.declinedBox}>
        <Text color={darkColors.semiMuted} size={13}>
          {t('declined')}
        </Text>
      </View>
    </View>
  );
}

function WorkNumber({ value }: { readonly value: number }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.number, { backgroundColor: getTransparentColor(colors.bg, 100) }]}>
      <Text
        accessibilityLabel={`${t('photo')} ${value}`}
        color={getTransparentColor(colors.fg, 200)}
        size={12}
        weight={500}
      >
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  declined: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  declinedBox: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 4, backgroundColor: darkColors.bg },
  number: {
    position: 'absolute',
    right: 2,
    bottom: 2,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    pointerEvents: 'none',
  },
});
