import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useAction } from '@/ui/dialogs/useAction';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CommissionTermsAnswerProps {
  readonly orgSlug: string;
  /** When the organisation agreed; null while it has not. */
  readonly agreedDate: number | null;
  readonly onAgree: () => void;
  readonly onDone: () => void;
}

export function CommissionTermsAnswer(props: CommissionTermsAnswerProps) {
  const { orgSlug, agreedDate, onAgree, onDone } = props;
  const apiClient = useApiClient();
  const { isMobile } = useTheme();
  const [isBusy, run] = useAction(t('pleaseTryAgain'));
  const agree = async () => {
    if (await run(() => agreeToCommissionTerms(apiClient, { orgSlug }))) onAgree();
  };

  return (
    <View style={[styles.block, { width: isMobile === false ? 400 : 300 }]}>
      {agreedDate === null ? (
        <EvenlySplitRow spacer={10}>
          <SimpleButton
            disabled={isBusy}
            loading={isBusy}
            onPress={() => void agree()}
            style="primary"
            textWeight={600}
          >
            {t('agree')}
          </SimpleButton>
          <SimpleButton disabled={isBusy} onPress={onDone} style="outline">
            {t('doNotAgree')}
          </SimpleButton>
        </EvenlySplitRow>
      ) : (
        <>
          <Text center size={15}>
            {t('termsAgreedToOn')} <NiceDate date={agreedDate} />
          </Text>
          <SimpleButton onPress={onDone} style="primary" textWeight={600}>
            {t('done')}
          </SimpleButton>
        </>
      )}
    </View>
  );
}

/** Takes an organisation into the commission program. */
async function agreeToCommissionTerms(apiClient: ApiClient, { orgSlug }: { readonly orgSlug: string }) {
  await apiClient.post('/v2/publisher/subscription-commission-terms-agreed', { orgSlug });
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center', gap: 20, maxWidth: '100%', paddingTop: 20 },
});
