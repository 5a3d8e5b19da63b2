import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useToggleState } from '@/ui/controls/useToggleState';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface MetadataChipProps {
  readonly label: string;
  readonly bg: string;
  readonly width?: number;
  readonly disabled?: boolean;
  readonly heading: string;
  /** The content of the sheet that the chip opens. */
  readonly children: ReactNode;
}

/** A small coloured word that opens what stands behind it. */
export function MetadataChip({ heading, children, ...chip }: MetadataChipProps) {
  const [isOpen, toggle] = useToggleState(false);
  return (
    <>
      <ChipButton {...chip} isOpen={isOpen} onPress={toggle} />
      {isOpen ? (
        <ContentModal header={<MetadataHeading>{heading}</MetadataHeading>} onClose={toggle}>
          <View style={styles.body}>{children}</View>
        </ContentModal>
      ) : null}
    </>
  );
}

interface ChipButtonProps extends Pick<MetadataChipProps, 'label' | 'bg' | 'width' | 'disabled'> {
  readonly isOpen: boolean;
  readonly onPress: () => void;
}

export function ChipButton({ label, bg, width, disabled, isOpen, onPress }: ChipButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={isOpen}
      disabled={disabled}
      hitSlop={{ top: 10, bottom: 10 }}
      onPress={onPress}
      style={[styles.chip, { width, backgroundColor: bg, borderColor: colors.divider }]}
    >
      <Text center color={colors.warningFg} size={10} weight={500}>
        {label}
      </Text>
    </Pressable>
  );
}

export function MetadataHeading({ children }: { readonly children: string }) {
  return (
    <Text accessibilityRole="header" center size={20} style={styles.heading} weight={500}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  chip: { marginRight: 5, marginBottom: 20, padding: 5, borderWidth: 1, borderRadius: 4 },
  heading: { marginVertical: 30 },
  body: { padding: 30 },
});
