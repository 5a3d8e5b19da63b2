import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { config } from '@/core/settings/config';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getProfileContentShareInfo } from '@/domain/profile/profileSharing';
import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { showAndTrackNativeShare } from '@/features/sharing/nativeShare';
import { markProfileReviewSeen } from '@/member/limited/profileReviewNews';
import { isReducedMotion } from '@/platform/motion';
import { USE_NATIVE_DRIVER_IN_USE as useNativeDriver } from '@/platform/nativeDriver';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { IconButton } from '@/ui/controls/IconButton';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { useAction } from '@/ui/dialogs/useAction';
import { CameraIcon } from '@/ui/icons/CameraIcon';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { DarkTheme } from '@/ui/theme/themes';

import { ProfileApprovedStoryGraphic } from './approved/ProfileApprovedStoryGraphic';
import { canShareStory, getProfileApprovedGraphicDimensions, shareStory } from './approved/profileStory';

/** What stands around the picture. */
const OTHER_HEIGHT = 280;
const SHORT_WINDOW = 720;

interface ProfileApprovedModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** The profile is there for everyone: a picture of it to show around. */
export function ProfileApprovedModal({ profile, onClose }: ProfileApprovedModalProps) {
  const { width, height } = useWindowDimensions();
  const isMobile = isMobileWidth(width);
  const size = getProfileApprovedGraphicDimensions({ maxHeight: height - OTHER_HEIGHT });
  const graphicRef = useRef<View>(null);
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => void markProfileReviewSeen(), []);

  return (
    <DarkTheme>
      <SimpleModal
        accessibilityLabel={t('profileApproved')}
        bg={isMobile ? darkColors.bg : undefined}
        bgOpacity={isMobile ? 1 : 0.8}
        onClose={onClose}
        pressBackdropToClose
      >
        {(dismiss) => (
          <View style={[styles.box, isMobile ? styles.narrow : styles.wide]}>
            <View style={[styles.frame, size]}>
              <Graphic
                {...size}
                graphicRef={graphicRef}
                onDrawn={() => setIsDrawn(true)}
                slug={profile.slug}
              />
              {isDrawn ? null : (
                <View style={styles.spinner}>
                  <Spinner2 />
                </View>
              )}
            </View>
            <Actions
              graphicRef={graphicRef}
              isDrawn={isDrawn}
              isMobile={isMobile}
              isShort={height < SHORT_WINDOW}
              profile={profile}
            />
            <IconButton
              color={darkColors.fg}
              icon={XThinIcon}
              label={t('close')}
              onPress={dismiss}
              style={[styles.close, { top: isMobile ? 6 : 0 }]}
            />
          </View>
        )}
      </SimpleModal>
    </DarkTheme>
  );
}

interface GraphicProps {
  readonly slug: string;
  readonly width: number;
  readonly height: number;
  readonly graphicRef: React.RefObject<View | null>;
  readonly onDrawn: () => void;
}

/** Comes up once it is there. Its page shows the works, so that they have to be ready first. */
function Graphic({ slug, width, height, graphicRef, onDrawn }: GraphicProps) {
  const works = useWorkCollectionFetcher({
    collectionId: getProfileWorksCollectionId(slug, 'hot'),
    initialLimit: 15,
    excludeSensitiveContent: true,
  });
  const [entrance] = useState(() => new Animated.Value(0));
  if (!works.works && !works.error) return null;

  function appear() {
    onDrawn();
    Animated.timing(entrance, {
      toValue: 1,
      duration: isReducedMotion() ? 0 : 300,
      useNativeDriver,
    }).start();
  }
  const scale = entrance.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
  return (
    <Animated.View style={{ opacity: entrance, transform: [{ scale }] }}>
      <ProfileApprovedStoryGraphic
        height={height}
        onLoad={appear}
        ref={graphicRef}
        slug={slug}
        width={width}
      />
    </Animated.View>
  );
}

interface ActionsProps {
  readonly profile: Profile;
  readonly graphicRef: React.RefObject<View | null>;
  readonly isDrawn: boolean;
  readonly isMobile: boolean;
  readonly isShort: boolean;
}

/** Without Instagram, a photo of the screen does as well. */
function Actions({ profile, graphicRef, isDrawn, isMobile, isShort }: ActionsProps) {
  const apiClient = useApiClient();
  const [hasInstagram, setHasInstagram] = useState<boolean | null>(null);
  const [, run] = useAction(t('unableToShareStory'));
  useEffect(() => {
    canShareStory().then(setHasInstagram, (error: unknown) => {
      console.log("Can't determine story share", error);
      setHasInstagram(false);
    });
  }, []);
  const height = isShort ? 36 : 48;

  const addStory = () =>
    shareStory({
      graphicRef,
      url: `${config.appUrl}/${profile.slug}`,
      bgTopColor: darkColors.bg,
      bgBottomColor: darkColors.panel1,
    });

  return (
    <View style={[styles.actions, { minHeight: isShort ? 90 : 114 }]}>
      {hasInstagram ? (
        <SimpleButton
          disabled={!isDrawn}
          extraContent={
            <ButtonIcon>
              <InstagramIcon color={darkColors.fg} size={20} />
            </ButtonIcon>
          }
          height={height}
          onPress={() => void run(addStory)}
          style="primary"
        >
          {t('addInstagramStory')}
        </SimpleButton>
      ) : null}
      {hasInstagram === false ? (
        <>
          <View style={styles.hint}>
            <CameraIcon color={darkColors.muted} size={16} />
            <Text color={darkColors.muted} size={14}>
              {t(isMobile ? 'takeScreenshotAddStory' : 'takePhotoAddStory')}
            </Text>
          </View>
          <Text center color={darkColors.muted} size={14}>
            {t('or')}
          </Text>
        </>
      ) : null}
      {hasInstagram === null ? null : (
        <View style={hasInstagram ? undefined : styles.shortButton}>
          <SimpleButton
            extraContent={
              <ButtonIcon>
                <ShareOutlineIcon color={darkColors.fg} size={20} />
              </ButtonIcon>
            }
            height={hasInstagram ? height : 36}
            onPress={() => void showAndTrackNativeShare(apiClient, getProfileContentShareInfo(profile))}
            style="outline"
          >
            {t('share')}
          </SimpleButton>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 10, borderRadius: 12, backgroundColor: darkColors.bg },
  narrow: { paddingTop: 50, paddingBottom: 30, paddingHorizontal: 20 },
  wide: { padding: 40 },
  frame: { overflow: 'hidden', borderRadius: 24, backgroundColor: darkColors.panel1 },
  spinner: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  actions: { alignSelf: 'stretch', gap: 8 },
  hint: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  shortButton: { width: 240, alignSelf: 'center' },
  close: { position: 'absolute', right: 0 },
});
