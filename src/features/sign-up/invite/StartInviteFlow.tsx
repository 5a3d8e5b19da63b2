import { useEffect, useRef } from 'react';

import type { Profile } from '@/domain/profile/profile';
import type { Invite } from '@/features/network/invite';
import { getUnclaimedInviteRecipients } from '@/features/network/inviteRules';
import type { RouteRecord } from '@/navigation/routeNames';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { BadInviteContent } from './BadInviteContent';
import { ChooseProfileStep } from './ChooseProfileStep';
import { ConfirmNameStep } from './ConfirmNameStep';
import {
  ContactInviteInitialStep,
  OrgRepInviteInitialStep,
  ProfileInviteInitialStep,
} from './InviteInitialStep';
import { getInvitedOrganisation, getInviteKind, getSelectedRecipient, type InviteStep } from './inviteSteps';

interface StartInviteFlowProps {
  readonly invite: Invite;
  readonly inviteRecipientProfileId: number | null;
  readonly step: InviteStep;
  readonly onChangeStep: (step: InviteStep, profileId: number | null) => void;
  /** The visitor is done, and is this recipient; null for an invite that names nobody. */
  readonly onComplete: (profileId: number | null) => void;
  /** The invite is not for this visitor; a route says where they would rather go. */
  readonly onClearInvite: (route?: RouteRecord) => void;
}

/** Greets who followed an invite, and finds out which of the invited people it is. */
export function StartInviteFlow(props: StartInviteFlowProps) {
  const { invite, inviteRecipientProfileId, step, onChangeStep, onComplete, onClearInvite } = props;
  const { recipients, sender } = invite;
  const selected = getSelectedRecipient(invite, inviteRecipientProfileId);
  const decline = () => onClearInvite();

  /** Nobody signs up as an organisation: its page tells how to take it over. */
  const leadToOrganisation = ({ slug }: Profile) =>
    onClearInvite({ routeName: 'profile', params: { slug, r: sender.id } });

  const organisation = getInvitedOrganisation(invite, inviteRecipientProfileId);
  const hasLedRef = useRef(false);
  useEffect(() => {
    if (!organisation || hasLedRef.current) return;
    hasLedRef.current = true;
    leadToOrganisation(organisation);
  });

  if (step === 'confirmIdentity') {
    return selected ? (
      <ConfirmNameStep
        isSingle={getUnclaimedInviteRecipients(recipients).length < 2}
        onConfirm={() => onComplete(selected.profile.id)}
        onDecline={decline}
        profile={selected.profile}
      />
    ) : (
      <ChooseProfileStep
        invite={invite}
        onChoose={({ id }) => onChangeStep('confirmIdentity', id)}
        onDecline={decline}
      />
    );
  }

  if (recipients.length > 0 && getUnclaimedInviteRecipients(recipients).length === 0) {
    return (
      <StartStepLayout slide={step} slideDirection="up">
        <BadInviteContent invite={invite} onClearInvite={decline} shouldReportError />
      </StartStepLayout>
    );
  }

  const askForName = () => onChangeStep('confirmIdentity', null);
  switch (getInviteKind(invite)) {
    case 'contact':
      return (
        <ContactInviteInitialStep onContinue={() => onComplete(null)} onDecline={decline} sender={sender} />
      );
    case 'submission':
      return (
        <ChooseProfileStep
          invite={invite}
          onChoose={(profile) =>
            profile.profileType === 'organization' ? leadToOrganisation(profile) : onComplete(profile.id)
          }
          onDecline={decline}
          submission={invite.submission}
        />
      );
    case 'orgRep':
      return (
        <OrgRepInviteInitialStep
          onContinue={askForName}
          onDecline={decline}
          organisation={recipients[0]!.managedReps[0]!.managedProfile}
        />
      );
    default:
      return <ProfileInviteInitialStep onContinue={askForName} onDecline={decline} sender={sender} />;
  }
}
