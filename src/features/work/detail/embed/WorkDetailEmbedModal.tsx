import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { copyText } from '@/platform/clipboard';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { KeyboardSpacer } from '@/ui/theme/KeyboardSpacer';
import { ScrollToFocusedInput } from '@/ui/theme/ScrollToFocusedInput';
import { Text } from '@/ui/theme/Text';
import { type ThemeType, useTheme } from '@/ui/theme/themes';

import type { Work } from '../../work';
import { getEmbedCode, getWorkAddress, getWorkEmbedDimensions } from './workEmbed';

interface WorkDetailEmbedModalProps {
  readonly work: Work;
  readonly collectionId: string;
  readonly viewerProfileId: number | null;
  readonly onClose: () => void;
}

/** Gives the code that shows a work on another site. */
export function WorkDetailEmbedModal(props: WorkDetailEmbedModalProps) {
  const { work, collectionId, viewerProfileId, onClose } = props;
  const { colors } = useTheme();
  const windowWidth = useWindowDimensions().width;
  const [requestedWidth, setRequestedWidth] = useState(340);
  const [theme, setTheme] = useState<ThemeType>('dark');

  const { width, height } = getWorkEmbedDimensions(requestedWidth, work, viewerProfileId);
  const code = getEmbedCode(getWorkAddress(work.slug, collectionId, { embed: true, theme, width }), height);
  const copy = async () => {
    if (await copyText(code)) showActionFeedback({ type: 'info', message: t('copied') });
  };

  return (
    <ContentModal
      header={
        <View style={styles.header}>
          <Text accessibilityRole="header" center size={14} weight={600}>
            {t('embedWork')}
          </Text>
        </View>
      }
      onClose={onClose}
    >
      <View style={{ paddingHorizontal: isMobileWidth(windowWidth) ? 15 : 30 }}>
        <EvenlySplitRow spacer={20}>
          <Field label={t('width')}>
            <Input
              onChange={(text) => setRequestedWidth(Number.parseInt(text, 10) || 0)}
              placeholder="300"
              type="number"
              value={requestedWidth || ''}
            />
          </Field>
          <Field label={t('theme')}>
            <RadioSelect
              inline
              onChange={(value) => setTheme(value === 'light' ? 'light' : 'dark')}
              options={[
                { value: 'dark', label: t('dark') },
                { value: 'light', label: t('light') },
              ]}
              value={theme}
            />
          </Field>
        </EvenlySplitRow>
        <Field label={t('code')}>
          <Text color={colors.muted} lineHeight={1.3} size={12} style={styles.hint}>
            {t('copyAndPasteIFrame')}
          </Text>
          <View style={styles.code}>
            <View style={styles.codeInput}>
              <Input readOnly selectTextOnFocus value={code} />
            </View>
            <View style={styles.copy}>
              <SimpleButton height={42} onPress={() => void copy()} style="primary" textSize={14}>
                {t('copyCode')}
              </SimpleButton>
            </View>
          </View>
        </Field>
      </View>
      <ScrollToFocusedInput offset={100} />
      <KeyboardSpacer />
      <BottomNavSpacer />
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  header: { padding: 20 },
  hint: { marginBottom: 8 },
  code: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  codeInput: { flex: 1 },
  copy: { width: 120 },
});
