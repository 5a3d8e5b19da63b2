import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { useToggleState } from '@/ui/controls/useToggleState';
import { useTheme } from '@/ui/theme/themes';

import { ImageInfoExifDisplay } from './ImageInfoExifDisplay';
import { ImageLabelDisplay } from './ImageLabelDisplay';
import { isMetadataEmpty } from './imageMetadata';
import { ChipButton } from './MetadataChip';
import { SensitiveContentDisplay } from './SensitiveContentDisplay';
import type { MetadataContext } from './useAdminWorkMetadata';
import { WorkMetadataModal } from './WorkMetadataModal';

interface AdminWorkMetadataDisplayProps {
  readonly metadataCtx: MetadataContext;
  readonly work: Work;
  /** Loads the work again. */
  readonly onRefresh: () => void;
}

/** What the analysis found in a work's picture, behind a row of chips. */
export function AdminWorkMetadataDisplay({ metadataCtx, work, onRefresh }: AdminWorkMetadataDisplayProps) {
  const { workMetadata, loading } = metadataCtx;
  return (
    <View style={styles.chips}>
      <SensitiveContentDisplay metadata={workMetadata} work={work} />
      {workMetadata && !isMetadataEmpty(workMetadata) ? (
        <>
          <ImageLabelDisplay metadata={workMetadata} />
          <ImageInfoExifDisplay metadata={workMetadata} />
        </>
      ) : (
        <MissingMetadata isHidden={loading} metadataCtx={metadataCtx} onRefresh={onRefresh} />
      )}
    </View>
  );
}

interface MissingMetadataProps extends Pick<AdminWorkMetadataDisplayProps, 'metadataCtx' | 'onRefresh'> {
  readonly isHidden: boolean;
}

/** Keeps in mind whether its sheet is open while a run hides both. */
function MissingMetadata({ isHidden, metadataCtx, onRefresh }: MissingMetadataProps) {
  const { colors } = useTheme();
  const [isOpen, toggle] = useToggleState(false);
  if (isHidden) return null;
  return (
    <>
      <ChipButton bg={colors.warningBg} isOpen={isOpen} label={t('missingMetadata')} onPress={toggle} />
      {isOpen ? <WorkMetadataModal metadataCtx={metadataCtx} onClose={toggle} onRefresh={onRefresh} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap' } });
