import type { OptionDraft } from './optionDraft';

/** What each part of the form takes. */
export interface OptionSectionProps {
  readonly draft: OptionDraft;
  /** The member changed something. */
  readonly onChange: (changes: Partial<OptionDraft>) => void;
}
