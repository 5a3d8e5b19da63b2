import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { AddFilesButton } from '@/features/add-work/add/AddFilesButton';
import { useAddPortfolioWorkContext } from '@/features/add-work/add/AddPortfolioWorkContext';
import { AddPortfolioWorkItems } from '@/features/add-work/add/AddPortfolioWorkItems';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import type { AddWorkStep } from './AddWorkWizard';
import { MissingPhotosContent } from './MissingPhotosContent';
import { getMissingPhotosTitles } from './missingPhotosTitles';
import { fetchPublicWorksToAdd, type PublicWorksToAdd } from './publicWorkApi';
import { SkippedPhotosContent } from './SkippedPhotosContent';
import { TakeOverPhotosButton } from './TakeOverPhotosButton';
import { UploadStatus } from './UploadStatus';

interface StartAddWorkWithoutInitialWorkProps extends AddWorkStep {
  readonly forProfile: Profile;
  /** Told how many photos the organisation shows now. */
  readonly onTakeOver: (count: number) => void;
}

/** The step of a profile that has no photos yet: they are uploaded, taken over, or left for later. */
export function StartAddWorkWithoutInitialWork(props: StartAddWorkWithoutInitialWorkProps) {
  const { viewerSession, org, forProfile, navigating, skipped, missingPhotosContent, onContinue } = props;
  const { workItems } = useEditableWorkSetContext();
  const { readyToPost, postState, post } = useAddPortfolioWorkContext();
  const toTakeOver = usePublicWorksToAdd({ org, creativeSlug: viewerSession.profile.slug });
  const [isAdding, setIsAdding] = useState(false);
  const upload = (
    <UploadMoreButton
      disabled={navigating || postState.loading}
      isAdding={isAdding}
      isFirstChoice={workItems.length === 0 && toTakeOver?.count === 0}
      setIsAdding={setIsAdding}
    />
  );

  if (workItems.length > 0) {
    const isBusy = postState.loading || navigating;
    return (
      <StartStepLayout
        buttons={
          <View style={styles.buttons}>
            <UploadStatus />
            <ContinueButton disabled={!readyToPost || isBusy} loading={isBusy} onPress={() => void post()} />
          </View>
        }
        canGoBack
        contentAlign="top"
        maxShellWidth={670}
        maxWidth={800}
        scrollToFocusedInput={false}
        slide={skipped}
      >
        <AddPortfolioWorkItems paddingHorizontal={0} />
        <View style={styles.upload}>{upload}</View>
      </StartStepLayout>
    );
  }
  if (skipped) {
    return (
      <StartStepLayout
        buttons={
          <View style={styles.buttons}>
            {upload}
            <SimpleButton disabled={navigating} loading={navigating} onPress={onContinue} style="outline">
              {t('continueAsLimitedMember')}
            </SimpleButton>
          </View>
        }
        canGoBack
        slide={skipped}
      >
        <SkippedPhotosContent isBusiness={org !== null} profile={forProfile} />
      </StartStepLayout>
    );
  }

  const hasDigitals = !org && Boolean(viewerSession.detail.digitals?.length);
  const kind = {
    accountType: forProfile.organizationAccountType ?? 'creative',
    specialtyName: forProfile.defaultSpecialtyName,
  } as const;
  return (
    <StartStepLayout
      buttons={
        toTakeOver ? (
          <View style={styles.buttons}>
            {org && toTakeOver.count > 0 ? (
              <TakeOverPhotosButton
                {...toTakeOver}
                creativeSlug={viewerSession.profile.slug}
                onTakeOver={props.onTakeOver}
                orgSlug={org.slug}
              />
            ) : null}
            {upload}
            <UnderlineButton disabled={navigating} onPress={hasDigitals ? onContinue : props.onSkip}>
              {t('later')}
            </UnderlineButton>
          </View>
        ) : null
      }
      canGoBack
      slide={skipped}
    >
      {missingPhotosContent ?? <MissingPhotosContent {...getMissingPhotosTitles(kind)} />}
    </StartStepLayout>
  );
}

const NOTHING: PublicWorksToAdd = { count: 0, works: [] };

/** What an organisation may take over of its rep; null until that is known. People have nobody to take it from. */
function usePublicWorksToAdd({
  org,
  creativeSlug,
}: {
  readonly org: Pick<Profile, 'slug'> | null;
  readonly creativeSlug: string;
}): PublicWorksToAdd | null {
  const { req } = useFetcher(
    fetchPublicWorksToAdd,
    { orgSlug: org?.slug ?? '', creativeSlug },
    { enabled: org !== null },
  );
  return org && !req.error ? req.data : NOTHING;
}

interface UploadMoreButtonProps {
  readonly disabled: boolean;
  readonly isFirstChoice: boolean;
  readonly isAdding: boolean;
  readonly setIsAdding: (isAdding: boolean) => void;
}

/** Brings photos of the phone into the step. */
function UploadMoreButton(props: UploadMoreButtonProps) {
  const { disabled, isFirstChoice, isAdding, setIsAdding } = props;
  const { workItems, addWorks } = useEditableWorkSetContext();
  return (
    <AddFilesButton
      disabled={disabled || isAdding}
      loading={isAdding}
      onSelect={async (photos) => {
        setIsAdding(true);
        await addWorks(photos);
        setIsAdding(false);
      }}
      style={isFirstChoice ? 'primary' : 'outline'}
      textWeight={600}
    >
      {t(workItems.length > 0 ? 'uploadMore' : 'uploadPhotos')}
    </AddFilesButton>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10 },
  upload: { width: '100%', maxWidth: 400, alignSelf: 'center', paddingTop: 30 },
});
