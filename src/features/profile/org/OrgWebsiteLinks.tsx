import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { getWebsiteAndBioLinkUrls } from '@/domain/links/websiteAddresses';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { WebsiteLegacyUpdateButton } from '@/domain/websites/WebsiteLegacyUpdateButton';
import { WebsiteLinkButton } from '@/domain/websites/WebsiteLinkButton';
import { useTheme } from '@/ui/theme/themes';

interface OrgWebsiteLinksProps {
  readonly profile: Pick<Profile, 'slug' | 'fullName'>;
  readonly detail: ProfileDetail;
  readonly isOwner: boolean;
}

/** The pages that the service hosts for an organisation. */
export function OrgWebsiteLinks({ profile, detail, isOwner }: OrgWebsiteLinksProps) {
  const { slug, fullName } = profile;
  const { colors } = useTheme();
  const isStaff = isStaffAdmin(useSession());
  const { websiteUrl, bioLinkUrl } = getWebsiteAndBioLinkUrls(slug, detail);
  if (!websiteUrl && !bioLinkUrl) return null;

  const button = {
    profileSlug: slug,
    title: fullName,
    borderWidth: 0,
    minHeight: 32,
    enabled: true,
    textDecoration: 'none',
    forceRevalidate: isOwner || isStaff,
    showCopy: isOwner,
    showEdit: isOwner,
  } as const;
  return (
    <View style={styles.part}>
      <View style={[styles.panel, { backgroundColor: colors.panel2 }]}>
        {websiteUrl ? <WebsiteLinkButton {...button} type="website" websiteUrl={websiteUrl} /> : null}
        {bioLinkUrl ? <WebsiteLinkButton {...button} type="bioLink" websiteUrl={bioLinkUrl} /> : null}
      </View>
      {isOwner ? <WebsiteLegacyUpdateButton slug={slug} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 10 },
  panel: { gap: 2, paddingVertical: 4, borderRadius: 8 },
});
