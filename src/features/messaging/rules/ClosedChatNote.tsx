import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { BlockedStatusInfo } from '@/features/people/BlockedStatusInfo';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

type Recipient = Pick<Profile, 'blockStatus' | 'locked' | 'deletedDate'>;

/** Says why the field below it takes no message. */
export function ClosedChatNote({ recipient }: { readonly recipient: Recipient }) {
  const { colors } = useTheme();
  return (
    <View style={styles.note}>
      {recipient.blockStatus ? (
        <BlockedStatusInfo height={44} profile={recipient} />
      ) : (
        <Text center color={colors.mutedText} size={14}>
          {t('memberLeft')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: 15, paddingVertical: 10 } });
