import { createContext, type ReactNode, use, useId, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface OpenRow {
  readonly openId: string | null;
  readonly setOpenId: (id: string | null) => void;
}

const OpenRowContext = createContext<OpenRow | null>(null);

/** Rows of which at most one is open. */
export function PreferencesListWrapper({ children }: { readonly children: ReactNode }) {
  const { colors } = useTheme();
  const [openId, setOpenId] = useState<string | null>(null);
  return (
    <OpenRowContext value={{ openId, setOpenId }}>
      <View style={[styles.frame, { borderColor: colors.darkDivider }]}>
        <View style={styles.items}>{children}</View>
      </View>
    </OpenRowContext>
  );
}

interface PreferencesListItemProps {
  readonly title: string;
  readonly displayValue: string | null;
  /** Changes the value. */
  readonly children: ReactNode;
}

export function PreferencesListItem(props: PreferencesListItemProps) {
  const { title, displayValue, children } = props;
  const { colors } = useTheme();
  const id = useId();
  const list = use(OpenRowContext);
  if (!list) throw new InvariantError('Missing PrefsContext');

  const isOpen = list.openId === id;
  const Chevron = isOpen ? ChevronUpIcon : ChevronDownIcon;
  return (
    <View style={[styles.item, { borderTopColor: colors.darkDivider }]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => list.setOpenId(isOpen ? null : id)}
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <Chevron color={colors.semiMuted} size={16} />
        <Text size={16} style={styles.title}>
          {title}
        </Text>
        <Text
          color={displayValue ? colors.semiMuted : colors.veryMuted}
          numberOfLines={1}
          size={14}
          style={styles.value}
        >
          {displayValue || '—'}
        </Text>
      </Pressable>
      {isOpen ? <SlideIn style={styles.editor}>{children}</SlideIn> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  items: { marginTop: -1 }, // hides the line above the first
  item: { borderTopWidth: 1 },
  header: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  pressed: { opacity: 0.75 },
  title: { flex: 1 },
  value: { maxWidth: 140 },
  editor: { paddingHorizontal: 15, paddingTop: 5, paddingBottom: 15 },
});
