import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface LimitedMemberBadgeProps {
  /** The member looks at their own badge. */
  readonly isOwner?: boolean;
  /** The badge stands for the organisation that the member represents. */
  readonly isBusiness?: boolean;
  readonly showHelp?: boolean;
  readonly bg?: string;
  readonly textSize?: number;
}

/** Marks a member whose profile is not approved yet; a press explains what that means. */
export function LimitedMemberBadge(props: LimitedMemberBadgeProps) {
  const { isOwner = false, isBusiness = false, showHelp = true, bg, textSize = 12 } = props;
  const { colors, theme } = useTheme();

  const explain = (event: GestureResponderEvent) => {
    event.preventDefault(); // the badge may stand inside a link
    showAlertDialog({ ...getExplanation(isOwner, isBusiness), theme, buttonLabel: t('ok') }).catch(
      reportError,
    );
  };

  return (
    <Pressable accessibilityRole="button" hitSlop={11} onPress={explain} style={styles.row}>
      <View style={[styles.label, { borderColor: colors.muted, backgroundColor: bg ?? colors.bg }]}>
        <Text color={colors.semiMuted} numberOfLines={1} size={textSize} weight={500}>
          {t('limitedMember')}
        </Text>
      </View>
      {showHelp ? (
        <View style={[styles.help, { borderColor: colors.muted }]}>
          <Text color={colors.semiMuted} size={11} weight={600}>
            ?
          </Text>
        </View>
      ) : null}
    </Pressable>
  );
}

function getExplanation(isOwner: boolean, isBusiness: boolean) {
  if (!isOwner) return { title: t('whatsALimitedMember'), message: t('limitedMembershipExplanation') };
  return isBusiness
    ? { title: t('limitedMemberBusinessOwnerTitle'), message: t('limitedMemberBusinessOwnerDescription') }
    : { title: t('limitedMemberOwnerTitle'), message: t('limitedMemberOwnerDescription') };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { paddingVertical: 3, paddingHorizontal: 8, borderWidth: 1, borderRadius: 20 },
  help: {
    minWidth: 18,
    minHeight: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 9,
  },
});
