import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { toTwoDecimals } from '../toTwoDecimals';
import { AdminWorkContentCategoryModal } from './AdminWorkContentCategoryModal';
import type { ContentCategoryAdmin } from './workGenreAdmin';

/** The chips of a work's genres: those that everybody sees, then the staff's own and the deleted ones. */
export function AdminWorkContentCategories({ wccs }: { readonly wccs: readonly ContentCategoryAdmin[] }) {
  const [opened, setOpened] = useState<ContentCategoryAdmin | null>(null);
  const { adminOnly, deleted, shown } = sortGenres(wccs);

  return (
    <View style={styles.groups}>
      <Chips>
        {shown.map((wcc) => (
          <Chip
            isPrimary={wcc.workContentCategory.isPrimary}
            isStruck={Boolean(wcc.workContentCategory.dateDeleted)}
            key={wcc.contentCategory.id}
            label={`${wcc.contentCategory.displayName} ${toTwoDecimals(wcc.workContentCategory.weight) ?? 0}`}
            onPress={() => setOpened(wcc)}
          />
        ))}
      </Chips>
      {[
        { heading: t('admin'), genres: adminOnly },
        { heading: t('deleted'), genres: deleted },
      ].map(({ heading, genres }) =>
        genres.length > 0 ? (
          <View key={heading}>
            <Text size={12} style={{ marginBottom: 4 }} weight={500}>
              {heading}
            </Text>
            <Chips>
              {genres.map((wcc) => (
                <Chip
                  key={wcc.contentCategory.id}
                  label={wcc.contentCategory.displayName ?? ''}
                  onPress={() => setOpened(wcc)}
                />
              ))}
            </Chips>
          </View>
        ) : null,
      )}
      {opened ? <AdminWorkContentCategoryModal onClose={() => setOpened(null)} wcc={opened} /> : null}
    </View>
  );
}

/** A genre may be both the staff's own and deleted; then it stands in both groups. */
function sortGenres(wccs: readonly ContentCategoryAdmin[]) {
  const shown = wccs.filter(({ contentCategory: { adminOnly, dateDeleted } }) => !adminOnly && !dateDeleted);
  const isPrimary = ({ workContentCategory }: ContentCategoryAdmin) => workContentCategory.isPrimary;
  return {
    shown: [...shown.filter(isPrimary), ...shown.filter((wcc) => !isPrimary(wcc))],
    adminOnly: wccs.filter(({ contentCategory }) => contentCategory.adminOnly),
    deleted: wccs.filter(({ contentCategory }) => contentCategory.dateDeleted),
  };
}

function Chips({ children }: { readonly children: ReactNode }) {
  return <View style={styles.chips}>{children}</View>;
}

interface ChipProps {
  readonly label: string;
  readonly isPrimary?: boolean;
  readonly isStruck?: boolean;
  readonly onPress: () => void;
}

function Chip({ label, isPrimary, isStruck, onPress }: ChipProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={{ top: 9, bottom: 9 }}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: colors.panel2 }]}
    >
      <Text
        color={isPrimary ? colors.fg : colors.semiMuted}
        size={12}
        textDecoration={isStruck ? 'line-through' : undefined}
        weight={isPrimary ? 700 : 400}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  groups: { gap: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 18 },
  chip: { paddingHorizontal: 8, paddingVertical: 6, borderRadius: 4 },
});
