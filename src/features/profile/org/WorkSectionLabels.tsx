import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { isPublication } from '@/domain/works/workCredits';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** An agency has two: whom it represents, and the works that it features. */
export type OrgWorkSection = 'talent' | 'featuredWork';

export function parseOrgWorkSection(value: unknown): OrgWorkSection | null {
  return value === 'talent' || value === 'featuredWork' ? value : null;
}

interface WorkSectionLabelsProps {
  readonly profile: Profile;
  readonly hasTalent: boolean;
  readonly section: OrgWorkSection;
  readonly onSelect: (section: OrgWorkSection) => void;
}

/** Heads an organisation's works; with two sections, it chooses between them. */
export function WorkSectionLabels({ profile, hasTalent, section, onSelect }: WorkSectionLabelsProps) {
  const works = t(isPublication(profile) ? 'publishedWork' : 'featuredWork');
  if (!hasTalent) {
    return <Heading size={16}>{works}</Heading>;
  }
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      <SectionTab isSelected={section === 'talent'} label={t('talent')} onPress={() => onSelect('talent')} />
      <SectionTab
        isSelected={section === 'featuredWork'}
        label={works}
        onPress={() => onSelect('featuredWork')}
      />
    </View>
  );
}

const SLOP = { top: 13, bottom: 13, left: 6, right: 6 };

interface SectionTabProps {
  readonly label: string;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

function SectionTab({ label, isSelected, onPress }: SectionTabProps) {
  const { colors } = useTheme();
  return (
    <Pressable accessibilityRole="tab" aria-selected={isSelected} hitSlop={SLOP} onPress={onPress}>
      <Text
        color={isSelected ? colors.fg : colors.semiMuted}
        numberOfLines={1}
        size={16}
        weight={isSelected ? 600 : 400}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 8, flexShrink: 1 },
});
