import type { CreditUpdate, NewCreditInput } from '../set/workSet';

/** What the member may do with the credits of a work. Each ends when it is stored, or fails towards the list. */
export interface CreditChanges {
  readonly onAdd?: (newCredit: NewCreditInput) => Promise<unknown>;
  readonly onUpdate?: (update: CreditUpdate) => Promise<unknown>;
  readonly onRemove?: (creditId: number) => Promise<unknown>;
}
