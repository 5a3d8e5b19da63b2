import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { Text } from '@/ui/theme/Text';

/** Makes the publisher say what becomes of the fee; null when they don't. */
export async function askRefundPolicy(): Promise<PricingOption['refundPolicyStr'] | null> {
  const answer = await showAlertDialog({
    title: t('pleaseConfirmRefundPolicy'),
    message: (
      <View style={{ gap: 12 }}>
        <Text lineHeight={1.4} size={15}>
          {t('refundPolicyNotConfirmedMessage')}
        </Text>
        <Text lineHeight={1.4} size={15} weight={600}>
          {t('useRefundIfRejected')}
        </Text>
      </View>
    ),
    buttonLabel: t('notRefundable'),
    buttonStyle: 'outline',
    secondaryButtonLabel: t('refundedIfRejected'),
  });
  if (answer === null) return null;
  return answer === 'primary' ? 'not_refundable' : 'refund_if_rejected';
}
