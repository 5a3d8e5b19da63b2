import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { ProfileSelectorButtons } from '@/features/people/ProfileSelectorButtons';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { NiceError } from '@/ui/loading/NiceError';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';

import { postJobWords } from '../postJobWords';

interface SelectProfileStepProps {
  readonly viewerSession: LoggedInSession;
  readonly error: Error | null;
  readonly loading: boolean;
  readonly onRetry: () => Promise<void>;
  readonly onSelectProfile: (profile: Profile) => void;
}

/** Asks members who act for somebody else whom the job is for. */
export function SelectProfileStep(props: SelectProfileStepProps) {
  return (
    <StartStepLayout>
      <ProfileChoice {...props} />
    </StartStepLayout>
  );
}

function ProfileChoice(props: SelectProfileStepProps) {
  const { viewerSession, error, loading, onRetry, onSelectProfile } = props;
  if (error) return <NiceError buttonLabel={t('retry')} error={error} onButtonPress={onRetry} />;
  if (loading) return <Spinner2 />;
  return (
    <View style={styles.choice}>
      <Text accessibilityRole="header" center size={18} weight={700}>
        {postJobWords.createPostAs}
      </Text>
      <ProfileSelectorButtons
        onSelect={onSelectProfile}
        orgPremiumText={postJobWords.postAsBusiness}
        personalBasicText={postJobWords.postAsYourself}
        viewerSession={viewerSession}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { width: '100%', maxWidth: 360, alignSelf: 'center', gap: 30 },
});
