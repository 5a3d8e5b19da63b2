import { StyleSheet, View } from 'react-native';

import type { JobPost } from '@/domain/jobs/jobPost';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import { postJobFormWords } from '../postJobFormWords';
import { JobPostStep } from '../steps/JobPostStep';
import type { PostJobStepViewProps } from '../steps/stepProps';
import { StepTextField } from '../steps/StepTextField';
import { useStepText } from '../steps/useStepText';

type AgencyFeesDescriptionStepProps = PostJobStepViewProps['agencyFeesDescription'];

/** Asks an agency what talent pays for. */
export function AgencyFeesDescriptionStep({ jobPostFetcher, ...props }: AgencyFeesDescriptionStepProps) {
  return (
    <JobPostStep jobPostFetcher={jobPostFetcher}>
      {(jobPost) => <AgencyFeesDescriptionContent {...props} jobPost={jobPost} />}
    </JobPostStep>
  );
}

interface AgencyFeesDescriptionContentProps extends Pick<
  AgencyFeesDescriptionStepProps,
  'loading' | 'onUpdateAgencyFees'
> {
  readonly jobPost: JobPost;
}

function AgencyFeesDescriptionContent(props: AgencyFeesDescriptionContentProps) {
  const { jobPost, loading, onUpdateAgencyFees } = props;
  const { isMobile } = useTheme();
  const [text, setText] = useStepText(jobPost, 'feeDescription');

  return (
    <StartStepLayout
      buttons={
        <ContinueButton disabled={!text.trim()} loading={loading} onPress={() => onUpdateAgencyFees(text)} />
      }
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
