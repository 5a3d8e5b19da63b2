import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

const SIZES = {
  small: { icon: 16, gap: 5, text: 10, color: darkColors.semiMuted, reasonText: null },
  medium: { icon: 18, gap: 5, text: 12, color: darkColors.fg, reasonText: 10 },
  large: { icon: 22, gap: 10, text: 16, color: darkColors.fg, reasonText: 14 },
} as const;

interface BlockedWorkContentProps {
  readonly size: keyof typeof SIZES;
  readonly work: Pick<Work, 'blockStatus'>;
  readonly width: number;
  readonly height: number;
  /** Called once, when the panel shows: it has nothing to load. */
  readonly onLoad?: () => void;
}

/** Stands in the place of a work by someone whom the viewer blocked, or who blocked the viewer. */
export function BlockedWorkContent({ size, work, width, height, onLoad }: BlockedWorkContentProps) {
  const { icon, gap, text, color, reasonText } = SIZES[size];
  const tellLoaded = useEffectEvent(() => onLoad?.());
  useEffect(() => tellLoaded(), []);

  return (
    <View style={[styles.panel, { width, height }]}>
      <BlockIcon color={color} size={icon} />
      <Text center color={color} size={text} style={{ marginTop: gap }}>
        {t('blocked')}
      </Text>
      {reasonText && work.blockStatus === 'blockedByViewer' ? (
        <Text center color={darkColors.muted} size={reasonText} style={styles.reason}>
          {t('youBlockedThisPhoto')}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    backgroundColor: darkColors.panel1,
  },
  reason: { marginTop: 5 },
});
