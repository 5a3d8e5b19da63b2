import { StyleSheet, View } from 'react-native';

import type { PricingOption } from '@/domain/calls/pricingOption';
import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import { useEditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import { CallForWorkGuidelines } from '@/features/get-published/call/guidelines/CallForWorkGuidelines';
import { useTheme } from '@/ui/theme/themes';

import { SubmissionChecklist } from '../editor/SubmissionChecklist';
import { SubmitSection } from '../editor/SubmitSection';
import { type SubmissionValidation, validateSubmission } from '../submissionValidation';
import { SubmitMasthead } from './SubmitMasthead';

interface SubmitSidebarProps {
  readonly submission: Submission;
  readonly selectedPricingOption: PricingOption | null;
  readonly submissionTitle: string;
  readonly copyrightDeclared: boolean;
  readonly teamInvite: TeamInvite;
  readonly teamCreditsOptOut: boolean;
  readonly onPressChecklistItem: (key: keyof SubmissionValidation) => void;
  readonly submittingAsProfile: Profile | null;
}

/** What stays in sight beside the editor in a wide window: the call, and what is still to do for it. */
export function SubmitSidebar(props: SubmitSidebarProps) {
  const { submission, selectedPricingOption, teamInvite, submittingAsProfile } = props;
  const { category, submitter } = submission;
  const { workItems } = useEditableWorkSetContext();
  const { colors } = useTheme();
  const validation = validateSubmission({
    category,
    workItems,
    submitterId: submitter.id,
    title: props.submissionTitle,
    copyrightDeclared: props.copyrightDeclared,
    pricingOption: selectedPricingOption,
    teamInvite,
    teamCreditsOptOut: props.teamCreditsOptOut,
  });

  return (
    <>
      <SubmitMasthead align="center" category={category} submittingAsProfile={submittingAsProfile} />
      <View style={[styles.checklist, { borderColor: colors.darkDivider }]}>
        <View style={styles.items}>
          <SubmissionChecklist
            onPressItem={props.onPressChecklistItem}
            selectedPricingOption={selectedPricingOption}
            submission={submission}
            validation={validation}
            workItems={workItems}
          />
        </View>
      </View>
      <SubmitSection _nonmobile={{ px: 20 }} px={20}>
        <CallForWorkGuidelines
          bg={colors.panel1}
          category={category}
          collapsible
          org={category.owner}
          showAbout={false}
          showHowItWorks={false}
        />
      </SubmitSection>
    </>
  );
}

const styles = StyleSheet.create({
  checklist: {
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
    marginTop: 10,
    marginBottom: 30,
    marginHorizontal: 20,
    paddingVertical: 20,
  },
  items: { width: 240 },
});
