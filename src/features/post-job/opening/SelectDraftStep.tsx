import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostTitle } from '@/domain/jobs/jobPostTitle';
import { JobPostTitleText } from '@/domain/jobs/JobPostTitleText';
import { getCleanProfileName } from '@/domain/profile/profileNames';
import { useDeleteJobPostDraft } from '@/features/jobs/client/useDeleteJobPostDraft';
import { JobPostStatusBadges } from '@/features/jobs/status/JobPostStatusBadges';
import { BasicChoiceButton } from '@/ui/controls/BasicChoiceButton';
import { IconButton } from '@/ui/controls/IconButton';
import { TrashOutlineIcon } from '@/ui/icons/TrashOutlineIcon';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobWords } from '../postJobWords';

interface SelectDraftStepProps {
  readonly drafts: readonly JobPost[];
  readonly onSkip: () => void;
  readonly onSelect: (draft: JobPost) => void;
  /** Ends when the drafts have been asked for again. */
  readonly onRefresh: () => Promise<void>;
}

/** Offers the posts that the member began and left. */
export function SelectDraftStep({ drafts, onSkip, onSelect, onRefresh }: SelectDraftStepProps) {
  const deleteDraft = useDeleteJobPostDraft();
  const [isBusy, setIsBusy] = useState(false);

  async function remove(draft: JobPost) {
    setIsBusy(true);
    const failure = await deleteDraft(draft);
    if (!failure) await onRefresh();
    setIsBusy(false);
  }

  return (
    <StartStepLayout>
      <StartStepHeading title={postJobWords.finishDraftOrStart} />
      <View style={[styles.drafts, isBusy && styles.busy]}>
        {drafts.map((draft) => (
          <DraftCard
            draft={draft}
            key={draft.slug}
            onDelete={() => void remove(draft)}
            onPress={() => onSelect(draft)}
          />
        ))}
      </View>
      <Pressable accessibilityRole="button" onPress={onSkip}>
        <BasicChoiceButton label={postJobWords.startNewPost} />
      </Pressable>
    </StartStepLayout>
  );
}

interface DraftCardProps {
  readonly draft: JobPost;
  readonly onPress: () => void;
  readonly onDelete: () => void;
}

function DraftCard({ draft, onPress, onDelete }: DraftCardProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: colors.panel2 }]}>
      <Pressable
        accessibilityLabel={getJobPostTitle(draft)}
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.text, pressed && styles.pressed]}
      >
        <JobPostStatusBadges jobPost={draft} showPostStatus size="small" />
        <JobPostTitleText post={draft} size={15} />
        <Text color={colors.muted} numberOfLines={1} size={13}>
          {getCleanProfileName(draft.posterProfile)}
        </Text>
      </Pressable>
      <IconButton label={postJobWords.deleteDraft} onPress={onDelete} style={styles.trash}>
        <TrashOutlineIcon color={colors.semiMuted} size={20} />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  drafts: { gap: 10, marginVertical: 30 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
  card: { borderRadius: 12 },
  text: { gap: 8, paddingVertical: 15, paddingLeft: 15, paddingRight: 50 },
  pressed: { opacity: 0.75 },
  trash: { position: 'absolute', top: 14, right: 14 },
});
