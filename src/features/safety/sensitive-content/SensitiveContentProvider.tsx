import { createContext, type ReactNode, use, useEffect, useState } from 'react';

import { InvariantError } from '@/core/errors';
import { getViewerProfile, isLoggedIn, type Session } from '@/core/session/session';
import { useSessionOrNull } from '@/core/session/SessionProvider';
import { getValue, setValue } from '@/core/storage/storage';

interface SensitiveContentContextValue {
  /** The member's choice for every item; null while it is not known yet, which counts as no. */
  readonly alwaysShowSensitive: boolean | null;
  readonly toggleAlwaysShowSensitive: () => void;
}

interface SensitiveContentState extends SensitiveContentContextValue {
  readonly isSensitive: boolean;
  /** The member has uncovered this item. */
  readonly showSensitive: boolean;
  /** Null while everything shows anyway. */
  readonly toggleShowSensitive: (() => void) | null;
}

const STORAGE_KEY = 'pelgraAlwaysShowSensitiveContent';
const REVEAL_MS = 3_600_000;

const SensitiveContentContext = createContext<SensitiveContentContextValue | null>(null);

/** Holds the choice to show sensitive content always. It stays on the device, whoever logs in. */
export function SensitiveContentProvider({ children }: { readonly children?: ReactNode }) {
  const session = useSessionOrNull();
  const [alwaysShowSensitive, setAlwaysShowSensitive] = useState(() => getSessionChoice(session));
  const isChoiceMissing = session !== null && alwaysShowSensitive === null;
  const memberId = getViewerProfile(session)?.id ?? null;

  // The next member has uncovered nothing yet.
  useEffect(() => () => revealTimes.clear(), [memberId]);

  useEffect(() => {
    if (!isChoiceMissing) return;
    void readStoredChoice().then((stored) => {
      // The member may have chosen in the meantime.
      setAlwaysShowSensitive((chosen) => chosen ?? stored);
    });
  }, [isChoiceMissing]);

  function toggleAlwaysShowSensitive() {
    const choice = !alwaysShowSensitive;
    setAlwaysShowSensitive(choice);
    setValue(STORAGE_KEY, choice).catch((error: unknown) =>
      console.log('Failed to set alwaysShowSensitive', choice, error),
    );
  }

  return (
    <SensitiveContentContext value={{ alwaysShowSensitive, toggleAlwaysShowSensitive }}>
      {children}
    </SensitiveContentContext>
  );
}

export function useSensitiveContentContext(): SensitiveContentContextValue {
  const value = use(SensitiveContentContext);
  if (!value) throw new InvariantError('Missing sensitive content context');
  return value;
}

/** When the member uncovered an item, by the item's key; it holds for every view of the item. */
const revealTimes = new Map<string, number>();

interface SensitiveItem {
  /** A work's slug or an attachment's uuid. */
  readonly key?: string | null;
  readonly hasSensitiveContent?: boolean | null;
}

/** Whether an item that may be sensitive is covered, and what uncovers it. */
export function useSensitiveContentState({
  key,
  hasSensitiveContent,
}: SensitiveItem = {}): SensitiveContentState {
  const { alwaysShowSensitive, toggleAlwaysShowSensitive } = useSensitiveContentContext();
  const [item, setItem] = useState(() => ({ key, isShown: isRevealed(key) }));
  // A view that turns to another item must not show it because of the last one.
  const current = item.key === key ? item : { key, isShown: isRevealed(key) };
  if (current !== item) setItem(current);

  function toggleShowSensitive() {
    if (!key) return;
    if (current.isShown) revealTimes.delete(key);
    else revealTimes.set(key, Date.now());
    setItem({ key, isShown: !current.isShown });
  }

  return {
    isSensitive: Boolean(hasSensitiveContent),
    showSensitive: current.isShown,
    toggleShowSensitive: alwaysShowSensitive ? null : toggleShowSensitive,
    alwaysShowSensitive,
    toggleAlwaysShowSensitive,
  };
}

function isRevealed(key: string | null | undefined): boolean {
  const time = key ? revealTimes.get(key) : undefined;
  return time !== undefined && Date.now() - time < REVEAL_MS;
}

function getSessionChoice(session: Session | null): boolean | null {
  if (!session) return null;
  if (!isLoggedIn(session)) return false;
  return session.account.alwaysShowSensitiveContent || null;
}

async function readStoredChoice(): Promise<boolean> {
  try {
    return (await getValue(STORAGE_KEY)) === true;
  } catch (error) {
    console.log('Failed to initialize sensitive content', error);
    return false;
  }
}
