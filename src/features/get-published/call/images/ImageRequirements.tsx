import { StyleSheet, View } from 'react-native';

import { joinWith } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { getImageMinMaxText } from '@/domain/calls/imageRequirementRules';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { ImageLine } from './ImageLine';
import { ImageRequirementList } from './ImageRequirementList';

interface ImageRequirementsProps {
  readonly category: SubmissionCategory;
  /** The chosen way to submit, whose image counts apply in place of the call's. */
  readonly pricingOption?: PricingOption | null;
}

/** What images a call takes. */
export function ImageRequirements({ category, pricingOption }: ImageRequirementsProps) {
  const counts = getImageMinMaxText(category, pricingOption);
  if (!counts) return <ImageLine>{t('none')}</ImageLine>;

  const { imageColorProfile, imageRequirements, exclusivityRequired, copyrightOwnerOnly } = category;
  const formats = formatExtensions(category.allowedExtensions ?? []);
  return (
    <View style={styles.lines}>
      <ImageLine>{counts}</ImageLine>
      {formats ? <ImageLine>{`${formats} ${t('format')}`}</ImageLine> : null}
      {imageColorProfile ? <ImageLine>{`${imageColorProfile} ${t('colorProfile')}`}</ImageLine> : null}
      {imageRequirements?.length > 0 ? (
        <ImageRequirementList category={category} requirements={imageRequirements} />
      ) : null}
      {exclusivityRequired ? <ImageLine>{t('exclusiveUnpublished')}</ImageLine> : null}
      <ImageLine>
        {t(copyrightOwnerOnly ? 'copyrightOwnerOnly' : 'permissionOfCopyrightOwnerRequired')}
      </ImageLine>
    </View>
  );
}

function formatExtensions(extensions: readonly string[]): string {
  const names = extensions.filter((name) => name !== 'mp4').map((name) => name.toUpperCase());
  return joinWith(names.sort(), t('or'));
}

const styles = StyleSheet.create({ lines: { gap: 2 } });
