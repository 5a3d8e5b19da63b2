import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { getCategoryBySlugs } from '@/domain/calls/callRules';
import type { PricingOption } from '@/domain/calls/pricingOption';
import {
  getActiveAndRetiredPricingOptions,
  getAdvertisingOptions,
  getContributionOptions,
  putPricingOption,
  sortPricingOptions,
} from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { showChangedCall } from '@/domain/calls/submissionCategoryStore';
import { isRep, isStaffAdmin } from '@/domain/profile/permissions';
import { PricingOptionButton } from '@/features/calls/start/PricingOptionButton';
import { SubmitterProtectionLogo } from '@/features/calls/start/SubmitterProtection';
import { NiceError } from '@/ui/loading/NiceError';

import { AdvertiseSection } from './AdvertiseSection';
import { ContributeSection } from './ContributeSection';
import { PricingOptionFormModal, type PricingOptionFormModalProps } from './form/PricingOptionFormModal';
import { useOptionRemoval } from './useOptionRemoval';

interface CallForWorkPricingOptionsProps {
  /** With all its details. */
  readonly category: SubmissionCategory;
  readonly options: readonly PricingOption[];
  readonly startLoading: boolean;
  readonly hasUnfinishedSubmission: boolean;
  readonly onSelectOption: (option: PricingOption, isProOption: boolean) => void;
  readonly onEditOption?: PricingOptionFormModalProps['onSubmit'];
  readonly onDeleteOption?: (isDeleted: true) => void;
}

/** The ways to submit to a call; each starts a submission. Who looks after the call changes them here. */
export function CallForWorkPricingOptions(props: CallForWorkPricingOptionsProps) {
  const { category, startLoading, hasUnfinishedSubmission, onSelectOption, onEditOption } = props;
  const session = useSession();
  const [editedOption, setEditedOption] = useState<PricingOption | null>(null);
  const store = useStore();
  /** What is stored shows at once: the call may take a while to be read again, and its old options are gone. */
  const show = (stored: readonly PricingOption[]) => {
    const [pricingOptions] = getActiveAndRetiredPricingOptions(stored, category.id);
    store.setState((state) => {
      const calls = state.detailedSubmissionCategoriesBySlugs;
      const latest = getCategoryBySlugs(calls, category.owner.slug, category.slug) ?? category;
      return showChangedCall(state, { ...latest, pricingOptions });
    });
  };
  const { error, remove, retry } = useOptionRemoval(category, {
    onRemoved: () => props.onDeleteOption?.(true),
    onRead: show,
  });

  const options = sortPricingOptions([...props.options]);
  const contributions = getContributionOptions(options);
  const advertising = getAdvertisingOptions(options);
  const [first] = options;
  const showImageMinMax = options.some(
    ({ minImages, maxImages }) => minImages !== first?.minImages || maxImages !== first?.maxImages,
  );
  const editorProps = (isRep(session, category.owner) || isStaffAdmin(session)) && {
    isEditorView: true,
    showRefundPolicyWarning: true,
    onPressEdit: (option: PricingOption) => {
      if (onEditOption) setEditedOption(option);
    },
    onPressDelete: (option: PricingOption) => void remove(option),
  };
  const renderCard = (option: PricingOption) => (
    <PricingOptionButton
      key={option.id}
      onStart={onSelectOption}
      option={option}
      showDiscount
      showImageMinMax={showImageMinMax}
      startButtonText={t(hasUnfinishedSubmission ? 'resume' : 'start')}
      startLoading={startLoading}
      {...editorProps}
    />
  );

  return (
    <View style={styles.sections}>
      {error ? <NiceError buttonLabel={t('retry')} error={error} onButtonPress={retry} /> : null}
      {contributions.length > 0 ? (
        <ContributeSection showSubmitterProtection>{contributions.map(renderCard)}</ContributeSection>
      ) : null}
      {advertising.length > 0 ? <AdvertiseSection>{advertising.map(renderCard)}</AdvertiseSection> : null}
      <View style={styles.protection}>
        <SubmitterProtectionLogo />
      </View>
      {editedOption ? (
        <PricingOptionFormModal
          category={category}
          onCancel={() => setEditedOption(null)}
          onSubmit={(saved, replacedId) => {
            show(putPricingOption(category.pricingOptions ?? [], saved, replacedId ?? saved.id));
            onEditOption?.(saved, replacedId);
          }}
          pricingOption={editedOption}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ sections: { gap: 30 }, protection: { alignItems: 'center' } });
