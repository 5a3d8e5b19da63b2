import { StyleSheet, View } from 'react-native';

import { canMakeSubmissionPayments } from '@/core/settings/thisPlatform';
import { SubmitterProtectionLogo } from '@/features/calls/start/SubmitterProtection';

import { PaymentLogos } from '../checkout/PaymentLogos';

interface SubmitTrustLogosProps {
  /** Some option of the call costs something. */
  readonly hasPaidOptions: boolean;
}

export function SubmitTrustLogos({ hasPaidOptions }: SubmitTrustLogosProps) {
  return (
    <View style={styles.column}>
      <SubmitterProtectionLogo />
      {canMakeSubmissionPayments() && hasPaidOptions ? <PaymentLogos /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 10 } });
