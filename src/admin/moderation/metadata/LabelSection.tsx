import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

import { useToggleState } from '@/ui/controls/useToggleState';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { ShownLabel } from './imageMetadata';

interface LabelSectionProps {
  readonly title: string;
  readonly labels: readonly ShownLabel[];
  /** Starts closed. */
  readonly collapsible?: boolean;
  readonly labelStyle: ViewStyle;
}

/** Labels of one kind, with their number. */
export function LabelSection({ title, labels, collapsible = false, labelStyle }: LabelSectionProps) {
  const { colors } = useTheme();
  const [isOpen, toggle] = useToggleState(!collapsible);
  const Chevron = isOpen ? ChevronUpIcon : ChevronDownIcon;

  return (
    <View style={[styles.section, { borderBottomColor: colors.darkDivider }]}>
      <Pressable
        accessibilityRole={collapsible ? 'button' : 'header'}
        aria-expanded={collapsible ? isOpen : undefined}
        disabled={!collapsible}
        hitSlop={10}
        onPress={toggle}
        style={styles.header}
      >
        <Text size={18} weight={500}>{`${title} (${labels.length})`}</Text>
        {collapsible ? <Chevron color={colors.fg} size={13} /> : null}
      </Pressable>
      {isOpen ? (
        <View style={styles.labels}>
          {labels.map((label, index) => (
            <View key={index} style={[styles.label, labelStyle]}>
              <BasicLabelDisplay label={label} />
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

function BasicLabelDisplay({ label }: { readonly label: ShownLabel }) {
  const { colors } = useTheme();
  return (
    <View style={styles.words}>
      <Text>{label.name}</Text>
      {label.subLabel ? (
        <Text color={colors.mutedText} size={12}>
          {label.subLabel}
        </Text>
      ) : null}
      {label.confidence ? (
        <Text color={colors.semiMuted} size={12} style={styles.confidence}>
          {label.confidence} %
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 5, borderBottomWidth: 2 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 5, marginBottom: 10 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 2 },
  label: { paddingRight: 20 },
  words: { marginBottom: 10 },
  confidence: { marginTop: 8 },
});
