import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { AddFilesButton } from '@/features/add-work/add/AddFilesButton';
import { AddPrivateWorks } from '@/features/add-work/pick/AddPrivateWorks';
import type { WorkSource } from '@/features/add-work/set/workSet';
import { ImageRequirements } from '@/features/get-published/call/images/ImageRequirements';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { UploadIcon } from '@/ui/icons/UploadIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AttachDocumentButton } from './AttachDocumentButton';

/** What is being taken over just now. */
export type LoadingItems = 'files' | 'works' | null;

interface SubmitWorksAddPanelProps extends Pick<
  Parameters<typeof AttachDocumentButton>[0],
  'onAddAttachments' | 'onAddThirdPartyAttachments'
> {
  readonly category: SubmissionCategory;
  readonly selectedPricingOption: PricingOption | null;
  readonly excludeWorkSlugs: readonly string[];
  readonly itemsLoading: LoadingItems;
  readonly imagesAllowed: boolean;
  readonly privateWorkCount: number;
  /** There are some already. */
  readonly worksAdded: boolean;
  readonly forProfile: Profile;
  readonly onSelectFiles: (photos: readonly WorkSource[]) => void;
  readonly onAddWorks: (works: readonly Work[]) => void;
}

/** Where photos and documents come from, and what the call wants of them. */
export const SubmitWorksAddPanel = memo(function SubmitWorksAddPanel(props: SubmitWorksAddPanelProps) {
  const { category, selectedPricingOption, itemsLoading, imagesAllowed, privateWorkCount, worksAdded } =
    props;
  const { colors, isMobile } = useTheme();
  const isBusy = itemsLoading !== null;

  return (
    <View style={isMobile ? styles.column : styles.row}>
      <View style={styles.controls}>
        {imagesAllowed ? (
          <>
            <AddFilesButton
              disabled={isBusy}
              extraContent={
                <ButtonIcon>
                  <UploadIcon color={colors.defaultButtonFg} size={18} />
                </ButtonIcon>
              }
              loading={itemsLoading === 'files'}
              onSelect={props.onSelectFiles}
              style="primary"
              textWeight={600}
            >
              {t(worksAdded ? 'selectMorePhotos' : 'selectPhotos')}
            </AddFilesButton>
            {privateWorkCount > 0 ? (
              <AddPrivateWorks
                disabled={isBusy}
                excludeWorkSlugs={props.excludeWorkSlugs}
                isSmall
                loading={itemsLoading === 'works'}
                onSelect={props.onAddWorks}
                profile={props.forProfile}
              />
            ) : null}
          </>
        ) : null}
        <AttachDocumentButton
          isMuted={imagesAllowed}
          onAddAttachments={props.onAddAttachments}
          onAddThirdPartyAttachments={props.onAddThirdPartyAttachments}
        />
      </View>
      {imagesAllowed ? (
        <View style={isMobile ? styles.requirementsBelow : styles.requirements}>
          <Text
            accessibilityRole="header"
            color={colors.semiMuted}
            size={12}
            style={styles.title}
            weight={600}
          >
            {t('imageRequirements').toUpperCase()}
          </Text>
          <ImageRequirements category={category} pricingOption={selectedPricingOption} />
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 30 },
  row: { flexDirection: 'row', gap: 40 },
  controls: { width: 300, maxWidth: '100%', gap: 15, zIndex: 1 },
  requirements: { flex: 1 },
  requirementsBelow: { alignSelf: 'stretch' },
  title: { marginBottom: 8 },
});
