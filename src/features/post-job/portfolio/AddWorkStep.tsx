import { useState } from 'react';

import { AddWorkWizard } from '@/features/sign-up/first-photos/AddWorkWizard';
import { MissingPhotosContent } from '@/features/sign-up/first-photos/MissingPhotosContent';
import { useRefocused } from '@/navigation/focus';

import { postJobWords } from '../postJobWords';
import type { PostJobStepViewProps } from '../steps/stepProps';
import { getPhotosSubtitle } from './photosSubtitle';

/** Asks new members for photos: nobody applies to an empty profile. */
export function AddWorkStep({ account, editorSession, onContinue }: PostJobStepViewProps['addWork']) {
  const { profile } = account;
  const [visit, setVisit] = useState(0);
  const [isLeaving, setIsLeaving] = useState(false);
  useRefocused(() => {
    setVisit(visit + 1);
    setIsLeaving(false);
  });
  const goOn = () => {
    setIsLeaving(true);
    onContinue();
  };

  return (
    <AddWorkWizard
      forProfileSlug={profile.slug}
      missingPhotosContent={
        <MissingPhotosContent subtitle={getPhotosSubtitle(profile)} title={postJobWords.addSamples} />
      }
      navigating={isLeaving}
      onContinue={goOn}
      onPostComplete={goOn}
      onPostError={goOn}
      onSkip={goOn}
      org={profile.id === editorSession.profile.id ? null : profile}
      renderKey={visit}
      skipped={false}
      source="jobPost"
      viewerSession={editorSession}
    />
  );
}
