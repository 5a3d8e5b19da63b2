import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { IconButton } from '@/ui/controls/IconButton';
import { EditIcon } from '@/ui/icons/EditIcon';
import { XThickIcon } from '@/ui/icons/XThickIcon';

interface PricingOptionEditButtonsProps {
  /** Of the option. */
  readonly title: string;
  readonly onPressEdit: () => void;
  readonly onPressDelete: () => void;
}

export function PricingOptionEditButtons(props: PricingOptionEditButtonsProps) {
  const { title, onPressEdit, onPressDelete } = props;
  return (
    <View style={styles.buttons}>
      <IconButton box={44} icon={EditIcon} label={`${t('edit')}: ${title}`} onPress={onPressEdit} size={18} />
      <IconButton
        box={44}
        icon={XThickIcon}
        label={`${t('remove')}: ${title}`}
        onPress={onPressDelete}
        size={18}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // In line with the card's header.
  buttons: { position: 'absolute', top: 6, right: 0, flexDirection: 'row' },
});
