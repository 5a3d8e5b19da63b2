import isDeepEqual from 'fast-deep-equal';

import type { ApiClient } from '@/core/api/ApiClient';
import { normalizeError } from '@/core/errors';
import { isLastPage } from '@/core/requests/createPageLoader';
import type { RequestActions } from '@/core/requests/useRequestReducer';
import { getOwn } from '@/core/store/keyedRecord';
import type { Store } from '@/core/store/store';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';
import { addWorksToCollectionStoreState } from '@/domain/works/workCollectionStore';

import type { CollectionSource } from './sources/collectionSources';
import { worksAhead } from './worksAhead';

/** More than these are too many at once. */
const MOST_WORKS = 100;

type Subject = Pick<WorkCollectionFetchParams, 'collectionId' | 'extraParams' | 'excludeSensitiveContent'>;

interface PagerInputs {
  readonly apiClient: ApiClient;
  readonly source: CollectionSource;
  readonly subject: Subject;
  /** When the stored collection went out of date; a new time starts it again. */
  readonly invalidatedAt: number | null;
  readonly revalidate: boolean;
  readonly enabled: boolean;
  readonly initialLimit?: number;
  readonly limit?: number;
  /** Nothing was asked for since the last start. */
  readonly isIdle: boolean;
}

/** One way through a collection, from the first page on. */
interface Run {
  readonly subject: Subject;
  readonly invalidatedAt: number | null;
  /** Where the next page starts, and its size. */
  offset: number;
  limit: number;
  /** How far the works reach by now; some sources give more than they were asked for. */
  end: number;
  isComplete: boolean;
  /** The first page was asked for, or taken from the store. */
  hasBegun: boolean;
  inFlight: WorkCollectionFetchParams | null;
}

/**
 * Brings a collection into the store page by page, for one view. `follow` hears what the view wants whenever it was
 * drawn; `actions` tell the view how the requests fare.
 */
export function createWorkCollectionPager(store: Store, actions: RequestActions<true>) {
  let inputs: PagerInputs;
  let run: Run | undefined;
  /** The collection whose first page came through this view: with other parameters it is another list. */
  let ownId: string | undefined;

  /** A list that went out of date is fetched as far as it had come: a shorter one would not reach to the member's place. */
  const getFirstLimit = () => {
    const { subject, source, initialLimit, limit } = inputs;
    const stored = getOwn(store.getState().workCollectionsById, subject.collectionId);
    const lostCount = stored?.invalidatedAt ? (stored.slugs?.length ?? 0) : 0;
    return Math.max(initialLimit ?? limit ?? source.defaultInitialLimit, Math.min(lostCount, MOST_WORKS));
  };

  const startRun = () => {
    const { subject, invalidatedAt } = inputs;
    run = {
      subject,
      invalidatedAt,
      offset: 0,
      limit: getFirstLimit(),
      end: 0,
      isComplete: false,
      hasBegun: false,
      inFlight: null,
    };
    return run;
  };

  /** Goes on after the works that the store holds, if they are still good. */
  const takeStoredWorks = (current: Run): boolean => {
    const { collectionId, excludeSensitiveContent } = current.subject;
    const stored = getOwn(store.getState().workCollectionsById, collectionId);
    if (inputs.revalidate || collectionId === ownId || !stored?.slugs || stored.invalidatedAt) return false;
    if (stored.isWithoutSensitive && !excludeSensitiveContent) return false;
    current.offset = stored.slugs.length;
    current.end = stored.slugs.length;
    return true;
  };

  const land = (current: Run, { offset, limit }: WorkCollectionFetchParams, page: WorkCollectionPage) => {
    const position = Math.max(offset, current.end);
    // Works that were taken out of a page on the way still count as sent.
    const { works, excludedSensitiveWorks = 0, omittedWorks = 0 } = page;
    const count = works.length + excludedSensitiveWorks + omittedWorks;
    const complete = isLastPage({ ...page, data: works, count }, { offset, limit });
    store.setState((prevState) =>
      addWorksToCollectionStoreState({
        prevState,
        collectionId: current.subject.collectionId,
        newWorks: page.works,
        newEntries: page.entries,
        position,
        complete,
        reset: offset === 0,
        excludedSensitiveWorks: page.excludedSensitiveWorks,
        isWithoutSensitive: current.subject.excludeSensitiveContent,
      }),
    );
    current.offset = offset + limit;
    current.limit = inputs.limit ?? inputs.source.defaultLimit;
    current.end = position + page.works.length;
    current.isComplete = complete;
    current.inFlight = null;
  };

  const fetchPage = async () => {
    if (!run || run.inFlight || run.isComplete) return;
    const params = { ...run.subject, offset: run.offset, limit: run.limit };
    run.inFlight = params;
    // After a new start another request may be on its way; an equal one is answered as well.
    const getAnswered = () => (isDeepEqual(run?.inFlight, params) ? run : undefined);

    const arrived = worksAhead.takeArrived(params);
    if (!arrived) actions.start();
    try {
      const { source, apiClient } = inputs;
      const page = arrived ?? (await (worksAhead.take(params) ?? source.fetchWorks(apiClient, params)));
      const answered = getAnswered();
      if (!answered) return;
      land(answered, params, page);
      actions.success(true);
    } catch (error) {
      const answered = getAnswered();
      if (!answered) return;
      answered.inFlight = null;
      actions.fail(normalizeError(error));
    }
  };

  const follow = (next: PagerInputs) => {
    inputs = next;
    const isInvalidated = next.invalidatedAt !== null && next.invalidatedAt !== run?.invalidatedAt;
    const isSame = run && !isInvalidated && isDeepEqual(run.subject, next.subject);
    const current = run && isSame ? run : startRun();
    if (!next.isIdle) {
      if (!isSame) actions.reset(); // the view is drawn again, and the first page follows
      return;
    }
    if (!next.enabled) return;
    current.hasBegun = true;
    if (takeStoredWorks(current)) {
      actions.success(true);
      return;
    }
    ownId = current.subject.collectionId;
    void fetchPage();
  };

  const fetchMore = () => {
    // A grid without works asks at once; how the list begins is decided above.
    if (run?.hasBegun) void fetchPage();
  };

  return { follow, fetchMore };
}
