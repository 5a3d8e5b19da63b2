import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Profile } from '@/domain/profile/profile';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobWords } from '../postJobWords';

interface Under18StepProps {
  readonly profile: Profile;
  /** In place of the way back to the profile. */
  readonly buttonContent?: ReactNode;
}

/** Minors post no jobs. */
export function Under18Step({ profile, buttonContent }: Under18StepProps) {
  return (
    <StartStepLayout>
      <View style={styles.content}>
        <StartStepHeading subtitle={postJobWords.mustBe18Text} title={postJobWords.mustBe18} />
        {buttonContent ?? (
          <ButtonLink buttonStyle="primary" {...getProfileRoute(profile.slug)}>
            {postJobWords.backToProfile}
          </ButtonLink>
        )}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { gap: 30 } });
