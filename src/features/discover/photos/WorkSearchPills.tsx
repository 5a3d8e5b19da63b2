import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WorkSearchParams } from '@/features/photos/workSearchParams';
import { FilterBarWrapper } from '@/ui/controls/FilterBarWrapper';
import { FilterPill, type FilterPillOption } from '@/ui/controls/FilterPill';
import type { IconProps } from '@/ui/icons/iconProps';
import { RobotIcon } from '@/ui/icons/RobotIcon';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { SortIcon } from '@/ui/icons/SortIcon';
import { SlideIn } from '@/ui/theme/SlideIn';

import { getAdminLabel, getClearedFilters } from './workSearchChanges';
import { getAIContentOptions, getSensitiveContentOptions, getSortOptions } from './workSearchOptions';

interface WorkSearchPillsProps {
  readonly params: WorkSearchParams;
  readonly paddingLeft: number;
  readonly onChange: (changes: WorkSearchParams) => void;
  readonly onOpenFilters: () => void;
}

/** The filters that are set. */
export function WorkSearchPills({ params, paddingLeft, onChange, onOpenFilters }: WorkSearchPillsProps) {
  const { sort, excludeSensitiveContent, excludeAI } = params;
  const adminLabel = getAdminLabel(params);

  return (
    <SlideIn>
      <ScrollView
        contentContainerStyle={[styles.row, { paddingHorizontal: paddingLeft }]}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        <FilterBarWrapper filtersActive onClear={() => onChange(getClearedFilters(params))}>
          <View style={styles.pills}>
            {sort === undefined ? null : (
              <ChoicePill
                icon={SortIcon}
                onChange={(value) => onChange({ sort: value })}
                options={getSortOptions()}
                prompt={t('sortPhotos')}
                value={sort}
              />
            )}
            {excludeSensitiveContent === undefined ? null : (
              <ChoicePill
                icon={SensitiveContentIcon}
                onChange={(value) => onChange({ excludeSensitiveContent: value })}
                options={getSensitiveContentOptions()}
                prompt={t('photoSensitiveContent')}
                value={excludeSensitiveContent}
              />
            )}
            {excludeAI === undefined ? null : (
              <ChoicePill
                icon={RobotIcon}
                onChange={(value) => onChange({ excludeAI: value })}
                options={getAIContentOptions()}
                prompt={t('aiContent')}
                value={excludeAI}
              />
            )}
            {adminLabel ? <FilterPill active label={adminLabel} onChange={onOpenFilters} /> : null}
          </View>
        </FilterBarWrapper>
      </ScrollView>
    </SlideIn>
  );
}

interface ChoicePillProps<Option extends FilterPillOption> {
  readonly icon: ComponentType<IconProps>;
  readonly options: readonly Option[];
  readonly value: Option['value'];
  readonly prompt: string;
  readonly onChange: (value: Option['value']) => void;
}

/** Even "no" is a choice here. */
function ChoicePill<Option extends FilterPillOption>({ icon, prompt, ...choice }: ChoicePillProps<Option>) {
  return <FilterPill active iconComponent={icon} selectPrompt={prompt} {...choice} />;
}

const styles = StyleSheet.create({
  row: { paddingVertical: 4 },
  pills: { flexDirection: 'row', gap: 10 },
});
