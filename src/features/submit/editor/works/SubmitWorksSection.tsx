import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Submission } from '@/domain/submissions/submission';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import { getSyncedWorks } from '@/features/add-work/set/workItems';
import type { WorkSource } from '@/features/add-work/set/workSet';
import { SubmissionAttachmentList } from '@/features/submissions/attachments/SubmissionAttachmentList';
import { useSubmissionAttachments } from '@/features/submissions/attachments/useSubmissionAttachments';
import { useToggleState } from '@/ui/controls/useToggleState';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { Text } from '@/ui/theme/Text';

import { imagesAllowed as areImagesAllowed } from '../../submissionValidation';
import { FramedSubmitSection } from '../FramedSubmitSection';
import { RearrangeWorkItemsModal } from './RearrangeWorkItemsModal';
import { SubmissionWorkItems } from './SubmissionWorkItems';
import { type LoadingItems, SubmitWorksAddPanel } from './SubmitWorksAddPanel';
import { SubmitWorksHeader } from './SubmitWorksHeader';

interface SubmitWorksSectionProps {
  readonly submission: Submission;
  readonly selectedPricingOption: PricingOption | null;
  readonly privateWorkCount: number;
}

/** The photos and documents of a submission. */
export const SubmitWorksSection = memo(function SubmitWorksSection(props: SubmitWorksSectionProps) {
  const { submission, selectedPricingOption, privateWorkCount } = props;
  const { id, category, attachments } = submission;
  const { workItems, forProfile, addWorks, reorderWorkItems } = useEditableWorkSetContext();
  const [itemsLoading, setItemsLoading] = useState<LoadingItems>(null);
  const [isRearranging, , startRearranging, endRearranging] = useToggleState(false);
  const { attachmentItems, onAddAttachments, onAddThirdPartyAttachments, onRemoveAttachmentItem } =
    useSubmissionAttachments({
      submissionId: id,
      forProfileSlug: forProfile.slug,
      initialAttachments: attachments,
    });

  async function add(kind: 'files' | 'works', sources: readonly WorkSource[]) {
    setItemsLoading(kind);
    await addWorks(sources);
    setItemsLoading(null);
    const message = t(kind === 'files' ? 'addingPhotos' : 'addedPhotos', { count: sources.length });
    showActionFeedback({ type: 'info', message });
  }

  return (
    <>
      <FramedSubmitSection pb={40} zIndex={2}>
        <SubmitWorksHeader onStartRearranging={startRearranging} workItemCount={workItems.length} />
        <SubmissionWorkItems submission={submission} />
        {attachmentItems.length > 0 ? (
          <View style={styles.documents}>
            <Text accessibilityRole="header" size={16} weight={600}>
              {t('attachedDocuments')}
            </Text>
            <SubmissionAttachmentList
              items={attachmentItems}
              onRemove={onRemoveAttachmentItem}
              submissionId={id}
              type="attachment"
            />
          </View>
        ) : null}
        <SubmitWorksAddPanel
          category={category}
          excludeWorkSlugs={getSyncedWorks(workItems).map(({ slug }) => slug)}
          forProfile={forProfile}
          imagesAllowed={areImagesAllowed(selectedPricingOption, category)}
          itemsLoading={itemsLoading}
          onAddAttachments={onAddAttachments}
          onAddThirdPartyAttachments={onAddThirdPartyAttachments}
          onAddWorks={(works) =>
            void add(
              'works',
              works.map((work) => ({ type: 'portfolio', work })),
            )
          }
          onSelectFiles={(photos) => void add('files', photos)}
          privateWorkCount={privateWorkCount}
          selectedPricingOption={selectedPricingOption}
          worksAdded={workItems.length > 0}
        />
      </FramedSubmitSection>
      {isRearranging ? (
        <RearrangeWorkItemsModal items={workItems} onCancel={endRearranging} onSave={reorderWorkItems} />
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({ documents: { gap: 15, marginBottom: 40 } });
