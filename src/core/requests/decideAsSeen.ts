import { ApiError } from '@/core/api/ApiError';
import { noteChange } from '@/core/requests/changes';
import { t } from '@/core/texts/translations';

interface Decision<TState> {
  /** Names it for its changes. */
  readonly thing: string;
  /** How the thing stood when staff made up their mind. */
  readonly seen: TState;
  /** What the decision makes of it. */
  readonly wanted: TState;
  readonly read: () => Promise<TState>;
  readonly send: () => Promise<unknown>;
}

/**
 * Sends what staff decided, unless a colleague was faster: the member has heard of that, and must not read the opposite a
 * moment later. Then it fails as a refusal does, and whatever shows the thing reads it again.
 */
export async function decideAsSeen<TState>({ thing, seen, wanted, read, send }: Decision<TState>) {
  const current = await read();
  if (current !== seen) noteChange(thing);
  if (current === wanted && current !== seen) return; // by a colleague, or by a try whose answer got lost
  if (current === seen) await send();
  else throw createRefusal(t('decidedMeanwhile'));
}

const createRefusal = (message: string) =>
  new ApiError(undefined, { status: 'userError', payload: [], data: { message } }, { url: '' });
