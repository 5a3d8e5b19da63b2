import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';

import { InvariantError, isRecord } from '@/core/errors';
import { getValue, setValue } from '@/core/storage/storage';
import { shallowEqual } from '@/core/store/store';
import { reportError } from '@/core/tracking/reportError';

/** Unfinished behaviour that a device can switch on. */
type FeatureFlags = ReturnType<typeof parseFeatureFlags>;

interface FeatureFlagContextValue {
  readonly featureFlags: FeatureFlags;
  readonly setFeatureFlag: (name: keyof FeatureFlags, value: boolean) => void;
}

const STORAGE_KEY = 'pelgraFeatureFlags';

const FeatureFlagContext = createContext<FeatureFlagContextValue | null>(null);

export function parseFeatureFlags(value: unknown) {
  const stored = isRecord(value) ? value : {};
  return {
    experimentalFeeds: Boolean(stored.experimentalFeeds),
    issuesEditorials: Boolean(stored.issuesEditorials),
  };
}

/** Holds the device's flags. All are off until the stored ones have been read. */
export function FeatureFlagProvider({ children }: { children: ReactNode }) {
  const [featureFlags, setFeatureFlags] = useState(() => parseFeatureFlags(null));

  useEffect(() => {
    getValue(STORAGE_KEY)
      .then((value) => {
        const stored = parseFeatureFlags(value);
        setFeatureFlags((held) => (shallowEqual(held, stored) ? held : stored));
      })
      .catch((error: unknown) => {
        console.error('Error initializing feature flags', error);
        reportError(error);
      });
  }, []);

  const setFeatureFlag = (name: keyof FeatureFlags, value: boolean) => {
    const changed = { ...featureFlags, [name]: value };
    setFeatureFlags(changed);
    setValue(STORAGE_KEY, changed).catch((error: unknown) => {
      console.error('Failed to set feature flag', name, value, error);
    });
  };

  return (
    <FeatureFlagContext.Provider value={{ featureFlags, setFeatureFlag }}>
      {children}
    </FeatureFlagContext.Provider>
  );
}

export function useFeatureFlagContext(): FeatureFlagContextValue {
  const value = useContext(FeatureFlagContext);
  if (!value) throw new InvariantError('FeatureFlagContext not found');
  return value;
}

export function useFeatureFlag(name: keyof FeatureFlags): boolean {
  return useFeatureFlagContext().featureFlags[name];
}
