import isDeepEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { getExcludedJobGenres } from '@/domain/jobs/jobPostFields';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { SlideIn } from '@/ui/theme/SlideIn';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepFields } from '../steps/useStepFields';
import { withJobPost } from '../steps/withJobPost';
import { GenreSelector } from './GenreSelector';

/** After this the member need not wait for the genres to load. */
const PATIENCE = 2000;

/** Asks for the genres of the job. */
export const GenresStep = withJobPost(GenresStepContent);

function GenresStepContent({ account, jobPost, loading, onUpdate }: StepPropsWithPost<'genres'>) {
  const [{ genres }, change] = useStepFields({ genres: jobPost.contentCategorySlugs });
  const [isLoaded, setIsLoaded] = useState(false);
  const mayBeEmpty = useHasWaited(isLoaded);

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={genres.length === 0 && !mayBeEmpty}
          loading={loading}
          onPress={() => onUpdate(isDeepEqual(genres, jobPost.contentCategorySlugs) ? undefined : genres)}
        />
      }
      isBusy={loading}
    >
      <StartStepHeading
        title={
          isScoutingJobType(jobPost.jobType)
            ? postJobFormWords.scoutingGenresTitle
            : postJobFormWords.genresTitle
        }
      />
      <SlideIn amount={0} paused={!isLoaded} style={styles.genres}>
        <GenreSelector
          excludeGenres={getExcludedJobGenres(jobPost)}
          forProfile={account.profile}
          genres={genres}
          onChange={(next) => change({ genres: next })}
          onLoaded={() => setIsLoaded(true)}
        />
      </SlideIn>
    </StartStepLayout>
  );
}

/** Whether the member has waited long enough in vain. */
function useHasWaited(isLoaded: boolean): boolean {
  const [hasWaited, setHasWaited] = useState(false);
  const endWaiting = useEffectEvent(() => setHasWaited(!isLoaded));
  useEffect(() => {
    const timer = setTimeout(() => endWaiting(), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return hasWaited;
}

const styles = StyleSheet.create({ genres: { marginTop: 20 } });
