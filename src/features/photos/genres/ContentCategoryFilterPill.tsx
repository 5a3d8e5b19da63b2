import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { getContentCategoryTitleFromSlug, getEmojiForGenre } from '@/core/vocabulary/genres';
import { FilterPillGroupContext } from '@/ui/controls/FilterPillGroup';
import { DropdownIcon } from '@/ui/icons/DropdownIcon';
import { Text, type TextProps } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ContentCategoryFilterPillProps {
  readonly slug?: string;
  readonly active?: boolean;
  readonly showEmoji?: boolean;
  readonly showDropdownArrow?: boolean;
  /** A text stands in place of the genre's title; a view only where no genre is given. */
  readonly children?: ReactNode;
  readonly height?: number;
  readonly textSize?: number;
  readonly textWeight?: TextProps['weight'];
  readonly color?: string;
  readonly bg?: string;
  readonly borderColor?: string;
}

/** Shows a genre. Whoever draws it makes it a button or a link. */
export function ContentCategoryFilterPill({
  slug,
  active = false,
  showEmoji = false,
  showDropdownArrow = false,
  children,
  textSize = 14,
  textWeight = 500,
  color,
  bg,
  borderColor = 'transparent',
  ...props
}: ContentCategoryFilterPillProps) {
  const { theme, colors, invertedColors } = useTheme();
  const inGroup = use(FilterPillGroupContext) !== null;
  const height = (props.height ?? 36) - (inGroup ? 2 : 0);
  const panel = theme === 'light' ? colors.panel1 : colors.panel2;
  const restingBg = inGroup ? 'transparent' : panel;
  const title =
    slug && (showEmoji ? `${getEmojiForGenre(slug)} ` : '') + getContentCategoryTitleFromSlug(slug);
  const text = typeof children === 'string' ? children : title;

  return (
    <View
      style={[
        styles.pill,
        {
          height,
          borderWidth: inGroup ? 0 : 1,
          borderColor,
          paddingLeft: height / 2,
          paddingRight: height / 2 + (showDropdownArrow ? 20 : 0),
          backgroundColor: bg ?? (active ? invertedColors.bg : restingBg),
        },
      ]}
    >
      {text ? (
        <Text
          color={color ?? (active ? invertedColors.fg : colors.offFg)}
          numberOfLines={1}
          size={textSize}
          style={styles.text}
          weight={textWeight}
        >
          {text}
        </Text>
      ) : (
        children
      )}
      {showDropdownArrow ? (
        <View style={styles.arrow}>
          <DropdownIcon color={colors.semiMuted} size={10} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: 60 },
  text: { maxWidth: 200 },
  arrow: {
    position: 'absolute',
    top: 1,
    right: 0,
    bottom: 0,
    width: 40,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
