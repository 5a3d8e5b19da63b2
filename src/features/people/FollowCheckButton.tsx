import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { type ButtonStyle, getTextColorStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { type FontWeight, Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

interface FollowCheckButtonProps {
  readonly followed?: boolean;
  readonly followedBack?: boolean;
  /** Whether a follow from both sides makes a connection. */
  readonly canFollowBack?: boolean;
  readonly collabed?: boolean;
  /** Draws nothing. */
  readonly declined?: boolean;
  /** The look while not followed. */
  readonly style?: ButtonStyle;
  readonly height?: number;
  readonly textSize?: number;
  readonly textWeight?: FontWeight;
  /** In place of the words for the state. */
  readonly label?: string;
  /** Whom or what it follows, where a screen reader would else meet many buttons of the same name. */
  readonly name?: string;
  readonly onFollow?: () => void;
  readonly onUnfollow?: () => void;
  /** Adds a decline button while not followed. */
  readonly onDecline?: () => void;
}

/** The small button that follows, connects, and says so afterwards. */
export function FollowCheckButton(props: FollowCheckButtonProps) {
  const { followed = false, style = 'outline', height = 32, textSize = 14, onDecline } = props;
  const { colors } = useTheme();
  if (props.declined) return null;

  const button = (
    <FollowButton {...props} followed={followed} height={height} style={style} textSize={textSize} />
  );
  if (!onDecline || followed) return button;

  return (
    <View style={styles.row}>
      <View style={{ width: height }}>
        <SimpleButton
          accessibilityLabel={getNamedLabel(t('decline'), props.name)}
          height={height}
          onPress={onDecline}
          sideSlop={Math.max(0, (44 - height) / 2)}
          style="outline"
        >
          <XThinIcon color={colors.fg} size={textSize - 2} />
        </SimpleButton>
      </View>
      <View style={styles.rest}>{button}</View>
    </View>
  );
}

function FollowButton(props: FollowCheckButtonProps & { readonly textSize: number }) {
  const { followed, style, height, textSize, textWeight = 500 } = props;
  const { theme, colors } = useTheme();
  const hasLargeText = useHasLargeText();
  const { text, Icon } = getFollowLabel(props);
  const label = props.label ?? text;
  const color = followed ? colors.invertedFg : getTextColorStyle(theme, style, false).color;

  return (
    <SimpleButton
      accessibilityLabel={getNamedLabel(label, props.name)}
      bg={followed ? colors.invertedBg : undefined}
      height={height}
      onPress={followed ? props.onUnfollow : props.onFollow}
      style={followed ? 'filled' : style}
    >
      <View style={styles.label}>
        <Text center color={color} numberOfLines={1} size={textSize} style={styles.text} weight={textWeight}>
          {label}
        </Text>
        {Icon && !hasLargeText ? <Icon color={color} size={textSize} /> : null}
      </View>
    </SimpleButton>
  );
}

const getNamedLabel = (label: string, name: string | undefined) => (name ? `${label}: ${name}` : label);

function getFollowLabel({ followed, canFollowBack, followedBack }: FollowCheckButtonProps) {
  if (!followed) {
    if (!canFollowBack) return { text: t('follow') };
    return { text: followedBack ? t('accept') : t('connect') };
  }
  if (!canFollowBack) return { text: t('followed'), Icon: CheckThinIcon };
  return followedBack
    ? { text: t('connected'), Icon: CheckThinIcon }
    : { text: t('pending'), Icon: ClockIcon };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rest: { flex: 1 },
  label: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    marginHorizontal: -7, // in a narrow button the words matter more than its margins
  },
  text: { flexShrink: 1 },
});
