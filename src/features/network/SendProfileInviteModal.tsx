import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { isUnanswered } from '@/core/api/ApiError';
import { useApiClient } from '@/core/AppContext';
import { sendWish } from '@/core/requests/sendWish';
import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { useKeptText } from '@/core/storage/useKeptText';
import { generateRandomSlug, isValidEmail } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { trackContentShare } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';
import type { Submission } from '@/domain/submissions/submission';
import type { Credit } from '@/domain/works/work';
import { shouldShowProfileSwitcher } from '@/features/people/switcher/ProfileDetailSwitcher';
import { PROFILE_SWITCHER_HEIGHT, ProfileSwitcher } from '@/features/people/switcher/ProfileSwitcher';
import { ContentShareButtonList } from '@/features/sharing/ContentShareButtonList';
import { ignoreFailure } from '@/features/sharing/nativeShare';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Invite } from './invite';
import { createProfileInvite, sendProfileInviteEmail } from './inviteApi';
import { getInviteContentShareInfo } from './inviteRules';
import { InviteEmailField } from './invites/InviteEmailField';

interface SendProfileInviteModalProps {
  readonly profile: Profile;
  /** One that was made for the profile before, or its token. */
  readonly invite?: Invite | string | null;
  /** What links the member's work to the person. */
  readonly credit?: Credit | null;
  readonly submission?: Submission | null;
  /** In whose name the member asks at first; else the organisation that they mostly speak for. */
  readonly sender?: Profile;
  /** Told the invite's token when it went out, else null. */
  readonly onClose: (token: string | null) => void;
}

/** Asks somebody to take over the profile that others made of them. */
export function SendProfileInviteModal(props: SendProfileInviteModalProps) {
  const { profile, invite, credit, submission, sender, onClose } = props;
  const apiClient = useApiClient();
  const session = useLoggedInSession();
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const sheetRef = useRef<ContentModalHandle>(null);
  const [token] = useState(
    () => (typeof invite === 'string' ? invite : invite?.token) ?? generateRandomSlug(),
  );
  const [referringProfile, setReferringProfile] = useState(
    () => sender ?? getDefaultOrgForRep(session.detail) ?? session.profile,
  );
  const [isWriting, setIsWriting] = useState(false);
  const typedEmail = useKeptText(`invite/${profile.slug}/email`);

  const createInvite = useEffectEvent(() => {
    if (invite) return;
    const link = {
      slug: profile.slug,
      inviteToken: token,
      forProfileSlug: referringProfile.slug,
      creditId: credit?.id,
      submissionId: submission?.id,
      inviteMethod: 'link',
    } as const;
    // The member may hand out the link before the service knows of it.
    void sendWish(`invite/${token}`, {
      send: () => createProfileInvite(apiClient, link),
      onRefused: () => console.log('Invite creation failed'), // no more: who has the token can take over the profile
    });
  });
  useEffect(() => {
    createInvite();
  }, [referringProfile.slug, credit?.id, submission?.id]);

  const sendEmail = (email: string) => {
    if (!isValidEmail(email)) return;
    const letter = {
      slug: profile.slug,
      email,
      inviteToken: token,
      submissionId: submission?.id,
      forProfileSlug: referringProfile.slug,
    };
    typedEmail.forget();
    showActionFeedback({ type: 'info', message: t('inviteSent') });
    onClose(token);
    void sendLetter(apiClient, letter);
  };

  const title = t('invitePersonToPelgra', { name: getFirstName(profile.fullName) });
  return (
    <ContentModal
      accessibilityLabel={title}
      footer={
        <View style={[styles.footer, { paddingBottom: bottom + 15 }]}>
          <SimpleButton onPress={() => sheetRef.current?.dismiss()} style="outline">
            {t('done')}
          </SimpleButton>
        </View>
      }
      onClose={() => onClose(null)}
      ref={sheetRef}
      topSnapPoint={isWriting ? '95%' : '70%'}
    >
      <View style={styles.content}>
        {shouldShowProfileSwitcher({ isOwner: true, viewerSession: session }) ? (
          <View style={styles.switcher}>
            <ProfileSwitcher
              managedReps={session.detail.managedReps}
              onPress={setReferringProfile}
              selectedProfile={referringProfile}
              sessionProfile={session.profile}
            />
          </View>
        ) : null}
        <Text accessibilityRole="header" center lineHeight={1.3} size={22} style={styles.text} weight={600}>
          {title}
        </Text>
        <ContentShareButtonList
          {...getInviteContentShareInfo(token)}
          onComplete={onClose}
          referringProfile={referringProfile}
          scroll
        />
        <View style={[styles.email, { borderColor: colors.divider }]}>
          <Text center color={colors.semiMuted} lineHeight={1.4} size={16}>
            {t('pelgraEmailInviteText')}
          </Text>
          <InviteEmailField
            email={typedEmail.text}
            onChange={typedEmail.change}
            onFocusChange={setIsWriting}
            onSend={sendEmail}
          />
        </View>
      </View>
    </ContentModal>
  );
}

type Letter = Parameters<typeof sendProfileInviteEmail>[1];

/** The modal has closed by now: who hears that the letter did not go out can send it again as it was. */
async function sendLetter(apiClient: ApiClient, letter: Letter): Promise<void> {
  try {
    await sendProfileInviteEmail(apiClient, letter);
  } catch (error) {
    console.log('Error sending invite');
    const isWanted = await showConfirmDialog({
      title: t('somethingWentWrong'),
      // Without an answer it may well be in the other's inbox: a second one is for the member to decide.
      message: t(isUnanswered(error) ? 'inviteMaybeSent' : 'inviteNotSent', { email: letter.email }),
      confirmLabel: t('retry'),
    });
    if (isWanted) await sendLetter(apiClient, letter);
    return;
  }
  const share = { contentType: 'invite', slug: letter.inviteToken, shareType: 'pelgraEmail' } as const;
  trackContentShare(apiClient, share).catch(ignoreFailure);
}

const styles = StyleSheet.create({
  content: { gap: 25, paddingTop: 20, paddingBottom: 30 },
  switcher: { alignItems: 'center', minHeight: PROFILE_SWITCHER_HEIGHT },
  text: { paddingHorizontal: 25 },
  email: {
    gap: 15,
    marginHorizontal: 25,
    paddingTop: 25,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  footer: { paddingHorizontal: 25, paddingTop: 10 },
});
