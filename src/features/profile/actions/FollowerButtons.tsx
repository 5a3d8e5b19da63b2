import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { FollowedIcon } from '@/ui/icons/FollowedIcon';
import { useTheme } from '@/ui/theme/themes';

import { type Contact, ContactButton } from './ContactButton';
import { SuggestionsToggle } from './SuggestionsToggle';

interface FollowerButtonsProps extends Contact {
  /** The invitation to connect has no answer yet. */
  readonly isPending: boolean;
  readonly canFollowBack: boolean;
  readonly showingSuggested: boolean;
  readonly onUnfollow: () => void;
  readonly onToggleSuggested: () => void;
}

/** For who follows, or waits to be connected. */
export function FollowerButtons(props: FollowerButtonsProps) {
  const { isPending, canFollowBack, showingSuggested, onUnfollow, onToggleSuggested, ...contact } = props;
  const { colors } = useTheme();
  const Icon = isPending ? ClockIcon : FollowedIcon;
  const label = t(isPending ? 'pending' : canFollowBack ? 'connected' : 'followed');

  return (
    <View style={styles.row}>
      <ContactButton {...contact} style="primary" />
      <View style={styles.small}>
        <SimpleButton accessibilityLabel={label} bg={colors.invertedBg} onPress={onUnfollow} style="filled">
          <Icon color={colors.invertedFg} size={24} />
        </SimpleButton>
      </View>
      <SuggestionsToggle isOpen={showingSuggested} onToggle={onToggleSuggested} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  small: { width: 50 },
});
