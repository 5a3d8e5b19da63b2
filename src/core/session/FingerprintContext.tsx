import { createContext, useContext, useState, type ReactNode } from 'react';

import { InvariantError } from '@/core/errors';

import { loadAndGetFingerprintData, type FingerprintData } from './session';
import { useLoginSessionAgentDataChecker } from './useLoginSessionAgentDataChecker';

export interface FingerprintContextValue {
  readonly getFingerprintData: (options?: { useCache?: boolean }) => Promise<FingerprintData | null>;
}

export const FingerprintContext = createContext<FingerprintContextValue | null>(null);

export function FingerprintContextProvider({ children }: { children: ReactNode }) {
  const [value] = useState(createFingerprintSource);
  useLoginSessionAgentDataChecker(value.getFingerprintData);
  return <FingerprintContext value={value}>{children}</FingerprintContext>;
}

export function useFingerprintContext(): FingerprintContextValue {
  const value = useContext(FingerprintContext);
  if (!value) throw new InvariantError('Missing fingerprint context');
  return value;
}

/** One load serves everybody until somebody asks for a fresh one. */
function createFingerprintSource(): FingerprintContextValue {
  let held: Promise<FingerprintData | null> | undefined;

  return {
    getFingerprintData({ useCache = true } = {}) {
      if (!useCache || !held) held = loadAndGetFingerprintData();
      return held;
    },
  };
}
