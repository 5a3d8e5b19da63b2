import isDeepEqual from 'fast-deep-equal';

import type { LoggedInSession } from '@/core/session/session';

import { HiringStepFrame } from './ChoiceStep';
import { FrequencyStepContent } from './FrequencyStepContent';
import { BudgetStep, NextProjectStep, TypesStep } from './hiringQuestions';
import { getStepAfterFrequency, type HiringPreferencesWizardStep, type HiringVersion } from './hiringSteps';
import { useHiringPreferences } from './useHiringPreferences';

interface HiringPreferencesWizardProps {
  /** Of the profile whose preferences these are. */
  readonly account: Pick<LoggedInSession, 'profile' | 'detail'>;
  readonly version: HiringVersion;
  readonly step: HiringPreferencesWizardStep | null;
  /** Opens another question, from which the member can come back. */
  readonly onChangeStep: (step: HiringPreferencesWizardStep) => void;
  readonly onComplete: () => void;
}

/** Asks how a profile hires, one question at a time. Each answer is kept at once. */
export function HiringPreferencesWizard(props: HiringPreferencesWizardProps) {
  const { account, version, step, onChangeStep, onComplete } = props;
  const { preferences, save } = useHiringPreferences(account);

  switch (step) {
    case 'types':
      return (
        <TypesStep
          creativeTypes={preferences.creativeTypes}
          key="types"
          onAnswer={(creativeTypes) => {
            if (!isDeepEqual(creativeTypes, preferences.creativeTypes)) save({ creativeTypes });
            onChangeStep('budget');
          }}
        />
      );
    case 'budget':
      return (
        <BudgetStep
          detail={account.detail}
          key="budget"
          onAnswer={(budget) => {
            save(budget);
            if (version === 'long') onChangeStep('nextProject');
            else onComplete();
          }}
          preferences={preferences}
          version={version}
        />
      );
    case 'nextProject':
      return (
        <NextProjectStep
          key="nextProject"
          onAnswer={(nextProjectTimeframe) => {
            save({ nextProjectTimeframe });
            onComplete();
          }}
          timeframe={preferences.nextProjectTimeframe}
        />
      );
    default:
      return (
        <HiringStepFrame key="frequency">
          <FrequencyStepContent
            frequency={preferences.hiringFrequency}
            onUpdate={(hiringFrequency) => {
              save({ hiringFrequency });
              const next = getStepAfterFrequency(hiringFrequency, version);
              if (next) onChangeStep(next);
              else onComplete();
            }}
            version={version}
          />
        </HiringStepFrame>
      );
  }
}
