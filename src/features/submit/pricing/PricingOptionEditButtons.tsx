import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { EditIcon } from '@/ui/icons/EditIcon';
import { XThickIcon } from '@/ui/icons/XThickIcon';

interface PricingOptionEditButtonsProps {
  readonly onPressEdit: () => void;
  readonly onPressDelete: () => void;
}

export function PricingOptionEditButtons({ onPressEdit, onPressDelete }: PricingOptionEditButtonsProps) {
  return (
    <View style={styles.buttons}>
      <IconButton box={38} icon={EditIcon} label={t('edit')} onPress={onPressEdit} size={18} />
      <IconButton box={38} icon={XThickIcon} label={t('remove')} onPress={onPressDelete} size={18} />
    </View>
  );
}

const styles = StyleSheet.create({
  // In line with the card's header.
  buttons: { position: 'absolute', top: 9, right: 0, flexDirection: 'row' },
});
