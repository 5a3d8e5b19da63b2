import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import {
  getSpecialtyPlural,
  getTopSearchSpecialtyOptions,
  isOrgSpecialty,
  PUBLICATION_EDITOR_SPECIALTY,
} from '@/domain/specialties/specialties';

import { DiscoverBrandsAndAgenciesSection } from '../sections/DiscoverBrandsAndAgenciesSection';
import { DiscoverNearbyMembersSection } from '../sections/DiscoverNearbyMembersSection';
import { DiscoverNewMembersSection } from '../sections/DiscoverNewMembersSection';
import { DiscoverSpecialtySection } from '../sections/DiscoverSpecialtySection';
import { DiscoverSuggestedMembersSection } from '../sections/DiscoverSuggestedMembersSection';

interface FeaturedSectionsProps {
  readonly viewerSlug: string | null;
  readonly followedContentCategorySlugs: readonly string[];
  readonly refreshKey: string;
  readonly paddingLeft: number;
}

export function FeaturedSections(props: FeaturedSectionsProps) {
  const { viewerSlug, followedContentCategorySlugs, ...sectionProps } = props;
  return (
    <View style={styles.sections}>
      <DiscoverNearbyMembersSection
        {...sectionProps}
        followedContentCategorySlugs={followedContentCategorySlugs}
      />
      {viewerSlug ? (
        <DiscoverSuggestedMembersSection
          {...sectionProps}
          followedContentCategorySlugs={followedContentCategorySlugs}
          viewerSlug={viewerSlug}
        />
      ) : null}
      <DiscoverBrandsAndAgenciesSection {...sectionProps} />
      <DiscoverNewMembersSection {...sectionProps} />
      {getFeaturedSpecialties().map((specialtyName) => (
        <DiscoverSpecialtySection
          key={specialtyName}
          {...sectionProps}
          specialtyName={specialtyName}
          title={t('topSpecialtyGroup', { specialtyGroup: getSpecialtyPlural(specialtyName) })}
          viewerSlug={viewerSlug}
        />
      ))}
    </View>
  );
}

/** Those who make pictures, models first. */
function getFeaturedSpecialties(): string[] {
  const creatives = getTopSearchSpecialtyOptions()
    .map(({ value }) => value)
    .filter((name) => !isOrgSpecialty(name) && name !== PUBLICATION_EDITOR_SPECIALTY);
  return [...new Set(['Model', ...creatives])];
}

const styles = StyleSheet.create({ sections: { gap: 40 } });
