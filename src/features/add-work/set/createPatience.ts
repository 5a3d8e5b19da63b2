import { ApiError, isUnanswered } from '@/core/api/ApiError';
import { pause } from '@/core/requests/pause';
import { onNetworkReturn } from '@/platform/network';

import { AddWorkError } from './AddWorkError';
import type { Flag } from './createFlag';

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 15_000;
/** A gateway that answers in the service's place may do so for ever, and large files cost the member money. */
const MOST_GATEWAY_ANSWERS = 5;

interface Patient {
  /** False once nobody wants the result any more. */
  readonly isWanted: () => boolean;
}

type Subscribe = (listener: () => void) => () => void;

/** Runs a task again whenever it failed for want of a connection. The first run has the number 0. */
export type KeepTrying = <TResult>(
  task: (attempt: number) => Promise<TResult>,
  options: Patient,
) => Promise<TResult>;

/**
 * A lost connection is no failure: what it stopped waits for the next one, and raises the flag meanwhile. `subscribe` tells
 * when somebody may have given up the task.
 */
export function createPatience(waiting: Flag, subscribe: Subscribe): KeepTrying {
  return async (run, { isWanted }) => {
    const task = Symbol();
    const onGivenUp: Subscribe = (listener) =>
      subscribe(() => {
        if (!isWanted()) listener();
      });
    let gatewayAnswers = 0;
    let pauseMs = FIRST_PAUSE_MS;
    try {
      for (let attempt = 0; ; attempt += 1) {
        try {
          return await run(attempt);
        } catch (error) {
          if (!isInterruption(error) || !isWanted()) throw error;
          if (!isFromGateway(error)) waiting.set(task, true);
          else if ((gatewayAnswers += 1) === MOST_GATEWAY_ANSWERS) throw error;
          await pause(pauseMs, onNetworkReturn, onGivenUp);
          if (!isWanted()) throw error;
          pauseMs = Math.min(2 * pauseMs, LONGEST_PAUSE_MS);
        }
      }
    } finally {
      waiting.set(task, false);
    }
  };
}

/** Nobody refused anything: the same request may well succeed later. */
export function isInterruption(error: unknown): boolean {
  return isUnanswered(getCause(error));
}

function isFromGateway(error: unknown): boolean {
  const cause = getCause(error);
  return cause instanceof ApiError && cause.response !== undefined;
}

const getCause = (error: unknown) => (error instanceof AddWorkError ? error.rootCause : error);
