import type { DeleteWizardInfo } from '../deleteRules';

export interface DeleteStepProps {
  readonly wizard: DeleteWizardInfo;
  readonly onContinue: () => void;
  /** The member has thought better of it. */
  readonly onLeave: () => void;
}
