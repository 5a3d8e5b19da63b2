import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { shouldShowProfileModelCard } from '@/domain/measurements/modelCard';
import { shouldShowProfileWork } from '@/domain/profile/profileRules';
import type { DigitalsEditor } from '@/features/model-card/digitalStrip';
import { ProfileDetailModelCard } from '@/features/model-card/ProfileDetailModelCard';
import { useProfilesFollowed } from '@/features/network/useProfilesFollowed';
import {
  ProfileDetailSwitcher,
  shouldShowProfileSwitcher,
} from '@/features/people/switcher/ProfileDetailSwitcher';
import { useNavDimensions } from '@/navigation/navDimensions';
import { WidthView } from '@/ui/controls/WidthView';
import { Heading } from '@/ui/theme/Heading';
import { useTheme } from '@/ui/theme/themes';

import { ProfileAboutModal } from '../about/ProfileAboutModal';
import { ProfileDetailLayout } from '../layout/ProfileDetailLayout';
import { ProfilePostedJobPosts } from '../org/ProfilePostedJobPosts';
import type { ProfileDetailBodyProps } from '../profileDetailContentProps';
import { PersonProfilePart } from './PersonProfilePart';
import { ProfileDetailPersonWorkContent } from './ProfileDetailPersonWorkContent';

export interface ProfileDetailPersonContentProps extends ProfileDetailBodyProps {
  readonly onEditDigitals: (editor: DigitalsEditor) => void;
  /** `false` where the page around it keeps clear of the bars already. */
  readonly includeInsets?: boolean;
  /** In place of what the viewer can do about the profile. */
  readonly customActionBar?: ReactNode;
  /** A web page needs it; the app measures. */
  readonly forceNativeLayout?: boolean;
}

/** The page of a person, whether or not they have joined yet. */
export function ProfileDetailPersonContent(props: ProfileDetailPersonContentProps) {
  const { profile, profileDetail, isOwner, showSidebar, onRefresh } = props;
  const { selectedCategorySlug: selectedGenre, onSelectCategory, includeInsets = true } = props;
  const { colors } = useTheme();
  const { height } = useWindowDimensions();
  const { insets, topNavHeight, bottomNavHeight } = useNavDimensions();
  const viewerSession = useSession();
  const followed = useProfilesFollowed(profile).followedSet[profile.id] ?? null;
  const [isAboutOpen, setIsAboutOpen] = useState(false);

  const isUnclaimed = profile.securityLevel === UnclaimedLevel;
  const showingSwitcher = shouldShowProfileSwitcher({ isOwner, viewerSession });
  const digitals = profileDetail?.digitals ?? null;
  const worksPadding = showSidebar ? 0 : 15;

  return (
    <View
      style={[
        { backgroundColor: isUnclaimed ? colors.panel1 : colors.bg },
        includeInsets && {
          paddingTop: insets.top + topNavHeight,
          paddingBottom: insets.bottom + bottomNavHeight,
        },
      ]}
    >
      {showingSwitcher ? (
        <ProfileDetailSwitcher isOwner={isOwner} selectedProfile={profile} viewerSession={viewerSession} />
      ) : null}
      <ProfileDetailLayout
        forceNative={props.forceNativeLayout}
        isUnclaimed={isUnclaimed}
        profileContent={
          // One by one: a change among the works is none of theirs.
          <PersonProfilePart
            customActionBar={props.customActionBar}
            followed={followed}
            isOwner={isOwner}
            onRefresh={onRefresh}
            onSelectGenre={onSelectCategory}
            profile={profile}
            profileDetail={profileDetail}
            profileSummary={props.profileSummary}
            selectedGenre={selectedGenre}
            showSidebar={showSidebar}
          />
        }
        showingSwitcher={showingSwitcher}
        workContent={
          profile.blockStatus ? null : (
            <WidthView>
              {(width) => (
                <ProfilePostedJobPosts
                  paddingBottom={30}
                  paddingLeft={worksPadding}
                  paddingRight={15}
                  paddingTop={0}
                  profile={profile}
                >
                  {profileDetail && digitals && shouldShowProfileModelCard(profile, digitals) ? (
                    <View style={showSidebar && styles.besideSidebar}>
                      <ProfileDetailModelCard
                        detail={profileDetail}
                        digitals={digitals}
                        isOwner={isOwner}
                        onEditDigitals={props.onEditDigitals}
                        onRefresh={onRefresh}
                        onShowAbout={() => setIsAboutOpen(true)}
                        paddingHorizontal={worksPadding}
                        profile={profile}
                        viewerSession={viewerSession}
                      />
                      {shouldShowProfileWork(profile, profileDetail) ? (
                        <Heading size={16} style={[styles.portfolio, { paddingLeft: worksPadding }]}>
                          {t('portfolio')}
                        </Heading>
                      ) : null}
                    </View>
                  ) : null}
                  <ProfileDetailPersonWorkContent
                    {...props}
                    containerHeight={height}
                    containerWidth={width}
                    followed={followed}
                  />
                </ProfilePostedJobPosts>
              )}
            </WidthView>
          )
        }
      />
      {isAboutOpen && profileDetail ? (
        <ProfileAboutModal
          detail={profileDetail}
          followed={followed}
          isOwner={isOwner}
          onClose={() => setIsAboutOpen(false)}
          onSelectGenre={onSelectCategory}
          profile={profile}
          selectedGenre={selectedGenre}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  besideSidebar: { paddingTop: 10 },
  portfolio: { paddingTop: 30, paddingBottom: 10 },
});
