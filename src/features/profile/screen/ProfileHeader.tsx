import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Piece } from '@/core/Piece';
import { useSession } from '@/core/session/SessionProvider';
import { isDesktopWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { isModeratorAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { getProfileContentShareInfo } from '@/domain/profile/profileSharing';
import { ContentBlockModal } from '@/features/safety/block/ContentBlockModal';
import { useReportContentModal } from '@/features/safety/report/useReportContentModal';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { MuteButton } from '@/features/work/item/MuteButton';
import { useProfileMuting } from '@/member/staff/useProfileMuting';
import { IconButton } from '@/ui/controls/IconButton';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors, lightColors } from '@/ui/theme/palette';
import { type ThemeType, useTheme } from '@/ui/theme/themes';

import { ProfileMoreMenuModal } from '../menu/ProfileMoreMenuModal';
import { getPageColor, type HeaderPlace } from './ProfilePage';

interface ProfileHeaderProps {
  readonly theme: ThemeType;
  readonly place: HeaderPlace;
  /** Null while there is no page. */
  readonly profile: Profile | null;
  readonly isOwner: boolean;
  readonly onRefresh: () => Promise<void>;
}

const BACK_TO_FEED = { routeName: 'feed' } as const;

/** The way back, and what else the viewer can do about somebody's profile. */
export function ProfileHeader({ theme, place, profile, isOwner, onRefresh }: ProfileHeaderProps) {
  const { width } = useWindowDimensions();
  const { colors } = useTheme();
  return (
    <Nav
      backFallbackRoute={isDesktopWidth(width) ? null : BACK_TO_FEED}
      // The words of the page would show between the buttons; its pictures may.
      bg={profile && place === 'text' ? getPageColor(profile, colors) : null}
      headerLoginSource={profile?.profileType === 'organization' ? 'orgProfileHeader' : 'profileHeader'}
      rightContent={
        profile && !isOwner ? <ProfileTools onRefresh={onRefresh} profile={profile} theme={theme} /> : null
      }
      theme={theme}
      touchThrough={place === 'top'}
    />
  );
}

interface ProfileToolsProps {
  readonly profile: Profile;
  readonly theme: ThemeType;
  readonly onRefresh: () => Promise<void>;
}

type Sheet = 'menu' | 'share' | 'block' | 'staff';

function ProfileTools({ profile, theme, onRefresh }: ProfileToolsProps) {
  const session = useSession();
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const close = () => setSheet(null);
  const [reportModal, toggleReport] = useReportContentModal({
    content: { type: 'profile', context: profile },
  });
  const colors = theme === 'light' ? lightColors : darkColors;

  return (
    <View style={styles.tools}>
      {isModeratorAdmin(session) ? <ProfileMuteButton profile={profile} theme={theme} /> : null}
      <IconButton
        box={60}
        color={colors.fg}
        icon={MoreIcon}
        label={t('more')}
        onLongPress={() => setSheet('staff')}
        onPress={() => setSheet('menu')}
        style={styles.more}
      />
      {sheet === 'menu' ? (
        <ProfileMoreMenuModal
          detail={profile.detail ?? null}
          onClose={close}
          onRefresh={() => void onRefresh()}
          onReport={toggleReport}
          onShare={() => setSheet('share')}
          onUpdateBlocking={() => setSheet('block')}
          profile={profile}
          session={session}
        />
      ) : null}
      {sheet === 'share' ? (
        <ContentShareModal {...getProfileContentShareInfo(profile)} onClose={close} />
      ) : null}
      {sheet === 'block' ? (
        <ContentBlockModal content={{ type: 'profile', profile, onRefresh }} onClose={close} />
      ) : null}
      {sheet === 'staff' ? <Piece view="AdminQuickMenuModal" onClose={close} /> : null}
      {reportModal}
    </View>
  );
}

function ProfileMuteButton({ profile, theme }: Pick<ProfileToolsProps, 'profile' | 'theme'>) {
  const [isMuted, toggleMuted] = useProfileMuting(profile, profile.detail);
  const colors = theme === 'light' ? lightColors : darkColors;
  return (
    <MuteButton
      iconSize={24}
      muted={isMuted}
      offColor={colors.fgSemiTranslucent}
      onToggle={toggleMuted}
      pressableSize={28}
      theme={theme}
    />
  );
}

const styles = StyleSheet.create({
  tools: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  more: { height: '100%' },
});
