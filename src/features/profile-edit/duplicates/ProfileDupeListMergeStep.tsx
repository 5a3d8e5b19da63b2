import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { SmallProfileInfo } from '@/features/people/cards/SmallProfileInfo';
import type { ProfileDupe } from '@/features/profile/profileDupe';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { useTheme } from '@/ui/theme/themes';

import type { DupeListStepProps } from './dupeListParams';
import { MergeResults } from './MergeResults';
import { ProfileDupeListError } from './ProfileDupeListError';
import { useProfileMerge } from './useProfileMerge';

interface ProfileDupeListMergeStepProps extends DupeListStepProps {
  readonly session: LoggedInSession;
  /** In the order of choosing. */
  readonly selectedDupes: readonly ProfileDupe[];
  /** From here on the session and the duplicates change by what this step does. */
  readonly onStart: () => void;
  readonly onComplete: () => void;
  readonly onErrorContinue: () => void;
}

export function ProfileDupeListMergeStep(props: ProfileDupeListMergeStepProps) {
  const { session, selectedDupes, isSignup, navigating, onStart, onComplete, onSkip } = props;
  const { colors } = useTheme();
  const { req, merge, staysLoggedIn } = useProfileMerge({ session, selectedDupes, isSignup });

  if (req.error)
    return <ProfileDupeListError errorCode="mergeRequestFailed" onContinue={props.onErrorContinue} />;
  if (req.data) {
    return (
      <MergeResults
        navigating={navigating}
        onComplete={onComplete}
        owner={session.profile}
        preloadsGenres={isSignup && staysLoggedIn}
        results={req.data}
        selectedDupes={selectedDupes}
      />
    );
  }
  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          label={t('mergeProfiles')}
          loading={req.loading}
          onPress={() => {
            onStart();
            void merge();
          }}
          onSkip={onSkip}
          skipDisabled={req.loading}
          skipLabel={t(isSignup ? 'skip' : 'cancel')}
        />
      }
      buttonsPaddingBottom="small"
      canGoBack={req.loading ? false : undefined}
    >
      <StartStepHeading subtitle={t('readyToMergeProfilesDescription')} title={t('readyToMergeProfiles')} />
      <View style={styles.profiles}>
        {[session, ...selectedDupes].map(({ profile }) => (
          <SmallProfileInfo colors={colors} key={profile.slug} profile={profile} />
        ))}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ profiles: { gap: 10, marginTop: 30 } });
