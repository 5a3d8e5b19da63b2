import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { getWebsiteAndBioLinkUrls, isSelfPromotionalWebsite } from '@/domain/links/websiteAddresses';
import { canViewProfileContactInfo } from '@/domain/profile/permissions';
import type { Profile, ProfileContact, ProfileDetail } from '@/domain/profile/profile';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import { FacebookIcon } from '@/ui/icons/FacebookIcon';
import { PhoneIcon } from '@/ui/icons/PhoneIcon';
import { PinterestIcon } from '@/ui/icons/PinterestIcon';
import { TikTokIcon } from '@/ui/icons/TikTokIcon';
import { TwitterIcon } from '@/ui/icons/TwitterIcon';
import { WebsiteIcon } from '@/ui/icons/WebsiteIcon';
import { YouTubeIcon } from '@/ui/icons/YouTubeIcon';

import { getMailAddress, getPhoneAddress } from '../contactAddresses';
import { ProfileContentNotViewableModal } from '../masthead/ProfileContentNotViewableModal';
import { InstagramMark } from './InstagramMark';
import { SocialButton } from './SocialButton';

interface ProfileLinksProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  /** With its addresses complete. */
  readonly contact: ProfileContact;
  readonly followed: boolean | null | undefined;
  readonly isOwner: boolean;
}

/** Where else a person can be found. Who may not go there sees the signs, and reads why on a press. */
export function ProfileLinks({ profile, detail, contact, followed, isOwner }: ProfileLinksProps) {
  const session = useSession();
  const [isExplaining, setIsExplaining] = useState(false);
  const { websiteUrl: ownWebsiteUrl } = getWebsiteAndBioLinkUrls(profile.slug, detail);
  const websiteUrl = ownWebsiteUrl ?? getContactWebsite(contact);

  const isOpen = canViewProfileContactInfo({
    isOwner,
    viewerSession: session,
    profile,
    followed: followed ?? null,
  });
  const links = [
    { service: t('website'), icon: WebsiteIcon, url: websiteUrl, nofollow: !ownWebsiteUrl },
    { service: t('email'), icon: EmailIcon, url: contact.email && getMailAddress(contact.email) },
    { service: t('phone'), icon: PhoneIcon, url: contact.phone && getPhoneAddress(contact.phone) },
    { service: 'Facebook', icon: FacebookIcon, url: contact.facebook },
    { service: 'Twitter', icon: TwitterIcon, url: contact.twitter },
    { service: 'TikTok', icon: TikTokIcon, url: contact.tiktok },
    { service: 'YouTube', icon: YouTubeIcon, url: contact.youtube },
    { service: 'Pinterest', icon: PinterestIcon, url: contact.pinterest },
  ].filter(({ url }) => url);
  if (!contact.instagram && links.length === 0) return null;

  const row = (
    <View style={styles.row}>
      {contact.instagram ? (
        <View style={styles.instagram}>
          <InstagramMark detail={detail} profile={profile} url={isOpen ? contact.instagram : null} />
        </View>
      ) : null}
      {links.map(({ url, ...link }) => (
        <SocialButton key={link.service} {...link} url={isOpen ? url : null} />
      ))}
    </View>
  );
  if (isOpen) return row;
  return (
    <>
      <Pressable
        accessibilityLabel={t('contactInfo')}
        accessibilityRole="button"
        hitSlop={7}
        onPress={() => setIsExplaining(true)}
      >
        {row}
      </Pressable>
      {isExplaining ? (
        <ProfileContentNotViewableModal
          onClose={() => setIsExplaining(false)}
          profile={profile}
          source="viewContactInfo"
        />
      ) : null}
    </>
  );
}

function getContactWebsite({ website }: ProfileContact): string | null {
  return website && !isSelfPromotionalWebsite(website) ? website : null;
}

const styles = StyleSheet.create({
  // The signs stand in the middle of their boxes: the first one is to stand under the text's edge.
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, columnGap: 4, marginLeft: -9 },
  instagram: { marginRight: 5 },
});
