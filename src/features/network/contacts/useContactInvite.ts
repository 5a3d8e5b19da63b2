import { useRef } from 'react';

import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { generateRandomSlug } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { trackContentShare } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { composeMail, composeTextMessage } from '@/platform/composer';
import { tellFailure } from '@/ui/dialogs/tellFailure';

import type { Contact } from '../contactList';
import type { Invite } from '../invite';
import { createContactInvite, createProfileInvite } from '../inviteApi';
import { getInviteContentShareInfo } from '../inviteRules';
import { getContactFamiliarName, getDefaultEmailSubject, getDefaultMessageBody } from './contactMessages';
import { getUnclaimedCollaborator } from './contactRow';

/** Until the mail app has gone, so that the member sees the row change. */
const MAIL_DELAY = 1000;

interface ContactInviteInputs {
  readonly contact: Contact;
  readonly referringProfile: Profile;
  readonly pastInvite: Invite | string | null;
  /** Null sends an e-mail. */
  readonly phoneNumber: string | null;
  readonly onInviteSent: (contact: Contact, token: string) => void;
}

/** Gives what asks a contact to come: a message of the member's own, ready to be sent. */
export function useContactInvite(inputs: ContactInviteInputs): () => Promise<void> {
  const { contact, referringProfile, pastInvite, phoneNumber, onInviteSent } = inputs;
  const apiClient = useApiClient();
  /** Made with the first invite: most contacts get none. */
  const tokenRef = useRef(typeof pastInvite === 'string' ? pastInvite : (pastInvite?.token ?? null));
  const isCreatedRef = useRef(typeof pastInvite === 'string');

  /** Ends once the service has the invite, however bad the line, or has refused it. */
  const createInvite = (token: string, recipientEmail: string | null) =>
    new Promise<void>((resolve) => {
      if (isCreatedRef.current) return resolve();
      const invite = { inviteToken: token, forProfileSlug: referringProfile.slug };
      const waiting = getUnclaimedCollaborator(contact)?.profile;
      const recipient = { recipientEmail, recipientPhone: phoneNumber, contactId: contact.id };
      // The message with the link leaves by another way, and must not lead to nothing.
      void sendWish(`invite/${token}`, {
        send: () =>
          waiting
            ? createProfileInvite(apiClient, { ...invite, slug: waiting.slug, inviteMethod: 'link' })
            : createContactInvite(apiClient, { ...invite, ...recipient }),
        onSent() {
          isCreatedRef.current = true;
          resolve();
        },
        onRefused() {
          console.log('Invite creation failed'); // the error may hold what the contact book says of them
          resolve();
        },
      });
    });

  const compose = (token: string, recipientEmail: string | null) => {
    const contactName = getContactFamiliarName(contact.name);
    const inviteUrl = getInviteContentShareInfo(token).contentUrl;
    const body = getDefaultMessageBody({ contactName, referringProfile, inviteUrl });
    if (phoneNumber) return composeTextMessage(body, [phoneNumber]);
    const subject = getDefaultEmailSubject({ contactName, referringProfile });
    return composeMail({ recipients: recipientEmail ? [recipientEmail] : [], subject, body });
  };

  return async () => {
    const token = tokenRef.current ?? generateRandomSlug();
    tokenRef.current = token;
    const recipientEmail = phoneNumber ? null : (contact.emails[0] ?? null);
    const creation = createInvite(token, recipientEmail);
    const answer = await compose(token, recipientEmail).catch((error: unknown) => {
      tellFailure(error, t('problemSendingMessage'));
      return 'cancelled';
    });
    if (answer === 'cancelled') return;
    const share = {
      contentType: 'invite',
      slug: token,
      shareType: phoneNumber ? 'messages' : 'email',
      shareParams: { contactId: contact.id },
    } as const;
    // Shares of what the service doesn't know yet are not counted.
    creation.then(() => trackContentShare(apiClient, share)).catch(() => console.log('Invite send failed'));
    if (phoneNumber) onInviteSent(contact, token);
    else setTimeout(() => onInviteSent(contact, token), MAIL_DELAY);
  };
}
