import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { copyText } from '@/platform/clipboard';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** The code that shows something of ours on another site, ready to be copied. */
export function EmbedCodeField({ code }: { readonly code: string }) {
  const { colors } = useTheme();
  const copy = async () => {
    if (await copyText(code)) showActionFeedback({ type: 'info', message: t('copied') });
  };
  return (
    <Field label={t('code')}>
      <Text color={colors.muted} lineHeight={1.3} size={12} style={styles.hint}>
        {t('copyAndPasteIFrame')}
      </Text>
      <View style={styles.code}>
        <View style={styles.input}>
          <Input readOnly selectTextOnFocus value={code} />
        </View>
        <View style={styles.copy}>
          <SimpleButton height={42} onPress={() => void copy()} style="primary" textSize={14}>
            {t('copyCode')}
          </SimpleButton>
        </View>
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  hint: { marginBottom: 10 },
  code: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: { flex: 1 },
  copy: { width: 120 },
});
