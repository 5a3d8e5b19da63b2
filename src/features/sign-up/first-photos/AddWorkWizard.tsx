import type { ReactNode } from 'react';

import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { AddPortfolioWorkProvider } from '@/features/add-work/add/AddPortfolioWorkProvider';
import type { PostOptions } from '@/features/add-work/add/usePostPortfolioWork';
import { WaitingStep } from '@/ui/steps/WaitingStep';

import { StartAddWorkContent } from './StartAddWorkContent';

export interface AddWorkStep {
  readonly viewerSession: LoggedInSession;
  /** Whose photos they are, when it is an organisation that the member represents. */
  readonly org: Profile | null;
  /** The step is over, and the next one on its way. */
  readonly navigating: boolean;
  /** The member wanted to leave the photos for later, and hears what that means. */
  readonly skipped: boolean;
  /** In place of the usual picture and heading. */
  readonly missingPhotosContent?: ReactNode;
  readonly onContinue: () => void;
  readonly onSkip: () => void;
}

interface AddWorkWizardProps extends AddWorkStep, PostOptions {
  readonly forProfileSlug: string;
  /** A new one takes a fresh look at the profile; photos on their way stay. */
  readonly renderKey: number;
}

/** Asks for the first photos of a profile, as a step of a wizard. */
export function AddWorkWizard(props: AddWorkWizardProps) {
  const { forProfileSlug, renderKey, source, onPostComplete, onPostError, ...step } = props;
  return (
    <AddPortfolioWorkProvider
      forProfileSlug={forProfileSlug}
      onPostComplete={onPostComplete}
      onPostError={onPostError}
      placeholder={<WaitingStep canGoBack />}
      source={source}
    >
      <StartAddWorkContent {...step} key={renderKey} />
    </AddPortfolioWorkProvider>
  );
}
