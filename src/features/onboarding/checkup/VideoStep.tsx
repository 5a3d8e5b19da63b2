import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { ModelDigitalsEditor } from '@/features/model-card/digitals/ModelDigitalsEditor';
import { ModelIntroVideoSteps } from '@/features/model-card/digitals/ModelIntroVideoSteps';
import { INTRO_VIDEO_ARTICLE_ID, MODELING_WALK_VIDEO_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

interface VideoStepProps {
  readonly profile: Pick<Profile, 'id' | 'slug'>;
  readonly detail: ProfileDetail;
  readonly isLeaving?: boolean;
  readonly onContinue: () => void;
}

export const IntroVideoStep = (props: VideoStepProps) => <VideoStep {...props} shotType="intro_video" />;
export const WalkVideoStep = (props: VideoStepProps) => <VideoStep {...props} shotType="walk_video" />;

/** Asks a model for a short film. */
function VideoStep(props: VideoStepProps & { readonly shotType: 'intro_video' | 'walk_video' }) {
  const { profile, detail, isLeaving = false, onContinue, shotType } = props;
  const { colors } = useTheme();
  const session = useSession();
  const { digitals = [] } = detail;
  const isIntro = shotType === 'intro_video';
  const videosCount = digitals.filter((digital) => digital.shotType === shotType).length;

  function goOn() {
    const videoType = isIntro ? 'intro' : 'walk';
    const data = { videoType, videosCount, videosAdded: videosCount > 0 ? 'all' : 'none' };
    void trackEvent(session, { type: 'finishedModelVideosStep', data });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={videosCount === 0 || isLeaving}
          loading={isLeaving}
          onPress={goOn}
          onSkip={goOn}
          skipDisabled={videosCount > 0 || isLeaving}
        />
      }
      buttonsPaddingBottom="small"
      canGoBack
      contentAlign="top"
      showKeyboardSpacer={false}
    >
      <StartStepHeading
        subtitle={isIntro ? undefined : t('walkVideoHint')}
        title={t(isIntro ? 'addIntroVideo' : 'addWalkVideo')}
      />
      <View style={styles.content}>
        <HelpDocIcon
          articleId={isIntro ? INTRO_VIDEO_ARTICLE_ID : MODELING_WALK_VIDEO_ARTICLE_ID}
          color={isIntro ? colors.semiMuted : colors.fg}
          label={t('howToGuide')}
          size={16}
        />
        <ModelDigitalsEditor
          forProfile={profile}
          initialDigitals={digitals}
          maxWidth={300}
          shotTypes={[shotType]}
          showTitle={false}
        />
        {isIntro ? <ModelIntroVideoSteps /> : null}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 30, paddingTop: 15 } });
