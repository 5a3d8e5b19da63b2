import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/ui/icons/iconProps';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface SocialButtonProps {
  /** Without one the button is only a sign. */
  readonly url?: string | null;
  readonly icon: ComponentType<IconProps>;
  /** What a screen reader calls it. */
  readonly service: string;
  readonly label?: string;
  readonly width?: number;
  readonly height?: number;
  /** The address leads nowhere. */
  readonly broken?: boolean;
  readonly nofollow?: boolean;
  readonly color?: string;
}

const SLOP = { top: 7, bottom: 7, left: 2, right: 2 };

/** A place elsewhere where a person can be found. */
export function SocialButton(props: SocialButtonProps) {
  const { url, icon: Icon, service, label, width = 40, height = 30, broken, nofollow } = props;
  const { colors } = useTheme();
  const color = props.color ?? colors.fg;

  const content = (
    <>
      <View style={[styles.icon, { width, height }]}>
        <Icon color={color} size={22} />
        {broken ? (
          <View style={[styles.broken, { backgroundColor: colors.warningBg }]}>
            <Text allowFontScaling={false} center color={colors.warningFg} size={11} weight={700}>
              !
            </Text>
          </View>
        ) : null}
      </View>
      {label && !broken ? (
        <Text color={color} numberOfLines={1} size={14} weight={500}>
          {label}
        </Text>
      ) : null}
    </>
  );
  if (!url) return <View style={styles.button}>{content}</View>;
  return (
    <Link
      accessibilityLabel={label ? `${service}: ${label}` : service}
      hitSlop={SLOP}
      href={url}
      hrefAttrs={nofollow ? { rel: 'nofollow' } : undefined}
      style={styles.button}
    >
      {content}
    </Link>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  icon: { alignItems: 'center', justifyContent: 'center' },
  broken: {
    position: 'absolute',
    right: 2,
    bottom: 0,
    width: 16,
    height: 16,
    borderRadius: 8,
    justifyContent: 'center',
  },
});
