import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile, ProfileEmail } from '@/domain/profile/profile';
import { IconButton } from '@/ui/controls/IconButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { EditIcon } from '@/ui/icons/EditIcon';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { EmailSuppressionModal } from './EmailSuppressionModal';

export interface EmailDisplayProps {
  readonly profile: Pick<Profile, 'slug'>;
  readonly email: ProfileEmail;
  readonly onRefresh: () => unknown;
}

/** One of the member's addresses, marked where no mail goes to it any more. */
export function EmailDisplay(props: EmailDisplayProps) {
  const { email, suppressionReason } = props.email;
  const { colors } = useTheme();
  const [isOpen, , open, close] = useToggleState(false);
  const color = suppressionReason ? colors.destructiveFg : colors.fg;
  return (
    <View style={styles.row}>
      {suppressionReason ? <ErrorFilledIcon color={color} size={14} /> : null}
      <Text color={color} style={styles.address}>
        {email}
      </Text>
      <IconButton
        box={28}
        color={colors.semiMuted}
        icon={EditIcon}
        label={`${t('edit')} ${email}`}
        onPress={open}
        size={14}
      />
      <EmailSuppressionModal {...props} isOpen={isOpen} onClose={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  address: { flexShrink: 1 },
});
