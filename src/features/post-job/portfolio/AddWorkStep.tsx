import { useState } from 'react';

import type { Profile } from '@/domain/profile/profile';
import { isTalentAgencySpecialty } from '@/domain/specialties/specialties';
import { AddWorkWizard } from '@/features/sign-up/first-photos/AddWorkWizard';
import { MissingPhotosContent } from '@/features/sign-up/first-photos/MissingPhotosContent';
import { useRefocused } from '@/navigation/focus';

import { postJobWords } from '../postJobWords';
import type { PostJobStepViewProps } from '../steps/stepProps';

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

type Poster = Pick<Profile, 'defaultSpecialtyName' | 'organizationAccountType'>;

/** Says which photos may stand on the profile that offers a job. */
function getPhotosSubtitle(poster: Poster): string {
  const examples = getExamples(poster);
  return examples ? `${examples} ${postJobWords.photosHelp}` : postJobWords.photosHelp;
}

function getExamples({ defaultSpecialtyName, organizationAccountType }: Poster): string | null {
  if (defaultSpecialtyName && isTalentAgencySpecialty(defaultSpecialtyName)) return postJobWords.agencyPhotos;
  switch (organizationAccountType) {
    case 'brand':
    case 'business':
      return postJobWords.brandPhotos;
    case 'publisher':
      return postJobWords.publisherPhotos;
    default:
      return null;
  }
}
