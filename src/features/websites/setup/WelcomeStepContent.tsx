import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { mayChooseProfileSlug } from '@/domain/profile/suggestProfileSlug';
import { useRefocused } from '@/navigation/focus';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';

import { SlugChooser } from './SlugChooser';

interface WelcomeStepContentProps {
  readonly profileSession: LoggedInSession;
  readonly canGoBack: boolean;
  /** Both are told the new username, if there is one. */
  readonly onContinueSetup: (newSlug?: string) => void;
  readonly onComplete: (newSlug?: string) => void;
}

/** Who never chose a username does so now; everybody else is through. */
export function WelcomeStepContent(props: WelcomeStepContentProps) {
  const { profileSession, canGoBack, onContinueSetup, onComplete } = props;
  const { profile } = profileSession;
  const [mayChoose] = useState(() => mayChooseProfileSlug(profileSession));
  const [visitCount, setVisitCount] = useState(0);
  useRefocused(() => setVisitCount((count) => count + 1));

  return (
    <StartStepLayout
      buttons={mayChoose ? undefined : <ContinueButton onPress={() => onComplete()} />}
      canGoBack={canGoBack}
      contentAlign="top"
      key={visitCount}
      slideDirection="up"
    >
      <SlideIn amount={20} direction="up" duration={400}>
        <View style={styles.content}>
          <Text accessibilityRole="header" center size={34} weight={700}>
            {t('welcomeTo')}
          </Text>
          {mayChoose ? (
            <SlugChooser
              onContinue={profile.profileType === 'creative' ? onContinueSetup : onComplete}
              session={profileSession}
            />
          ) : null}
        </View>
      </SlideIn>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { gap: 30, paddingTop: 20 } });
