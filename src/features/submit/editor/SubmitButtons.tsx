import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionStatus } from '@/domain/submissions/submission';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ConfirmDialog } from '@/ui/dialogs/ConfirmDialog';
import { LockIcon as SecureIcon } from '@/ui/icons/LockIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SubmitButtonsProps {
  readonly submissionStatus: SubmissionStatus;
  readonly paymentDue: boolean;
  readonly readyToSubmit: boolean;
  readonly loading: boolean;
  readonly onSubmit: () => void;
  readonly onSaveForLater: () => void;
  /** The member has confirmed it. */
  readonly onDiscard: () => void;
}

/** The ways out of the editor: on to the publisher, to another day, or into the bin. */
export function SubmitButtons(props: SubmitButtonsProps) {
  const { submissionStatus, paymentDue, readyToSubmit, loading } = props;
  const { colors } = useTheme();
  const [isDiscarding, , askToDiscard, endQuestion] = useToggleState(false);
  const isUnfinished = submissionStatus === 'unfinished';
  const label = isUnfinished ? t('submit') : t('done');

  return (
    <View style={styles.column}>
      <View style={styles.submit}>
        <SimpleButton
          disabled={loading || !readyToSubmit}
          extraContent={
            paymentDue ? (
              <ButtonIcon>
                <View style={styles.secure}>
                  <SecureIcon color={colors.defaultButtonFg} size={18} />
                </View>
              </ButtonIcon>
            ) : null
          }
          height={56}
          loading={loading}
          onPress={props.onSubmit}
          style="primary"
          textSize={18}
          textWeight={500}
        >
          {paymentDue ? t('continueToPayment') : label}
        </SimpleButton>
      </View>
      <View style={styles.links}>
        <Pressable accessibilityRole="link" hitSlop={15} onPress={props.onSaveForLater} style={styles.link}>
          <Text align={isUnfinished ? 'right' : 'center'} color={colors.mutedText} size={14}>
            {t('saveForLater')}
          </Text>
        </Pressable>
        {/* What was sent is taken back on its page. */}
        {isUnfinished ? (
          <>
            <View style={[styles.rule, { backgroundColor: colors.veryMuted }]} />
            <Pressable accessibilityRole="button" hitSlop={15} onPress={askToDiscard} style={styles.link}>
              <Text color={colors.mutedText} size={14}>
                {t('discard')}
              </Text>
            </Pressable>
          </>
        ) : null}
      </View>
      {isDiscarding ? (
        <ConfirmDialog
          confirmColor={colors.errorBg}
          confirmLabel={t('discard')}
          message={t('discardSubmissionDescription')}
          onCancel={endQuestion}
          onConfirm={() => {
            endQuestion();
            props.onDiscard();
          }}
          title={t('discardSubmissionQuestion')}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 20 },
  submit: { width: '100%', maxWidth: 380 },
  secure: { opacity: 0.5 },
  links: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  link: { width: 120 },
  rule: { width: 1, height: 16 },
});
