import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/ui/controls/IconButton';
import { EditIcon } from '@/ui/icons/EditIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProposalSectionProps {
  readonly title: string;
  readonly subtitle?: string;
  /** Stands beside the title, as who may read the section. */
  readonly note?: { readonly icon: ComponentType<IconProps>; readonly text: string };
  /** What the pencil changes, and how; without it there is none. */
  readonly edit?: { readonly label: string; readonly onPress: () => void } | null;
  readonly children: ReactNode;
}

/** A part of an application under its heading. */
export function ProposalSection({ title, subtitle, note, edit, children }: ProposalSectionProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <View style={styles.words}>
          <Heading>{title}</Heading>
          {subtitle ? (
            <Text color={colors.semiMuted} size={13}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        {note ? (
          <View style={styles.note}>
            <note.icon color={colors.semiMuted} size={14} />
            <Text color={colors.semiMuted} size={13}>
              {note.text}
            </Text>
          </View>
        ) : null}
        {edit ? (
          <IconButton
            box={36}
            color={colors.semiMuted}
            icon={EditIcon}
            label={edit.label}
            onPress={edit.onPress}
            size={18}
          />
        ) : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 15 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36 },
  words: { flex: 1, gap: 4 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
