import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SubmissionCategory } from '@/features/calls/submissionCategory';
import type { Profile } from '@/features/profile/profile';
import { useNavDimensions } from '@/navigation/navDimensions';
import { Form } from '@/ui/controls/Form';
import { useUnsavedChangesPrompt } from '@/ui/controls/useUnsavedChangesPrompt';
import { AutoScroll } from '@/ui/theme/AutoScroll';
import { NiceError } from '@/ui/theme/NiceError';
import { useTheme } from '@/ui/theme/themes';

import { FORM_MARGIN } from '../callFormLayout';
import { CallCoverSection } from '../cover/CallCoverSection';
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
import { type BoundCallValues, getDefaultValues, getHeldValues, type HeldCallValues } from './callFormValues';
import { CallTitleField } from './CallTitleField';
import { useCallSave } from './useCallSave';

const SCROLL_MS = 1000;

interface CallForWorkEditFormProps {
  readonly category: SubmissionCategory;
  readonly org: Profile;
  readonly isAdmin: boolean;
  readonly onSave: (saved: SubmissionCategory) => void;
  /** Told of the call with what was stored on the way. */
  readonly onCancel: (call: SubmissionCategory) => void;
}

/** Everything about a call. Its cover and its options are stored at once, the rest together. */
export function CallForWorkEditForm({ category, org, isAdmin, onSave, onCancel }: CallForWorkEditFormProps) {
  const { colors } = useTheme();
  const [held, setHeld] = useState(() => getHeldValues(category));
  const [, setIsChanged] = useUnsavedChangesPrompt(false);
  const hold = (changes: Partial<HeldCallValues>) => {
    setHeld((current) => ({ ...current, ...changes }));
    setIsChanged(true);
  };
  const cover = useScrollToCover();
  const { save, markAsPosting, publishedDate, sending, errors, error } = useCallSave({
    call: category,
    org,
    held,
    setIsChanged,
    onSave,
    onMissingCover: cover.scrollTo,
  });
  const isDraft = !publishedDate;
  const section = { call: category, held, hold };

  return (
    <View style={styles.page}>
      <CallFormHeader org={org} />
      {isDraft ? <DraftModeLabel /> : null}
      <CallTitleField error={errors.title} onChange={(title) => hold({ title })} title={held.title} />
      <View>
        <AutoScroll enabled={cover.isWanted} top={cover.top} verticalOnly />
        <CallCoverSection
          categoryId={category.id}
          heroUuid={held.heroUuid}
          onChange={(heroUuid) => setHeld((current) => ({ ...current, heroUuid }))}
        />
      </View>
      <Form<BoundCallValues>
        defaultValues={() => getDefaultValues(category)}
        onChange={() => setIsChanged(true)}
        onSubmit={save}
      >
        <BasicInfoSection {...section} />
        <GenreSection call={category} />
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
        {isAdmin ? <StaffSection /> : null}
        <View style={styles.end}>
          {isDraft ? <DraftModeLabel /> : null}
          {error ? <NiceError colors={colors} error={error} /> : null}
          <CallFormButtons
            isDraft={isDraft}
            onCancel={() =>
              onCancel({
                ...category,
                publishedDate,
                heroUuid: held.heroUuid,
                pricingOptions: held.pricingOptions,
              })
            }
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
