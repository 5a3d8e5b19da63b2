import { AlarmIcon } from 'phosphor-react-native/src/icons/Alarm';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import type { FinishProfileStepProps } from './stepProps';

export function SubmitLaterStep({ isLeaving, onContinue }: FinishProfileStepProps) {
  return (
    <StartStepLayout
      buttons={<ContinueButton disabled={isLeaving} loading={isLeaving} onPress={onContinue} />}
      canGoBack
      minHeight={0}
    >
      <View style={styles.drawing}>
        <AlarmIcon color="#b780ff" size={60} weight="duotone" />
      </View>
      <StartStepHeading subtitle={t('remindLaterHint')} title={t('remindLater')} />
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ drawing: { alignItems: 'center', marginBottom: 20 } });
