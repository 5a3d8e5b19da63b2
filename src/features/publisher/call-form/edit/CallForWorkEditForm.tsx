import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dropUnsent } from '@/core/storage/unsent';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { useNavDimensions } from '@/navigation/navDimensions';
import { Form } from '@/ui/controls/Form';
import { useUnsavedChangesPrompt } from '@/ui/controls/useUnsavedChangesPrompt';
import { NiceError } from '@/ui/loading/NiceError';
import { AutoScroll } from '@/ui/scrolling/AutoScroll';

import { FORM_MARGIN } from '../callFormLayout';
import { CallCoverSection } from '../cover/CallCoverSection';
import { useCoverId } from '../cover/useCoverId';
import { DraftModeLabel } from '../DraftModeLabel';
import { BasicInfoSection } from '../fields/BasicInfoSection';
import { GenreSection } from '../fields/GenreSection';
import { ImageRequirementsSection } from '../fields/ImageRequirementsSection';
import { RightsSection } from '../fields/RightsSection';
import { StaffSection } from '../fields/StaffSection';
import { GuidelinesSection, ResponseTemplatesSection } from '../fields/TextSections';
import { WardrobeSection } from '../fields/WardrobeSection';
import { OptionsSection } from '../options/OptionsSection';
import { CallFormButtons } from './CallFormButtons';
import { CallFormHeader } from './CallFormHeader';
import { type BoundCallValues, getDefaultValues, type HeldCallValues } from './callFormValues';
import { CallTitleField } from './CallTitleField';
import { forgetHeldChoices, keepHeldChoices, restoreHeldValues } from './heldChoices';
import { useCallSave } from './useCallSave';

const SCROLL_MS = 1000;

interface CallForWorkEditFormProps {
  readonly category: SubmissionCategory;
  readonly org: Profile;
  readonly isAdmin: boolean;
  /** Told of the call with what is stored of it already. */
  readonly onStored: (call: SubmissionCategory) => void;
  readonly onSave: (saved: SubmissionCategory) => void;
  readonly onCancel: () => void;
}

/** Everything about a call. Its cover and its options are stored at once, the rest together. */
export function CallForWorkEditForm(props: CallForWorkEditFormProps) {
  const { category, org, isAdmin, onStored, onSave, onCancel } = props;
  const unsentAs = `call/${category.id}`;
  const forget = () => {
    dropUnsent(unsentAs);
    forgetHeldChoices(category);
  };
  const [held, setHeld] = useState(() => restoreHeldValues(category));
  const hold = (changes: Partial<HeldCallValues>) => setHeld((current) => ({ ...current, ...changes }));
  useEffect(() => keepHeldChoices(category, held), [category, held]);
  const [isChanged, setIsChanged] = useUnsavedChangesPrompt(false, { onDiscard: forget });
  const cover = useCoverId(category, (heroUuid) => hold({ heroUuid }));
  const coverPlace = useScrollToCover();
  const [stored, setStored] = useState(category);
  const { save, markAsPosting, sending, errors, error } = useCallSave({
    call: { ...category, publishedDate: stored.publishedDate },
    org,
    held,
    getCoverId: cover.getLatest,
    setIsChanged,
    onStored: setStored,
    onSave(saved) {
      forget();
      onSave(saved);
    },
    onMissingCover: coverPlace.scrollTo,
  });
  const { heroUuid, pricingOptions } = held;
  const tellStored = useEffectEvent(() => onStored({ ...stored, heroUuid, pricingOptions }));
  useEffect(() => tellStored(), [stored, heroUuid, pricingOptions]);
  const isDraft = !stored.publishedDate;
  const section = { call: category, held, hold };

  return (
    <View style={styles.page}>
      <CallFormHeader org={org} />
      {isDraft ? <DraftModeLabel /> : null}
      <CallTitleField error={errors.title} onChange={(title) => hold({ title })} title={held.title} />
      <View>
        <AutoScroll enabled={coverPlace.isWanted} top={coverPlace.top} verticalOnly />
        <CallCoverSection categoryId={category.id} heroUuid={heroUuid} onChange={cover.read} />
      </View>
      <Form<BoundCallValues>
        defaultValues={() => getDefaultValues(category)}
        onChange={() => setIsChanged(true)}
        onSubmit={save}
        unsentAs={unsentAs}
      >
        <BasicInfoSection {...section} />
        <GenreSection />
        <ImageRequirementsSection {...section} />
        <WardrobeSection />
        <RightsSection {...section} />
        <OptionsSection
          call={category}
          held={held}
          onStored={(change) =>
            setHeld((current) => ({ ...current, pricingOptions: change(current.pricingOptions) }))
          }
        />
        <GuidelinesSection />
        <ResponseTemplatesSection />
        {isAdmin ? <StaffSection {...section} /> : null}
        <View style={styles.end}>
          {isDraft ? <DraftModeLabel /> : null}
          {error ? <NiceError error={error} /> : null}
          <CallFormButtons
            isDraft={isDraft}
            onCancel={() => {
              if (!isChanged) forget(); // else the member is asked
              onCancel();
            }}
            onPost={markAsPosting}
            sending={sending}
          />
        </View>
      </Form>
    </View>
  );
}

/** Brings the cover into view for who posts a call without one. */
function useScrollToCover() {
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(() => setIsWanted(false), SCROLL_MS);
    return () => clearTimeout(timer);
  }, [isWanted]);
  return { isWanted, scrollTo: () => setIsWanted(true), top: insets.top + topNavHeight + subnavHeight + 40 };
}

const styles = StyleSheet.create({
  page: { gap: 28, paddingTop: 16, paddingHorizontal: FORM_MARGIN, paddingBottom: 100 },
  end: { gap: 20, paddingTop: 20 },
});
