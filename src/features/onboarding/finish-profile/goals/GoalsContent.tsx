import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { applyListChanges } from '@/core/requests/applyListChanges';
import { sendWish } from '@/core/requests/sendWish';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { fetchProfileGoals } from '@/domain/profile/profileApi';
import { updateProfileGoals } from '@/domain/profile/profileEditApi';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { GoalOptionList } from './GoalOptionList';

interface GoalsContentProps {
  readonly viewerSession: LoggedInSession;
  readonly isLeaving?: boolean;
  readonly onContinue: () => void;
}

export function GoalsContent({ viewerSession, isLeaving = false, onContinue }: GoalsContentProps) {
  const { slug } = viewerSession.profile;
  const apiClient = useApiClient();
  const { req } = useFetcher(fetchProfileGoals, { slug });
  const [chosen, setChosen] = useState<readonly string[] | null>(null);
  /** Those that were ticked or unticked here, also before the member went on and came back. */
  const [touched, setTouched] = useState<readonly string[]>([]);
  const [otherGoals, setOtherGoals] = useState<string | null>(null);
  const goals = chosen ?? req.data ?? (req.error ? [] : null);

  /** Those that were chosen elsewhere meanwhile stay. */
  async function saveGoals(latest: readonly string[]) {
    const stored = await fetchProfileGoals(apiClient, { slug });
    const before = getDifference(latest, touched); // what wasn't touched counts as known
    await updateProfileGoals(apiClient, { slug, goals: applyListChanges(stored, before, latest) });
  }

  function goOn() {
    if (otherGoals) {
      void trackEvent(viewerSession, { type: 'addedOtherGoals', data: { goals: otherGoals } });
    }
    if (chosen) void sendWish(`goals/${slug}`, { send: () => saveGoals(chosen) });
    const data = { goalCount: goals?.length ?? 0, otherGoals: Boolean(otherGoals) };
    void trackEvent(viewerSession, { type: 'selectedGoals', data });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={!goals?.length && !otherGoals}
          loading={isLeaving}
          onPress={goOn}
          onSkip={goOn}
          skipDisabled={Boolean(goals?.length) || isLeaving}
          skipLabel={t('skip')}
        />
      }
      canGoBack
      isBusy={isLeaving}
    >
      {goals ? (
        <>
          <StartStepHeading title={t('goalsQuestion')} />
          <View style={styles.goals}>
            <GoalOptionList
              onChange={(next) => {
                setChosen(next);
                setTouched([...touched, ...getDifference(goals, next)]);
              }}
              onChangeOtherGoals={setOtherGoals}
              otherGoals={otherGoals}
              selectedGoals={goals}
            />
          </View>
        </>
      ) : (
        <Spinner2 timeout={1000} />
      )}
    </StartStepLayout>
  );
}

/** What is in only one of them. */
const getDifference = (a: readonly string[], b: readonly string[]) =>
  [...a, ...b].filter((goal) => a.includes(goal) !== b.includes(goal));

const styles = StyleSheet.create({ goals: { marginTop: 30 } });
