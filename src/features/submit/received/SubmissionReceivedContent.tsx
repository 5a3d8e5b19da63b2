import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useLoggedInSession, useSessionContext } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { shouldShowMissingPhotosProfileLayout } from '@/domain/profile/profileTheme';
import { DigitalsSheet } from '@/features/model-card/DigitalsSheet';
import { WorkPreferencesFormModal } from '@/features/profile-edit/work-preferences/WorkPreferencesFormModal';
import { shouldShowWorkPreferencesPrompt } from '@/features/profile-edit/work-preferences/workPreferencesPrompt';
import { ProfileDetailMissingPhotosContent } from '@/features/profile/missing-photos/ProfileDetailMissingPhotosContent';
import { getSubmissionListRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useToggleState } from '@/ui/controls/useToggleState';
import { CheckThinIcon } from '@/ui/icons/CheckThinIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { NextStep } from './NextStep';
import { fadeIn, playReceived } from './receivedAnimations';

const HEADLINE_WIDTH = 360;
const HEADLINE_TOP = 15;

interface SubmissionReceivedContentProps {
  readonly submitterSlug: string;
  readonly submissionId: number;
  readonly areaHeight: number;
}

/** "Submission Sent", which then makes room for what the member could do next. */
export function SubmissionReceivedContent(props: SubmissionReceivedContentProps) {
  const { submitterSlug, submissionId } = props;
  const { colors } = useTheme();
  // The area grows with what is shown in it.
  const [start] = useState(props.areaHeight * 0.2);
  const [headline] = useState(() => new Animated.Value(0));
  const [rise] = useState(() => new Animated.Value(0));
  const [nextStep] = useState(() => new Animated.Value(0));
  useEffect(() => playReceived({ headline, rise, nextStep }), [headline, rise, nextStep]);

  const between = (value: Animated.Value, from: number, to: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  return (
    <View>
      <Animated.View
        style={[
          styles.headline,
          { top: start },
          {
            opacity: Animated.multiply(headline, between(rise, 1, 0.7)),
            transform: [
              { translateY: between(rise, 0, HEADLINE_TOP - start) },
              { scale: Animated.multiply(between(headline, 0.95, 1), between(rise, 1, 0.6)) },
            ],
          },
        ]}
      >
        <CheckThinIcon color={colors.fg} size={30} />
        <Text
          accessibilityRole="header"
          maxFontSizeMultiplier={1.15}
          numberOfLines={1}
          size={30}
          weight={600}
        >
          {t('submissionSent')}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.panel, { backgroundColor: colors.panel1, opacity: rise }]}>
        <Link
          {...getSubmissionListRoute({ slug: submitterSlug, submissionId })}
          hitSlop={10}
          style={styles.link}
        >
          <Text color={colors.mutedText} size={14} textDecoration="underline">
            {t('viewSubmission')}
          </Text>
        </Link>
      </Animated.View>
      <Animated.View
        style={[
          styles.nextStep,
          {
            opacity: nextStep,
            transform: [{ translateY: between(nextStep, 10, 0) }, { scale: between(nextStep, 0.97, 1) }],
          },
        ]}
      >
        <ReceivedNextStep onReplace={() => fadeIn(nextStep)} submitterSlug={submitterSlug} />
      </Animated.View>
    </View>
  );
}

interface ReceivedNextStepProps {
  readonly submitterSlug: string;
  /** Another step is about to take the place of this one. */
  readonly onReplace: () => void;
}

function ReceivedNextStep({ submitterSlug, onReplace }: ReceivedNextStepProps) {
  const session = useLoggedInSession();
  const { refreshSession } = useSessionContext();
  const { profile, detail } = session;
  const isOwner = profile.slug === submitterSlug;
  const isMissingPhotos = shouldShowMissingPhotosProfileLayout({ isOwner, profileDetail: detail });
  const refresh = async () => {
    await refreshSession();
  };

  return (
    <DigitalsSheet detail={detail} onRefresh={refresh} profile={profile} theme="light">
      {(onEditDigitals) =>
        isMissingPhotos && profile.summary ? (
          <View style={styles.missingPhotos}>
            <ProfileDetailMissingPhotosContent
              onEditDigitals={onEditDigitals}
              onRefresh={refresh}
              profile={profile}
              profileDetail={detail}
              profileSummary={profile.summary}
              session={session}
              subtitle={'Get discovered by agencies, editors,\nand industry pros'}
              title={'Complete your\nindustry profile'}
            />
          </View>
        ) : (
          <FurtherStep onReplace={onReplace} />
        )
      }
    </DigitalsSheet>
  );
}

/** For who has a profile to show. */
function FurtherStep({ onReplace }: Pick<ReceivedNextStepProps, 'onReplace'>) {
  const session = useLoggedInSession();
  const { refreshSession } = useSessionContext();
  const router = useRouter();
  const [isAsking, setIsAsking] = useState(() => shouldShowWorkPreferencesPrompt(session));
  const [isHeads] = useState(() => Math.random() > 0.5);
  const [isFormOpen, , openForm, closeForm] = useToggleState(false);

  if (isAsking) {
    return (
      <>
        <NextStep
          body="Tell us what you're looking for and we can help match you with the best opportunities."
          button="Set Your Preferences"
          headline="Get Hired"
          onPress={openForm}
        />
        {isFormOpen ? (
          <WorkPreferencesFormModal
            account={session}
            onClose={() => {
              void refreshSession();
              setIsAsking(false);
              onReplace();
              closeForm();
            }}
          />
        ) : null}
      </>
    );
  }
  return isHeads ? (
    <NextStep
      body="Love and comment on the work of other artists to help build a vibrant community."
      button="View Trending Work"
      headline={'Grow your following,\nshare the love'}
      onPress={() => router.navigate({ routeName: 'feed' })}
    />
  ) : (
    <NextStep
      body={'Thousands of talented professionals are\nwaiting to connect with you'}
      button="Find People to Connect With"
      headline={'Make connections,\nget discovered'}
      onPress={() => router.navigate({ routeName: 'discover' })}
    />
  );
}

const styles = StyleSheet.create({
  headline: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    width: HEADLINE_WIDTH,
    height: 37,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  panel: { alignItems: 'center', paddingTop: 35 },
  link: { padding: 15 },
  nextStep: { marginTop: 40 },
  missingPhotos: { alignItems: 'center', paddingHorizontal: 15, paddingBottom: 80 },
});
