import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/ui/icons/ChevronUpIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface CollapsibleFormSectionProps {
  readonly title: string;
  /** Opens and closes the section; the member may do so too. */
  readonly showContent: boolean;
  readonly onToggleContent?: (isOpen: boolean) => void;
  /** Something in it was refused: it opens, and stays so. */
  readonly isMarked?: boolean;
  readonly children: ReactNode;
}

/** Fields that few people need, behind their title. */
export function CollapsibleFormSection(props: CollapsibleFormSectionProps) {
  const { title, showContent, onToggleContent, isMarked = false, children } = props;
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(showContent);
  const [wasAsked, setWasAsked] = useState(showContent);
  if (showContent !== wasAsked) {
    setWasAsked(showContent);
    setIsOpen(showContent);
  }
  if (isMarked && !isOpen) setIsOpen(true);
  const Chevron = isOpen ? ChevronUpIcon : ChevronDownIcon;

  return (
    <View style={!isOpen && styles.closed}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={8}
        onPress={() => {
          setIsOpen(!isOpen);
          onToggleContent?.(!isOpen);
        }}
        style={styles.title}
      >
        <Text size={15} weight={500}>
          {title}
        </Text>
        <Chevron color={colors.semiMuted} size={14} />
      </Pressable>
      {isOpen ? <View style={styles.content}>{children}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  closed: { paddingBottom: 24 },
  title: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: 8 },
  content: { paddingTop: 14, paddingLeft: 16 },
});
