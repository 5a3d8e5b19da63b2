import { StyleSheet, View } from 'react-native';

import { getJobTimelineOptions } from '@/domain/jobs/jobOptions';
import { EmojiChoiceButton } from '@/ui/steps/EmojiChoiceButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { StepAnswerRow } from '@/ui/steps/StepAnswerRow';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobFormWords } from '../postJobFormWords';
import type { StepPropsWithPost } from '../steps/stepProps';
import { useStepAnswer } from '../steps/useStepAnswer';
import { withJobPost } from '../steps/withJobPost';
import { getTimelineTitle } from './getTimelineTitle';

/** Asks when people are needed. */
export const TimelineStep = withJobPost(TimelineStepContent);

function TimelineStepContent({ jobPost, loading, onUpdateTimeline }: StepPropsWithPost<'timeline'>) {
  const [timeline, setTimeline] = useStepAnswer(jobPost.description ? jobPost.timeline : null);
  return (
    <StartStepLayout>
      <StartStepHeading title={getTimelineTitle(jobPost)} />
      <View accessibilityRole="radiogroup" style={styles.answers}>
        {getJobTimelineOptions().map(({ value, label, emoji, bg }) => (
          <StepAnswerRow
            disabled={loading}
            key={value}
            onPress={() => {
              setTimeline(value);
              onUpdateTimeline(value);
            }}
            selected={value === timeline}
          >
            <EmojiChoiceButton
              bg={bg}
              emoji={emoji}
              label={
                value === 'urgent' ? <UrgentLabel selected={value === timeline}>{label}</UrgentLabel> : label
              }
              selected={value === timeline}
            />
          </StepAnswerRow>
        ))}
      </View>
    </StartStepLayout>
  );
}

interface UrgentLabelProps {
  readonly selected: boolean;
  readonly children: string;
}

function UrgentLabel({ selected, children }: UrgentLabelProps) {
  const { colors, invertedColors } = useTheme();
  const { fg, semiMuted } = selected ? invertedColors : colors;
  return (
    <Text color={fg} size={16} weight={600}>
      {`${children}  `}
      <Text color={semiMuted} size={12}>
        {postJobFormWords.urgentHours}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({ answers: { gap: 10, marginTop: 30 } });
