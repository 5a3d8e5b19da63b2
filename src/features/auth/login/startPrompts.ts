import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { isPublication } from '@/domain/works/workCredits';
import type { Invite } from '@/features/network/invite';
import { getUnclaimedInviteRecipients } from '@/features/network/inviteRules';

/** Why a visitor is asked to sign up, by what they were about to do. */
function getStartPrompts(): { readonly [source: string]: string } {
  const toMessage = t('toMessageLogIn');
  const findPeople = 'Sign up to connect with thousands of talented industry pros';
  const getPublished = 'Sign up to find the perfect publisher for your photos';
  return {
    loveWork: t('toLovePhotoLogIn'),
    startSubmission: t('toStartSubmissionLogIn'),
    orgMessage: toMessage,
    message: toMessage,
    startConversation: toMessage,
    requestCollab: toMessage,
    saveCategory: t('toSaveCallLogIn'),
    follow: t('toConnectLogIn'),
    comment: t('toCommentLogIn'),
    homeFindPeopleFilter: findPeople,
    homeFindPeopleLowerCta: findPeople,
    homeGetPublishedFilter: getPublished,
    homeGetPublishedLowerCta: getPublished,
  };
}

export interface StartPromptInfo {
  readonly intent: string | null;
  readonly source: string;
  readonly target: string;
  readonly invite: Invite | null;
  /** Of the page that the visitor came from. */
  readonly profile: Profile | null;
}

/** The words above the ways to sign up. A general welcome stands in large letters. */
export function getStartPrompt(info: StartPromptInfo): { readonly text: string; readonly isLarge: boolean } {
  const { intent, source, target, invite, profile } = info;
  if (intent === 'login') return { text: t('logInToPelgra'), isLarge: true };

  const prompts = getStartPrompts();
  const reason = invite ? getInvitePrompt(invite) : Object.hasOwn(prompts, source) ? prompts[source] : null;
  if (reason) return { text: reason, isLarge: false };

  const isGoingSomewhere = !profile && target !== '' && target !== '/';
  return isGoingSomewhere
    ? { text: t('signUpToContinue'), isLarge: false }
    : { text: t('signUpForPelgra'), isLarge: true };
}

export function getInvitePrompt({ recipients }: Pick<Invite, 'recipients'>): string {
  const { length } = getUnclaimedInviteRecipients(recipients);
  if (length > 1) return t('toVerifyCreateAccount');
  return t(length === 1 ? 'toClaimCreateAccount' : 'signUpToContinue');
}

const sourcesWithOwnPrompt = ['loveWork', 'saveCategory', 'orgProfileHeader', 'callForWorkHeader'];

/** What a visitor of a magazine's page signs up for; its logo then says the rest. */
export function getPublicationPrompt({ intent, source, profile }: StartPromptInfo): string | null {
  if (!profile?.logoUuid || !isPublication(profile)) return null;
  if (intent === 'login' || sourcesWithOwnPrompt.includes(source)) return null;
  const action = source === 'orgFollow' ? 'follow' : source === 'orgMessage' ? 'message' : 'submit to';
  return `Sign up to ${action}`;
}
