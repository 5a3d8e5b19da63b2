import { StyleSheet, View } from 'react-native';

import { CountBadge } from '@/ui/controls/CountBadge';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';

interface ReviewTalentButtonProps {
  readonly label: string;
  /** How many wait behind it. */
  readonly count?: number;
  readonly onPress: () => void;
}

/** Leads to the talent that an agency has, or has yet to confirm. */
export function ReviewTalentButton({ label, count, onPress }: ReviewTalentButtonProps) {
  return (
    <View style={styles.button}>
      <SimpleButton accessibilityLabel={label} height={36} onPress={onPress} style="outline">
        <View style={styles.label}>
          <Text size={14} weight={500}>
            {label}
          </Text>
          {count ? <CountBadge count={count} size={18} /> : null}
        </View>
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: 220, maxWidth: '100%' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
