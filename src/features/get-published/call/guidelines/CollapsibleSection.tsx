import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useToggleState } from '@/ui/controls/useToggleState';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CollapsibleSectionProps {
  readonly title: string;
  /** Starts folded, and opens on a press of its title. */
  readonly collapsible: boolean;
  readonly children?: ReactNode;
}

export function CollapsibleSection({ title, collapsible, children }: CollapsibleSectionProps) {
  const { colors } = useTheme();
  const [isOpen, toggle] = useToggleState(!collapsible);
  const heading = (
    <Text accessibilityRole={collapsible ? undefined : 'header'} size={18} weight={600}>
      {title}
    </Text>
  );
  if (!collapsible) {
    return (
      <View style={styles.section}>
        {heading}
        {children}
      </View>
    );
  }

  const Chevron = isOpen ? ChevronUpIcon : ChevronDownIcon;
  return (
    <View style={styles.section}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={{ top: 11, bottom: 11 }}
        onPress={toggle}
        style={styles.title}
      >
        {heading}
        <Chevron color={colors.semiMuted} size={14} />
      </Pressable>
      {isOpen ? children : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 14 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
