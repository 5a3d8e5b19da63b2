import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { getBioLinkUrl, getProfileWebsiteUrl } from '@/domain/links/websiteAddresses';
import { mayChooseProfileSlug, suggestProfileSlug } from '@/domain/profile/suggestProfileSlug';
import { WebsiteLinkButton } from '@/domain/websites/WebsiteLinkButton';
import { useTheme } from '@/ui/theme/themes';

interface WebsiteLinksProps {
  readonly session: LoggedInSession;
  /** Unset, they show what the address would be. */
  readonly active?: boolean;
}

/** The addresses of the member's website and page of links. */
export function WebsiteLinks({ session, active = false }: WebsiteLinksProps) {
  const { colors } = useTheme();
  const { slug, fullName } = session.profile;
  const { websiteEnabled = false, bioLinksEnabled = false, websiteDomain } = session.detail;
  const button = {
    profileSlug: slug,
    title: fullName,
    forceRevalidate: true,
    borderWidth: 0,
    minHeight: active ? 32 : 24,
    textDecoration: 'none',
  } as const;

  if (!active) {
    const futureSlug = mayChooseProfileSlug(session) ? suggestProfileSlug(session.profile) : slug;
    return (
      <View style={styles.frame}>
        <WebsiteLinkButton
          {...button}
          enabled={false}
          showCopy={false}
          type="website"
          websiteUrl={getProfileWebsiteUrl(futureSlug)}
        />
      </View>
    );
  }
  const borderColor = websiteEnabled || bioLinksEnabled ? colors.darkDivider : colors.divider;
  return (
    <View style={[styles.frame, styles.active, { borderColor }]}>
      <WebsiteLinkButton
        {...button}
        enabled={websiteEnabled}
        showCopy={websiteEnabled}
        type="website"
        websiteUrl={getProfileWebsiteUrl(slug, websiteDomain)}
      />
      <WebsiteLinkButton
        {...button}
        enabled={bioLinksEnabled}
        showCopy={bioLinksEnabled}
        type="bioLink"
        websiteUrl={getBioLinkUrl(slug, websiteDomain)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: 18, borderRadius: 10 },
  active: { marginTop: 6, paddingVertical: 7, borderWidth: 1 },
});
