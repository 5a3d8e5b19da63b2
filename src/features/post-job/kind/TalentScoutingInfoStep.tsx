import { getAddBusinessProfileRoute } from '@/navigation/routeHelpers';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ButtonLink } from '@/ui/navigation/ButtonLink';

import { postJobWords } from '../postJobWords';
import { NoticeStep } from '../steps/NoticeStep';
import type { PostJobStepViewProps } from '../steps/stepProps';

/** Leads those who are no agency back to the other kinds of jobs. */
export function TalentScoutingInfoStep({ onContinue }: PostJobStepViewProps['talentScoutingInfo']) {
  return (
    <NoticeStep
      buttons={
        <SimpleButton onPress={onContinue} style="primary">
          {postJobWords.goBack}
        </SimpleButton>
      }
      emoji="🔎"
      text={postJobWords.scoutingText}
      title={postJobWords.scoutingTitle}
    >
      <ButtonLink buttonStyle="outline" {...getAddBusinessProfileRoute({ accountType: 'agency' })}>
        {postJobWords.createAgencyAccount}
      </ButtonLink>
    </NoticeStep>
  );
}
