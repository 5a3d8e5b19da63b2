import { isUnanswered } from '@/core/api/ApiError';
import { normalizeError } from '@/core/errors';
import { reportError } from '@/core/tracking/reportError';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

/** How to send what the screen shows already. */
export interface Wish<TId = string> {
  /** The request. It does no harm twice: an answer may get lost. */
  readonly send: (ids: readonly TId[]) => Promise<unknown>;
  /** Not called once the member wants something else. */
  readonly onSent?: (ids: readonly TId[]) => void;
  /** The service said no: here the change is taken back and the member told. Without it, the error is reported. */
  readonly onRefused?: (error: Error, ids: readonly TId[]) => void;
}

/** By thing: the last wish about it, and what settles with its latest request. */
const lastWishes = new Map<string, unknown>();
const requests = new Map<string, Promise<void>>();

/**
 * Sends what a member wants of one thing, such as `love/${slug}`. Each thing has one request at a time under way, and
 * only the last wish follows it. Where the service did not answer, it is asked again, until the member wants something
 * else or leaves. Resolves when the first request is over, and never fails.
 */
export function sendWish(thing: string, wish: Wish): Promise<void> {
  return startWish(new Map([[thing, thing]]), wish);
}

/** The same for several things of a kind in one request. */
export function sendWishes<TId extends string | number>(
  kind: string,
  ids: readonly TId[],
  wish: Wish<TId>,
): Promise<void> {
  return startWish(new Map(ids.map((id) => [`${kind}/${id}`, id])), wish);
}

/** A member leaves: what they still wish must not reach the service in the name of the next one. */
export function forgetWishes() {
  lastWishes.clear();
  requests.clear();
}

function startWish<TId>(idsByThing: ReadonlyMap<string, TId>, wish: Wish<TId>): Promise<void> {
  for (const thing of idsByThing.keys()) lastWishes.set(thing, wish);
  /** Those of which nothing else is wanted by now. */
  const getThings = () => [...idsByThing.keys()].filter((thing) => lastWishes.get(thing) === wish);
  const getIds = () => getThings().map((thing) => idsByThing.get(thing)!);

  async function send(pauseMs: number) {
    if (getIds().length === 0) return;
    const error = await wish.send(getIds()).then(() => null, normalizeError);
    const ids = getIds();
    if (ids.length === 0) return;

    if (!error) wish.onSent?.(ids);
    else if (isUnanswered(error)) {
      setTimeout(() => void takeTurn(Math.min(2 * pauseMs, LONGEST_PAUSE_MS)), pauseMs);
    } else if (wish.onRefused) wish.onRefused(error, ids);
    else reportError(error);
  }

  function takeTurn(pauseMs: number): Promise<void> {
    const things = getThings();
    const turn = Promise.all(things.flatMap((thing) => requests.get(thing) ?? []))
      .then(() => send(pauseMs))
      .catch(reportError);
    for (const thing of things) requests.set(thing, turn);
    return turn;
  }
  return takeTurn(FIRST_PAUSE_MS);
}
