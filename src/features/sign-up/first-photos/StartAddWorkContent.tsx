import { useState } from 'react';

import { useStore } from '@/core/store/store';
import { trackEvent } from '@/core/tracking/tracking';
import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import { invalidateProfileWorksStoreState } from '@/domain/works/workCollectionStore';
import { getDistinctCreditedProfileCount } from '@/domain/works/workCredits';
import { useAddPortfolioWorkContext } from '@/features/add-work/add/AddPortfolioWorkContext';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { WaitingStep } from '@/ui/steps/WaitingStep';

import type { AddWorkStep } from './AddWorkWizard';
import { StartAddWorkWithInitialWork } from './StartAddWorkWithInitialWork';
import { StartAddWorkWithoutInitialWork } from './StartAddWorkWithoutInitialWork';

const FIRST_PAGE = 50;

/** Looks which photos the profile has, and asks for the first ones or for more. */
export function StartAddWorkContent(props: AddWorkStep) {
  const { viewerSession, org, onContinue } = props;
  const store = useStore();
  const { hasUnsavedChanges } = useAddPortfolioWorkContext();
  const forProfile = org ?? viewerSession.profile;
  const fetched = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(forProfile.slug),
    initialLimit: FIRST_PAGE,
    revalidate: true,
  });
  const isLoaded = fetched.loaded || fetched.error !== null;
  const works = (fetched.works ?? []).filter(
    ({ deletedDate, credits }) => !deletedDate && credits.length > 0,
  );
  /** How many there were when the step began, or were taken over since. */
  const [firstCount, setFirstCount] = useState<number | null>(null);
  if (isLoaded && firstCount === null) setFirstCount(works.length);
  const isReloading = Boolean(firstCount) && fetched.loading && works.length === 0;
  if (firstCount === null || isReloading) return <WaitingStep canGoBack />;

  // The list is only the first page of a large portfolio.
  const knownCount = org ? 0 : (viewerSession.detail.publicWorkCount ?? 0);
  const goOn = () => {
    const data = {
      photosAdded: Math.max(0, works.length - firstCount),
      publicWorkCount: works.length,
      profilesCredited: getDistinctCreditedProfileCount(works),
      error: null,
    };
    void trackEvent(viewerSession, { type: 'finishedAddPhotosStep', data });
    onContinue();
  };

  // Photos that an ended app left come back at once, whatever the profile shows already.
  return firstCount === 0 || works.length === 0 || hasUnsavedChanges ? (
    <StartAddWorkWithoutInitialWork
      {...props}
      forProfile={forProfile}
      onContinue={goOn}
      onTakeOver={(count) => {
        setFirstCount(count);
        store.setState((state) => invalidateProfileWorksStoreState(state, forProfile.slug));
      }}
    />
  ) : (
    <StartAddWorkWithInitialWork
      {...props}
      count={works.length < FIRST_PAGE ? works.length : Math.max(works.length, firstCount, knownCount)}
      forProfile={forProfile}
      onContinue={goOn}
      works={works}
    />
  );
}
