import { StyleSheet, View } from 'react-native';

import { getAddBusinessProfileRoute } from '@/navigation/routeHelpers';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';

import { postJobWords } from '../postJobWords';
import type { PostJobStepViewProps } from '../steps/stepProps';

/** Leads those who are no agency back to the other kinds of jobs. */
export function TalentScoutingInfoStep({ onContinue }: PostJobStepViewProps['talentScoutingInfo']) {
  return (
    <StartStepLayout
      buttons={
        <SimpleButton onPress={onContinue} style="primary">
          {postJobWords.goBack}
        </SimpleButton>
      }
    >
      <View style={styles.content}>
        <Text aria-hidden center size={60}>
          🔎
        </Text>
        <StartStepHeading title={postJobWords.scoutingTitle} />
        <Text center lineHeight={1.4} size={16}>
          {postJobWords.scoutingText}
        </Text>
        <ButtonLink buttonStyle="outline" {...getAddBusinessProfileRoute({ accountType: 'agency' })}>
          {postJobWords.createAgencyAccount}
        </ButtonLink>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { gap: 20 } });
