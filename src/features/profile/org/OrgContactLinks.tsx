import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { hasSocialInfo, normalizeContactInfo } from '@/domain/links/contactLinks';
import { getWebsiteAndBioLinkUrls, isSelfPromotionalWebsite } from '@/domain/links/websiteAddresses';
import { canViewProfileContent } from '@/domain/profile/permissions';
import type { Profile, ProfileContact, ProfileDetail } from '@/domain/profile/profile';
import { FacebookIcon } from '@/ui/icons/FacebookIcon';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { LockIcon } from '@/ui/icons/LockIcon';
import { PinterestIcon } from '@/ui/icons/PinterestIcon';
import { TikTokIcon } from '@/ui/icons/TikTokIcon';
import { TwitterIcon } from '@/ui/icons/TwitterIcon';
import { WebsiteIcon } from '@/ui/icons/WebsiteIcon';
import { YouTubeIcon } from '@/ui/icons/YouTubeIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SocialButton } from '../about/SocialButton';
import { getMailAddress, getPhoneAddress } from '../contactAddresses';
import { ProfileContentNotViewableModal } from '../masthead/ProfileContentNotViewableModal';

interface OrgContactLinksProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  readonly followed: boolean | null;
  readonly isOwner: boolean;
}

/** Where an organisation can be reached. Who may not know sees that there is something, and reads why on a press. */
export function OrgContactLinks({ profile, detail, followed, isOwner }: OrgContactLinksProps) {
  const viewerSession = useSession();
  const [isExplaining, setIsExplaining] = useState(false);
  const contact = detail.contact ?? {};
  const isOpen = canViewProfileContent({ viewerSession, isOwner, profile, followed });
  const explain = () => setIsExplaining(true);

  return (
    <>
      {hasSocialInfo(normalizeContactInfo(contact), getWebsiteAndBioLinkUrls(profile.slug, detail)) ? (
        <SocialLinks contact={normalizeContactInfo(contact)} onExplain={isOpen ? null : explain} />
      ) : null}
      {contact.email || contact.phone ? (
        <MailAndPhone contact={contact} onExplain={isOpen ? null : explain} />
      ) : null}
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

/** With a line of text, as much as a thumb needs. */
const LINE_GAP = 27;
/** The row above takes the rest of the gap. */
const LOCKED_SLOP = { top: 11, bottom: 18 };

interface ContactRowProps {
  readonly contact: ProfileContact;
  /** Takes the place of the addresses. */
  readonly onExplain: (() => void) | null;
}

function SocialLinks({ contact, onExplain }: ContactRowProps) {
  const { colors } = useTheme();
  const { website } = contact;
  const links = [
    { service: 'Instagram', icon: InstagramIcon, url: contact.instagram },
    {
      service: t('website'),
      icon: WebsiteIcon,
      url: website && !isSelfPromotionalWebsite(website) ? website : null,
    },
    { service: 'Facebook', icon: FacebookIcon, url: contact.facebook },
    { service: 'Twitter', icon: TwitterIcon, url: contact.twitter },
    { service: 'TikTok', icon: TikTokIcon, url: contact.tiktok },
    { service: 'YouTube', icon: YouTubeIcon, url: contact.youtube },
    { service: 'Pinterest', icon: PinterestIcon, url: contact.pinterest },
  ].filter(({ url }) => url);
  if (links.length === 0) return null;

  const row = (
    <View style={styles.social}>
      {links.map(({ url, ...link }) => (
        <SocialButton
          {...link}
          color={colors.offFg}
          height={34}
          key={link.service}
          nofollow
          url={onExplain ? null : url}
        />
      ))}
    </View>
  );
  if (!onExplain) return row;
  return (
    <Pressable
      accessibilityLabel={t('contactInfo')}
      accessibilityRole="button"
      hitSlop={5}
      onPress={onExplain}
    >
      {row}
    </Pressable>
  );
}

function MailAndPhone({ contact: { email, phone }, onExplain }: ContactRowProps) {
  const { colors } = useTheme();
  if (onExplain) {
    return (
      <Pressable accessibilityRole="button" hitSlop={LOCKED_SLOP} onPress={onExplain} style={styles.locked}>
        <LockIcon color={colors.muted} size={14} />
        <Text color={colors.mutedText} size={12} weight={500}>
          {t('viewPhoneAndEmail')}
        </Text>
      </Pressable>
    );
  }
  return (
    <View style={styles.lines}>
      {email ? (
        <Link hitSlop={LINE_GAP / 2} href={getMailAddress(email)}>
          <Text color={colors.semiMuted} size={14}>
            {email}
          </Text>
        </Link>
      ) : null}
      {phone ? (
        <Link hitSlop={LINE_GAP / 2} href={getPhoneAddress(phone)}>
          <Text color={colors.semiMuted} size={14}>
            {phone}
          </Text>
        </Link>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The signs stand in the middle of their boxes: the first one is to stand under the text's edge.
  social: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginLeft: -9 },
  locked: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  lines: { alignItems: 'flex-start', gap: LINE_GAP },
});
