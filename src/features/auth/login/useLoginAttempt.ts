import { useRef } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { LEAVING } from '@/core/requests/useSubmitRequest';
import { useRefocused } from '@/navigation/focus';

import { UnfinishedLoginError } from './loginFailures';

interface LoginAttemptOptions<Info> {
  /** Follows an accepted login, and leads to the next screen. */
  readonly onComplete: (info: Info) => Promise<void>;
  /** The member came back from there: the form is theirs again. */
  readonly onReturn: () => void;
}

/**
 * Takes a login or signup to its end. The service accepts some only once: when just what follows failed, the next attempt
 * with the same proof of who the member is goes on from there.
 */
export function useLoginAttempt<Info>({ onComplete, onReturn }: LoginAttemptOptions<Info>) {
  const acceptedRef = useRef<{ readonly proof: string; readonly info: Info } | null>(null);
  const isFinishedRef = useRef(false);
  useRefocused(() => {
    if (isFinishedRef.current) onReturn();
  });

  return async (proof: string, logIn: () => Promise<Info>) => {
    isFinishedRef.current = false;
    if (acceptedRef.current?.proof !== proof) acceptedRef.current = { proof, info: await logIn() };
    try {
      await onComplete(acceptedRef.current.info);
      isFinishedRef.current = true;
      return LEAVING;
    } catch (error) {
      // Without an answer the login may well stand; an answer that knows of none is the end of it.
      if (!(error instanceof ApiError)) acceptedRef.current = null;
      throw new UnfinishedLoginError('The login was accepted, but not finished', { cause: error });
    }
  };
}
