import { createContext, useContext } from 'react';

import { InvariantError } from '@/core/errors';
import type { RequestState } from '@/core/requests/useRequestReducer';
import type { LoggedInSession } from '@/core/session/session';

/** Photos on their way into a portfolio, as a whole. Nobody else sees them until they are posted. */
interface AddPortfolioWork {
  /** Whose portfolio it is, with its private side. */
  readonly forProfileSession: LoggedInSession;
  /** The genre from which the member came here. */
  readonly contextualContentCategorySlug: string | null;
  /** After a successful post it stays loading: the owner leaves, or starts anew. */
  readonly postState: RequestState<null>;
  readonly failedItemCount: number;
  /** Failed ones included. */
  readonly incompleteItemCount: number;
  readonly uploadingItemCount: number;
  readonly hasUnsavedChanges: boolean;
  readonly readyToPost: boolean;
  /** Shows all photos to everyone. Gives an error when that did not happen, also when the member turned back. */
  readonly post: () => Promise<Error | null | undefined>;
}

export const AddPortfolioWorkContext = createContext<AddPortfolioWork | null>(null);

export function useAddPortfolioWorkContext(): AddPortfolioWork {
  const value = useContext(AddPortfolioWorkContext);
  if (!value) throw new InvariantError('Missing add portfolio work context');
  return value;
}
