import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { HelpCircleOutlineIcon } from '@/ui/icons/HelpCircleOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface NameChangeConfirmationProps {
  /** The name as it was. */
  readonly fullName: string | null | undefined;
  readonly onAddNew: () => void;
  readonly onConfirm: () => void;
}

/** Another name may mean another person, who needs a credit of their own. */
export function NameChangeConfirmation({ fullName, onAddNew, onConfirm }: NameChangeConfirmationProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
      <View style={styles.question}>
        <HelpCircleOutlineIcon color={colors.muted} size={24} />
        <Text color={colors.fg} lineHeight={1.4} size={14} style={styles.text}>
          {t('newCreditOrFixingName', { name: fullName || 'this person' })}
        </Text>
      </View>
      <SimpleButton height={36} onPress={onAddNew} style="primary" textSize={14}>
        {t('creditSomeoneNew')}
      </SimpleButton>
      <SimpleButton height={36} onPress={onConfirm} style="outline" textSize={14}>
        {t('fixingTheirName')}
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 320,
    marginTop: 10,
    padding: 15,
    gap: 10,
    borderRadius: 10,
  },
  question: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 5 },
  text: { flex: 1 },
});
