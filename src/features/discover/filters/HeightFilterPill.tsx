import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScreenNavigation } from '@/core/screenNavigation';
import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { FilterPill } from '@/ui/controls/FilterPill';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getHeightOptions } from './filterOptions';
import { HeightRangeSlider } from './HeightRangeSlider';
import { PillPopover } from './PillPopover';

/** A search starts when the thumbs rest. */
const REST_MS = 500;

interface HeightFilterPillProps {
  readonly height: string | null;
  readonly onChange: (height: string | null) => void;
}

export function HeightFilterPill({ height, onChange }: HeightFilterPillProps) {
  const { isMobile } = useTheme();
  const pillRef = useRef<View>(null);
  const [isOpen, toggle, , close] = useToggleState(false);
  const [value, setValue] = useRestingValue(height, { isOpen, onChange });
  const options = getHeightOptions(height);
  const slider = <HeightRangeSlider onChange={setValue} value={value} />;

  return (
    <View collapsable={false} ref={pillRef}>
      <FilterPill
        active={Boolean(height)}
        label={(height && options.find((option) => option.value === height)?.label) || t('height')}
        onOpen={toggle}
        options={options}
        paddingHorizontal={10}
        value={height}
      />
      {isOpen && isMobile ? <HeightSheet onClose={close}>{slider}</HeightSheet> : null}
      {isOpen && !isMobile ? (
        <PillPopover onClose={close} pillRef={pillRef}>
          <View style={styles.popover}>{slider}</View>
        </PillPopover>
      ) : null}
    </View>
  );
}

function HeightSheet({ onClose, children }: { readonly onClose: () => void; readonly children: ReactNode }) {
  const { colors } = useTheme();
  const { insets } = useNavDimensions();
  return (
    <ContentModal
      header={
        <Text accessibilityRole="header" center color={colors.semiMuted} size={16} style={styles.header}>
          {t('height')}
        </Text>
      }
      onClose={onClose}
      topSnapPoint="75%"
    >
      {(dismiss: () => void) => (
        <View style={[styles.sheet, { paddingBottom: insets.bottom + 20 }]}>
          <View style={styles.slider}>{children}</View>
          <SimpleButton onPress={dismiss} style="outline">
            {t('done')}
          </SimpleButton>
        </View>
      )}
    </ContentModal>
  );
}

interface RestingOptions {
  readonly isOpen: boolean;
  readonly onChange: (value: string | null) => void;
}

/** Holds what the member chooses until they rest, and tells it unless they have left the screen by then. */
function useRestingValue(value: string | null, { isOpen, onChange }: RestingOptions) {
  const [pending, setPending] = useState<{ readonly value: string | null } | null>(null);
  const screen = useScreenNavigation();
  const report = useEffectEvent((next: string | null) => {
    setPending(null);
    if (screen?.isFocused() ?? true) onChange(next);
  });

  // Without a height the bar may have no filter left and go, and the chooser with it.
  const isReady = pending !== null && (pending.value !== null || !isOpen);
  useEffect(() => {
    if (!isReady) return undefined;
    const timer = setTimeout(() => report(pending.value), REST_MS);
    return () => clearTimeout(timer);
  }, [isReady, pending]);

  const choose = (next: string | null) => setPending({ value: next });
  return [pending ? pending.value : value, choose] as const;
}

const styles = StyleSheet.create({
  popover: { width: 300, height: 140, paddingTop: 30, paddingHorizontal: 15 },
  header: { padding: 15 },
  sheet: { flex: 1, paddingTop: 40, paddingHorizontal: 20 },
  slider: { flex: 1 },
});
