import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PendingLevel } from '@/core/vocabulary/enums';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { CheckCircleIcon } from '@/ui/icons/CheckCircleIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobWords } from '../postJobWords';
import type { PostJobStepViewProps } from '../steps/stepProps';

/** Says whether the post can go on. An organisation may do without photos, a person may not. */
export function AddWorkDoneStep(props: PostJobStepViewProps['addWorkDone']) {
  const { account, onContinue, onAddWork, onSaveForLater } = props;
  const { securityLevel, profileType } = account.profile;
  const { colors } = useTheme();

  if (securityLevel > PendingLevel) {
    return (
      <OutcomeStep
        buttons={<ContinueButton onPress={onContinue} />}
        mark={<CheckCircleIcon bg={colors.successText2} color={colors.bg} size={36} />}
        subtitle={postJobWords.readyToReview}
        title={postJobWords.photosAdded}
      />
    );
  }
  const isOrg = profileType === 'organization';
  return (
    <OutcomeStep
      buttons={
        <View style={styles.buttons}>
          <SimpleButton onPress={onAddWork} style="primary">
            {postJobWords.addPhotos}
          </SimpleButton>
          <SimpleButton onPress={isOrg ? onContinue : onSaveForLater} style="outline">
            {isOrg ? postJobWords.continueWithoutPhotos : postJobWords.saveDraft}
          </SimpleButton>
        </View>
      }
      mark={
        <Text aria-hidden size={60}>
          {isOrg ? '🫥' : '😢'}
        </Text>
      }
      subtitle={isOrg ? postJobWords.hardWithoutPhotos : postJobWords.photosNeeded}
      title={isOrg ? postJobWords.sureWithoutPhotos : postJobWords.cantComplete}
    />
  );
}

interface OutcomeStepProps {
  readonly mark: ReactNode;
  readonly title: string;
  readonly subtitle: string;
  readonly buttons: ReactNode;
}

function OutcomeStep({ mark, title, subtitle, buttons }: OutcomeStepProps) {
  return (
    <StartStepLayout buttons={buttons}>
      <View style={styles.content}>
        {mark}
        <StartStepHeading subtitle={subtitle} title={title} />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10 },
  content: { alignItems: 'center', gap: 20 },
});
