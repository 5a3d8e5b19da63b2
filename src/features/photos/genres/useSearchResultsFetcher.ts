import { normalizeError } from '@/core/errors';
import { type RequestState, useRequestReducer } from '@/core/requests/useRequestReducer';

import type { ContentCategorySuggestion } from './combineAndRankSuggestions';

const MAX_RESULTS = 20;

interface SearchedList {
  /** In ranked order, which the results keep. */
  readonly suggestions: readonly ContentCategorySuggestion[];
  readonly excludeSlugs?: readonly string[];
}

/** Searches a given list of genres by their labels. */
export function useSearchResultsFetcher(list: SearchedList): {
  readonly req: RequestState<readonly ContentCategorySuggestion[]>;
  readonly refresh: (text: string) => void;
} {
  const [req, actions] = useRequestReducer<readonly ContentCategorySuggestion[]>();

  const refresh = (text: string) => {
    actions.start();
    try {
      actions.success(searchSuggestions(list, text));
    } catch (error) {
      actions.fail(normalizeError(error));
    }
  };
  return { req, refresh };
}

function searchSuggestions({ suggestions, excludeSlugs = [] }: SearchedList, text: string) {
  const searched = text.trim().toLowerCase();
  return suggestions
    .filter(({ slug, label }) => label.toLowerCase().includes(searched) && !excludeSlugs.includes(slug))
    .slice(0, MAX_RESULTS);
}
