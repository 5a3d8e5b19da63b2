import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Gradient } from '@/platform/Gradient';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

const BAR_HEIGHT = 20;
const LONGEST_FADE = 100;

interface ContentWithShowMoreProps {
  readonly maxHeight: number;
  /** Lets the content be folded again. */
  readonly showLess?: boolean;
  readonly moreColor?: string;
  /** What the content stands on; the fade ends in it. */
  readonly bg?: string;
  /** `false` shows the content as it is. */
  readonly enabled?: boolean;
  readonly children?: ReactNode;
}

/** Cuts off long content and unfolds it on a press. It does not measure: wrap only what is sure to be too long. */
export function ContentWithShowMore(props: ContentWithShowMoreProps) {
  const { maxHeight, showLess, enabled = true, children } = props;
  const { colors } = useTheme();
  const moreColor = props.moreColor ?? colors.muted;
  const bg = props.bg ?? colors.bg;
  const [isOpen, setIsOpen] = useState(false);
  if (!enabled) return children;

  if (isOpen) {
    return (
      <>
        {children}
        {showLess ? (
          <Pressable accessibilityRole="button" onPress={() => setIsOpen(false)} style={styles.less}>
            <ChevronUpIcon color={moreColor} size={14} />
            <Text color={moreColor} size={14} weight={500}>
              {t('less')}
            </Text>
          </Pressable>
        ) : null}
      </>
    );
  }
  return (
    <View style={[styles.folded, { maxHeight }]}>
      {children}
      <Gradient
        colors={[getTransparentColor(bg, 0), bg]}
        style={[styles.fade, { height: Math.min(LONGEST_FADE, maxHeight - BAR_HEIGHT) }]}
      />
      <Pressable
        accessibilityRole="button"
        hitSlop={{ top: 24 }}
        onPress={() => setIsOpen(true)}
        style={[styles.more, { backgroundColor: bg }]}
      >
        <ChevronDownIcon color={moreColor} size={14} />
        <Text color={moreColor} size={14} weight={500}>
          {t('showMore')}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  folded: { overflow: 'hidden' },
  fade: { position: 'absolute', right: 0, bottom: BAR_HEIGHT, left: 0, pointerEvents: 'none' },
  more: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    minHeight: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  less: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
