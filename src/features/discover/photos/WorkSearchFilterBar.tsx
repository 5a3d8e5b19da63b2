import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import {
  areWorkFiltersActive,
  DEFAULT_WORK_SEARCH_PARAMS,
  type WorkSearchParams,
} from '@/features/photos/workSearchParams';
import { HeroCard } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { ImageFilter } from './ImageFilter';
import { SelectedWorkFilter } from './SelectedWorkFilter';
import { WorkSearchBox } from './WorkSearchBox';
import { getAdminLabel } from './workSearchChanges';
import { WorkSearchParamsFormModal } from './WorkSearchParamsFormModal';
import { WorkSearchPills } from './WorkSearchPills';

const SUGGESTIONS = ['red tones', 'red clothing', 'dramatic lighting', 'big hair'];

interface WorkSearchFilterBarProps {
  readonly params: WorkSearchParams;
  readonly collectionId: string;
  readonly paddingLeft: number;
  /** A field without a value leaves the search. */
  readonly onChange: (changes: WorkSearchParams) => void;
}

/** What a photo search looks for, and how. */
export function WorkSearchFilterBar({
  params,
  collectionId,
  paddingLeft,
  onChange,
}: WorkSearchFilterBarProps) {
  const { colors, isMobile } = useTheme();
  const [isFiltering, setIsFiltering] = useState(false);
  const [suggestion] = useState(() => SUGGESTIONS[Math.floor(Math.random() * SUGGESTIONS.length)]);
  const { text, workSlug, imageUrl } = params;
  const hasSample = Boolean(workSlug || imageUrl);
  const hasPills = areWorkFiltersActive(params) || getAdminLabel(params) !== null;
  const sampleSize = isMobile ? 120 : 140;
  const openFilters = () => setIsFiltering(true);

  return (
    <View style={styles.bar}>
      <View style={{ paddingHorizontal: paddingLeft }}>
        <View style={hasSample && [styles.panel, { backgroundColor: colors.dividerTranslucent }]}>
          <WorkSearchBox
            hasSample={hasSample}
            onOpenFilters={openFilters}
            onSubmit={(typed) => onChange({ text: typed.trim() ? typed : undefined })}
            text={text ?? ''}
          />
          {workSlug ? (
            <View style={styles.sample}>
              <SelectedWorkFilter
                collectionId={collectionId}
                key={workSlug}
                onRemove={() => onChange({ workSlug: undefined })}
                size={sampleSize}
                workSlug={workSlug}
              />
            </View>
          ) : imageUrl ? (
            <View style={styles.sample}>
              <ImageFilter
                height={sampleSize}
                image={
                  <Pressable
                    accessibilityLabel={t('filterPhotos')}
                    accessibilityRole="button"
                    onPress={openFilters}
                  >
                    <HeroCard aspectRatio={1} borderRadius={0} heroUrl={imageUrl} shadeOpacity={0} />
                  </Pressable>
                }
                onRemove={() => onChange({ imageUrl: undefined })}
                size={sampleSize}
                width={sampleSize}
              />
            </View>
          ) : null}
        </View>
        {hasSample && !text && !hasPills ? (
          <View style={styles.suggestion}>
            <Text color={colors.semiMuted} size={14}>
              {t('trySearch')}
            </Text>
            <Pressable accessibilityRole="button" hitSlop={14} onPress={() => onChange({ text: suggestion })}>
              <Text color={colors.semiMuted} size={14} textDecoration="underline">
                {suggestion}
              </Text>
            </Pressable>
          </View>
        ) : null}
      </View>
      {hasPills ? (
        <WorkSearchPills
          onChange={onChange}
          onOpenFilters={openFilters}
          paddingLeft={paddingLeft}
          params={params}
        />
      ) : null}
      {isFiltering ? (
        <LightTheme>
          <WorkSearchParamsFormModal
            defaultParams={DEFAULT_WORK_SEARCH_PARAMS}
            onChange={onChange}
            onClose={() => setIsFiltering(false)}
            searchParams={params}
          />
        </LightTheme>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 10, paddingBottom: 15 },
  panel: { gap: 10, padding: 10, borderRadius: 20 },
  sample: { alignItems: 'center' },
  suggestion: { flexDirection: 'row', justifyContent: 'center', gap: 5, paddingTop: 12 },
});
