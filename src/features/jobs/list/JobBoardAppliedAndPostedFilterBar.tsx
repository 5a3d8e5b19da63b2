import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getSelectableProfiles } from '@/core/session/managedProfiles';
import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { FilterBarWrapper } from '@/ui/controls/FilterBarWrapper';
import { FilterPill } from '@/ui/controls/FilterPill';
import { ScrollView } from '@/ui/scrolling/ScrollView';

interface JobBoardAppliedAndPostedFilterBarProps {
  readonly viewerSession: Session;
  /** Null for all of the member's profiles. */
  readonly forProfileSlug: string | null;
  /** Whether any filter of the list is set. */
  readonly active: boolean;
  /** Null where the profiles are not the viewer's. */
  readonly onChangeForProfile: ((slug: string | null) => void) | null;
  readonly onClearFilters: () => void;
  /** The list's own pills. */
  readonly children?: ReactNode;
}

/** Chooses for which of the member's profiles a list is. */
export function JobBoardAppliedAndPostedFilterBar(props: JobBoardAppliedAndPostedFilterBarProps) {
  const { viewerSession, forProfileSlug, active, onChangeForProfile, onClearFilters, children } = props;
  const own = getSelectableProfiles(viewerSession);

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
    >
      <FilterBarWrapper filtersActive={active} onClear={onClearFilters}>
        <View style={styles.pills}>
          {onChangeForProfile && own.length > 1 ? (
            <FilterPill
              onChange={onChangeForProfile}
              options={[
                { value: null, label: t('yourProfiles') },
                ...own.map(({ slug, fullName }) => ({ value: slug, label: fullName })),
              ]}
              value={forProfileSlug}
            />
          ) : null}
          {children}
        </View>
      </FilterBarWrapper>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  content: { alignItems: 'center', minHeight: 50, paddingHorizontal: 10, paddingBottom: 5 },
  pills: { flexDirection: 'row', gap: 10 },
});
