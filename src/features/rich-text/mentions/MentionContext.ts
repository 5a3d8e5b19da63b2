import { createContext } from 'react';

import type { Profile } from '@/domain/profile/profile';

interface MentionContextValue {
  /** Everyone credited on the work. */
  readonly teamProfiles: readonly Profile[];
  readonly commentAuthors: readonly Profile[];
  /** How much of the screen's lower end the input takes while a mention is typed. */
  readonly inputHeight?: number;
}

/** Who is close at hand for a mention in a comment. */
export const MentionContext = createContext<MentionContextValue | null>(null);
