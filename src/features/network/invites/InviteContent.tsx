import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isRep } from '@/domain/profile/permissions';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { ContactInviteList } from '@/features/network/contacts/ContactInviteList';
import { shouldShowProfileSwitcher } from '@/features/people/switcher/ProfileDetailSwitcher';
import { ProfileSwitcher } from '@/features/people/switcher/ProfileSwitcher';
import { BottomNavSpacer, TopNavSpacer } from '@/navigation/navDimensions';
import { useAppInsets } from '@/platform/safeArea';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { ScrollViewWithContext } from '@/ui/scrolling/ScrollViewWithContext';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CommunityPicture } from '../contacts/CommunityPicture';
import { ReferralLinkButton } from './ReferralLinkButton';

const FOOTER_HEIGHT = 60;

/** Invites contacts in the name of one profile. */
export function InviteContent({ profileSlug }: { readonly profileSlug: string }) {
  const session = useLoggedInSession();
  const { colors, isMobile } = useTheme();
  const { bottom } = useAppInsets();
  const ownProfile = profileSlug === session.profile.slug ? session.profile : null;
  const request = useProfileDetailFetcher(profileSlug, ownProfile, { revalidate: false });
  const profile = request.data;
  const isOwner = profile && (profile.id === session.profile.id || isRep(session, profile));
  const footerHeight = FOOTER_HEIGHT + (bottom || 10);

  return (
    <View style={[styles.screen, { backgroundColor: colors.bg }]}>
      <Nav
        bg={colors.bg}
        rightContent={
          profile && !isMobile ? (
            <View style={styles.headerButton}>
              <ReferralLinkButton label={t('shareReferralLink')} referringProfile={profile} style="primary" />
            </View>
          ) : null
        }
      />
      <ScrollViewWithContext keyboardShouldPersistTaps="handled" style={styles.scroll}>
        <TopNavSpacer />
        <LoadingContent req={request} style={styles.column}>
          {(referringProfile) => (
            <View style={styles.content}>
              {shouldShowProfileSwitcher({ isOwner, viewerSession: session }) ? (
                <View style={styles.switcher}>
                  <ProfileSwitcher
                    getRoute={({ slug }) => ({ routeName: 'invite', params: { slug } })}
                    managedReps={session.detail.managedReps}
                    selectedProfile={referringProfile}
                    sessionProfile={session.profile}
                  />
                </View>
              ) : null}
              <CommunityPicture />
              <Text accessibilityRole="header" center lineHeight={1.3} size={24} weight={600}>
                {t('inviteContactsTitle')}
              </Text>
              <ContactInviteList referringProfile={referringProfile} />
            </View>
          )}
        </LoadingContent>
        <KeyboardSpacer />
        <BottomNavSpacer />
        {isMobile ? <View style={{ height: footerHeight }} /> : null}
      </ScrollViewWithContext>
      {profile && isMobile ? (
        <View
          style={[
            styles.footer,
            { height: footerHeight, backgroundColor: colors.bg, borderColor: colors.divider },
          ]}
        >
          <ReferralLinkButton label={t('shareLinkInstead')} referringProfile={profile} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scroll: { flex: 1 },
  column: { alignSelf: 'center', width: '100%', maxWidth: 600, paddingHorizontal: 15, paddingVertical: 10 },
  content: { gap: 25 },
  switcher: { alignItems: 'center' },
  headerButton: { flex: 1, width: 200, justifyContent: 'center', paddingRight: 10 },
  footer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: 12,
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
