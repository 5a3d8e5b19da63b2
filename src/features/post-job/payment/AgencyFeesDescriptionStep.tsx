import { StyleSheet, View } from 'react-native';

import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { StepTextField } from '../steps/StepTextField';
import { useStepText } from '../steps/useStepText';
import { withJobPost } from '../steps/withJobPost';

/** Asks an agency what talent pays for. */
export const AgencyFeesDescriptionStep = withJobPost(AgencyFeesDescriptionContent);

function AgencyFeesDescriptionContent(props: StepPropsWithPost<'agencyFeesDescription'>) {
  const { jobPost, loading, onUpdateAgencyFees } = props;
  const { isMobile } = useTheme();
  const [text, setText, updates] = useStepText(jobPost, 'feeDescription');

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={!text.trim()}
          loading={loading}
          onPress={() => onUpdateAgencyFees(updates)}
        />
      }
      isBusy={loading}
      scrollToFocusedInput={!isMobile}
    >
      <StartStepHeading
        subtitle={postJobFormWords.feeDescriptionSubtitle}
        title={postJobFormWords.feeDescriptionTitle}
      />
      <View style={styles.field}>
        <StepTextField
          accessibilityLabel={postJobFormWords.feeDescriptionTitle}
          height={200}
          onChange={setText}
          placeholder={postJobFormWords.feeDescriptionPlaceholder}
          value={text}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ field: { marginTop: 30 } });
