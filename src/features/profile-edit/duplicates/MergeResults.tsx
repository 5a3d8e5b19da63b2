import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PendingLevel } from '@/core/vocabulary/enums';
import type { StoredMergeRequest } from '@/domain/profile/mergeRequests';
import type { Profile } from '@/domain/profile/profile';
import { PreloadContentCategorySuggestions } from '@/features/photos/genres/useContentCategoryFollowSuggestions';
import type { ProfileDupe } from '@/features/profile/profileDupe';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { PrimaryEmailChooser } from './PrimaryEmailChooser';

interface MergeResultsProps {
  readonly results: readonly StoredMergeRequest[];
  readonly selectedDupes: readonly ProfileDupe[];
  /** The profile whose mail now comes from several accounts. */
  readonly owner: Pick<Profile, 'id' | 'slug'>;
  /** A new member is asked next which genres they like. */
  readonly preloadsGenres: boolean;
  readonly navigating: boolean;
  readonly onComplete: () => void;
}

/** What came of the merge: all of it, a part, or a request that our team looks into. */
export function MergeResults(props: MergeResultsProps) {
  const { results, selectedDupes, owner, preloadsGenres, navigating, onComplete } = props;
  const merged = results.filter(({ status }) => status === 'merged');
  const unmergedCount = results.length - merged.length;
  const hasMergedAccount = merged.some(({ mergeProfileId }) =>
    selectedDupes.some(
      ({ profile }) => profile.id === mergeProfileId && profile.securityLevel >= PendingLevel,
    ),
  );

  return (
    <StartStepLayout
      buttons={
        hasMergedAccount ? null : (
          <ContinueButton disabled={navigating} loading={navigating} onPress={onComplete} />
        )
      }
      canGoBack={false}
    >
      {preloadsGenres && merged.length > 0 ? (
        <PreloadContentCategorySuggestions forProfileSlug={owner.slug} />
      ) : null}
      <StartStepHeading {...getWords(merged.length, unmergedCount)} />
      {hasMergedAccount ? (
        <View style={styles.email}>
          <PrimaryEmailChooser onComplete={onComplete} profile={owner} />
        </View>
      ) : null}
    </StartStepLayout>
  );
}

function getWords(mergedCount: number, unmergedCount: number) {
  if (mergedCount === 0)
    return { title: t('mergeRequestSubmitted'), subtitle: t('mergeRequestSubmittedDescription') };
  if (unmergedCount === 0) {
    return {
      title: t('profileClaimed', { count: mergedCount }),
      subtitle: t('dupeListMergedProfilesDescription'),
    };
  }
  const merged = t('countProfilesMerged', { count: mergedCount });
  return {
    title: `${merged},\n${t('countProfilesUnmerged', { count: unmergedCount })}`,
    subtitle: t('dupeListUnmergedProfilesDescription'),
  };
}

const styles = StyleSheet.create({ email: { marginTop: 20 } });
