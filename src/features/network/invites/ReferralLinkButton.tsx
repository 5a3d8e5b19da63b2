import { useState } from 'react';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getUrlWithReferralCode, trackEvent } from '@/core/tracking/tracking';
import { isRep } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { copyText } from '@/platform/clipboard';
import { type ButtonStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { LightTheme, useTheme } from '@/ui/theme/themes';

import { CopyLinkSheet } from './CopyLinkSheet';

const HEIGHT = 36;

interface ReferralLinkButtonProps {
  /** Without one, the button is filled with the colour of the text. */
  readonly style?: ButtonStyle | 'underline';
  readonly label: string;
  /** Whoever joins by the link, joins through them. */
  readonly referringProfile: Profile;
}

/** Offers a link that anybody can join by. */
export function ReferralLinkButton({ style, label, referringProfile }: ReferralLinkButtonProps) {
  const session = useSession();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);

  const copyLink = async () => {
    const link = getUrlWithReferralCode({ url: '/', referringProfileId: referringProfile.id });
    try {
      if (!(await copyText(link))) return;
      showActionFeedback({ type: 'info', message: t('linkCopied') });
      const data = { isRep: isRep(session, referringProfile) };
      void trackEvent(session, { type: 'sharedReferralLink', data });
    } catch (error) {
      console.log('Error copying to clipboard', error);
    }
  };

  return (
    <>
      {style === 'underline' ? (
        <UnderlineButton height={HEIGHT} onPress={open} textSize={14}>
          {label}
        </UnderlineButton>
      ) : (
        <SimpleButton
          bg={style ? undefined : colors.invertedBg}
          color={style ? undefined : colors.invertedFg}
          height={HEIGHT}
          onPress={open}
          style={style ?? 'filled'}
          textSize={14}
          textWeight={600}
        >
          {label}
        </SimpleButton>
      )}
      {isOpen ? (
        <LightTheme>
          <CopyLinkSheet
            onClose={() => setIsOpen(false)}
            onCopy={copyLink}
            text={t('shareYourReferralLinkToReach')}
            title={t('inviteMorePeople')}
          />
        </LightTheme>
      ) : null}
    </>
  );
}
