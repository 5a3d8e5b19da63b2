import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getJobBoardRoute } from '@/navigation/routeHelpers';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { postJobWords } from '../postJobWords';

interface ErrorStepProps {
  readonly error: string;
  /** What the member can do about it. */
  readonly buttonContent?: ReactNode;
}

/** Says why there is no way on. */
export function ErrorStep({ error, buttonContent }: ErrorStepProps) {
  return (
    <StartStepLayout>
      <View style={styles.content}>
        <StartStepHeading title={error} />
        <View style={styles.buttons}>
          {buttonContent}
          <ButtonLink buttonStyle="outline" {...getJobBoardRoute({ refreshKey: null })}>
            {postJobWords.viewJobBoard}
          </ButtonLink>
        </View>
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ content: { gap: 30 }, buttons: { gap: 10 } });
