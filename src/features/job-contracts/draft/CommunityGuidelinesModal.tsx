import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isScoutingJobType } from '@/domain/jobs/jobPostRules';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { Text } from '@/ui/theme/Text';

import { StepSheet } from '../sheets/StepSheet';
import { CommunityGuidelinesContent } from './CommunityGuidelinesContent';

interface CommunityGuidelinesModalProps {
  readonly jobPost: JobPost;
  readonly isClient: boolean;
  readonly onAgree: () => Promise<unknown>;
  /** Also called when the sheet is closed in any other way. */
  readonly onDisagree: () => void;
}

/** What a member agrees to before anything is sent; who is paid by the client hears of that first. */
export function CommunityGuidelinesModal(props: CommunityGuidelinesModalProps) {
  const { jobPost, isClient, onAgree, onDisagree } = props;
  const [isPaymentExplained, setIsPaymentExplained] = useState(
    !jobPost.isPaid || isScoutingJobType(jobPost.jobType),
  );
  const [isBusy, setIsBusy] = useState(false);
  const agree = async () => {
    setIsBusy(true);
    await onAgree().finally(() => setIsBusy(false));
  };

  if (!isPaymentExplained) {
    return (
      <StepSheet
        footer={
          <SimpleButton onPress={() => setIsPaymentExplained(true)} style="primary" textWeight={600}>
            {t('gotIt')}
          </SimpleButton>
        }
        key="payment"
        label={t('paymentIsTheClients')}
        onClose={onDisagree}
        topSnapPoint="85%"
      >
        <View style={styles.payment}>
          <Text aria-hidden center size={50}>
            🏦
          </Text>
          <StartStepHeading title={t('paymentIsTheClients')} />
          <Text center lineHeight={1.4} size={16}>
            {t('paymentIsTheClientsText')}
          </Text>
        </View>
      </StepSheet>
    );
  }
  return (
    <StepSheet
      cancelLabel={t('iDoNotAgree')}
      footer={
        <SimpleButton
          disabled={isBusy}
          loading={isBusy}
          onPress={() => void agree()}
          style="primary"
          textWeight={600}
        >
          {t('agreeAndSend')}
        </SimpleButton>
      }
      key="guidelines"
      label={t('communityGuidelines')}
      onClose={onDisagree}
      topSnapPoint="85%"
    >
      <CommunityGuidelinesContent isClient={isClient} jobPost={jobPost} />
    </StepSheet>
  );
}

const styles = StyleSheet.create({ payment: { gap: 20, paddingTop: 20 } });
