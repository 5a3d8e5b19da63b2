import { ApiError, isUnanswered } from '@/core/api/ApiError';
import { noteChange } from '@/core/requests/changes';
import { t } from '@/core/texts/translations';

interface Decision<TState> {
  /** Names it for its changes. */
  readonly thing: string;
  /** How the thing stood when staff made up their mind. */
  readonly seen: TState;
  /** What the decision makes of it. */
  readonly wanted: TState;
  /** It says more than that: a colleague who came to the same has not done all of it. */
  readonly saysMore?: boolean;
  readonly read: () => Promise<TState>;
  readonly send: () => Promise<unknown>;
}

/** For so long a view may not have heard of what its own member decided. */
const NEWS_MS = 60_000;

/** What was decided here last, by thing. */
const ownDecisions = new Map<string, { readonly state: unknown; readonly time: number }>();

/**
 * Sends what staff decided, unless a colleague was faster: the member has heard of that, and must not read the opposite a
 * moment later. Then it fails as a refusal does, and whatever shows the thing reads it again.
 */
export async function decideAsSeen<TState>(decision: Decision<TState>) {
  const { thing, seen, wanted, saysMore = false, read, send } = decision;
  const current = await read();
  if (current !== seen) noteChange(thing);
  if (current === wanted && current !== seen && !saysMore) return; // by a colleague, or by a try whose answer got lost
  if (current !== seen && !isOwnDecision(thing, current)) throw createRefusal(t('decidedMeanwhile'));
  const noteOwn = () => ownDecisions.set(thing, { state: wanted, time: Date.now() });
  try {
    await send();
    noteOwn();
  } catch (error) {
    if (isUnanswered(error)) noteOwn(); // it may have been taken all the same
    throw error;
  }
}

function isOwnDecision(thing: string, state: unknown): boolean {
  const own = ownDecisions.get(thing);
  return own !== undefined && own.state === state && Date.now() - own.time < NEWS_MS;
}

export const createRefusal = (message: string) =>
  new ApiError(undefined, { status: 'userError', payload: [], data: { message } }, { url: '' });
