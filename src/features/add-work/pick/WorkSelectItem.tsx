import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import type { Work } from '@/domain/works/work';
import { formatWorkTitle } from '@/domain/works/workRules';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { FastImage } from '@/ui/media/FastImage';
import { getWorkImageInfo } from '@/ui/media/imageUrls';
import { AccentGradient } from '@/ui/theme/gradients';
import { useTheme } from '@/ui/theme/themes';

interface WorkSelectItemProps {
  readonly work: Work;
  readonly columns: number;
  readonly selected?: boolean;
  /** Without it the work only shows. */
  readonly onSelect?: (work: Work) => void;
}

/** One work of a grid, whole in its square. */
export const WorkSelectItem = memo(function WorkSelectItem(props: WorkSelectItemProps) {
  const { work, columns, selected = false, onSelect } = props;
  const { colors } = useTheme();
  const viewer = getViewerProfile(useSession());
  return (
    <Pressable
      accessibilityLabel={formatWorkTitle(work, viewer?.id ?? null)}
      accessibilityRole={onSelect ? 'checkbox' : 'image'}
      aria-checked={onSelect ? selected : undefined}
      disabled={!onSelect}
      onPress={() => onSelect?.(work)}
      style={[styles.cell, { width: `${100 / columns}%` }]}
    >
      <View
        style={[
          styles.frame,
          // Until its picture is there, a cell of nothing looks like no photos at all.
          { backgroundColor: colors.panel1, borderColor: selected ? colors.accent : colors.transparent },
        ]}
      >
        <FastImage
          height="100%"
          resizeMode="contain"
          sourceUrl={getWorkImageInfo(work, { size: 'verySmall' }).url}
          width="100%"
        />
      </View>
      {selected ? (
        <AccentGradient style={styles.badge} type="muted">
          <CheckThinIcon color={colors.defaultButtonFg} size={10} />
        </AccentGradient>
      ) : null}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  cell: { aspectRatio: 1, padding: '1%' },
  frame: { flex: 1, borderWidth: 2, borderRadius: 4 },
  badge: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    overflow: 'hidden',
  },
});
