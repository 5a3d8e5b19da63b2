import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { ConfirmDialog } from '@/ui/dialogs/ConfirmDialog';
import { UPSELL_INFO_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModal } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface UpgradeOffersChoiceProps {
  readonly isOptedOut: boolean;
  /** Once it is sent, offers can only be agreed to, and for good. */
  readonly isUnfinished: boolean;
  readonly onChange: (isOptedOut: boolean) => void;
}

/** Whether the publisher may offer something that costs. */
export function UpgradeOffersChoice({ isOptedOut, isUnfinished, onChange }: UpgradeOffersChoiceProps) {
  const { colors } = useTheme();
  const [overlay, setOverlay] = useState<'help' | 'agreement' | null>(null);
  const canChoose = isUnfinished || isOptedOut;
  const closeOverlay = () => setOverlay(null);

  const choose = (value: boolean) => {
    if (value === isOptedOut) return;
    if (value || isUnfinished) onChange(value);
    else setOverlay('agreement');
  };

  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" size={16} weight={600}>
          {t('submissionUpsellOffersTitle')}
        </Text>
        <Pressable accessibilityRole="button" hitSlop={15} onPress={() => setOverlay('help')}>
          <Text color={colors.semiMuted} size={14} textDecoration="underline">
            {t('whatAreUpgradeOffers')}
          </Text>
        </Pressable>
      </View>
      <View aria-disabled={!canChoose} style={!canChoose && styles.settled}>
        <RadioSelect
          onChange={choose}
          options={[
            { value: false, label: t('receiveOffers') },
            { value: true, label: t('doNotReceiveOffers') },
          ]}
          value={isOptedOut}
        />
      </View>
      {overlay === 'help' ? (
        <HelpDocModal articleId={UPSELL_INFO_ARTICLE_ID} closeLabel={t('done')} onClose={closeOverlay} />
      ) : null}
      {overlay === 'agreement' ? (
        <ConfirmDialog
          confirmColor={colors.successText}
          confirmLabel={t('agree')}
          message={t('youCannotOptBackOutForSubmission')}
          onCancel={closeOverlay}
          onConfirm={() => {
            closeOverlay();
            onChange(false);
          }}
          title={t('agreeToReceiveOffers')}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 15 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  settled: { opacity: 0.5, pointerEvents: 'none' },
});
