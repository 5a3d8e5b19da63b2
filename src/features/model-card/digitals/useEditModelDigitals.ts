import isDeepEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { getOwn } from '@/core/store/keyedRecord';
import { updateProfilesBySlugStoreState } from '@/core/store/profileStore';
import { type Store, useStore } from '@/core/store/store';
import type { StoreState } from '@/core/store/storeState';
import { t } from '@/core/texts/translations';
import type { ModelDigitalShotType } from '@/core/vocabulary/enums';
import type { ProfileModelDigital } from '@/features/profile/profile';
import { fetchProfileModelDigitals } from '@/features/profile/profileApi';
import { setAttachmentSensitiveContent } from '@/features/safety/sensitive-content/attachmentSensitiveContent';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import {
  addModelDigital,
  type DigitalUpload,
  pollForSensitiveContent,
  removeModelDigital,
} from './modelDigitalsApi';

type Digitals = readonly ProfileModelDigital[];

interface DigitalsState {
  readonly digitals: Digitals;
  /** By the kind of change: each stays until one of its kind succeeds. */
  readonly errors: Readonly<Partial<Record<ChangeKind, Error | null>>>;
}

type ChangeKind = 'add' | 'remove' | 'refresh' | 'mark';

/** The digitals of a model, and the changes to them; each ends with what the service has then. */
export function useEditModelDigitals(forProfileSlug: string, initialDigitals?: Digitals) {
  const apiClient = useApiClient();
  const [state, setState] = useState<DigitalsState>({ digitals: initialDigitals ?? [], errors: {} });
  const store = useStore();
  const [{ open, ...changes }] = useState(() =>
    createChanges({ apiClient, store, forProfileSlug, onChange: setState }),
  );
  const { refreshDigitals } = changes;
  useEffect(open, [open]);
  const isUnknown = initialDigitals === undefined;
  useEffect(() => {
    if (isUnknown) void refreshDigitals();
  }, [isUnknown, refreshDigitals]);

  const { digitals, errors } = state;
  const error = errors.add ?? errors.remove ?? errors.refresh ?? errors.mark ?? null;
  return { digitals, error, ...changes };
}

interface ChangesParams {
  readonly apiClient: ApiClient;
  readonly store: Store;
  readonly forProfileSlug: string;
  readonly onChange: (update: (state: DigitalsState) => DigitalsState) => void;
}

function createChanges({ apiClient, store, forProfileSlug, onChange }: ChangesParams) {
  let lastRefresh = 0;
  let isOpen = false;

  /** Null after a failure, which the editor shows. */
  async function attempt<Result>(kind: ChangeKind, change: () => Promise<Result>): Promise<Result | null> {
    const setError = (error: Error | null) =>
      onChange((state) => ({ ...state, errors: { ...state.errors, [kind]: error } }));
    try {
      const result = await change();
      setError(null);
      return result;
    } catch (error) {
      setError(normalizeError(error));
      return null;
    }
  }

  async function refreshDigitals() {
    const refresh = (lastRefresh += 1);
    await attempt('refresh', async () => {
      const digitals = await fetchProfileModelDigitals(apiClient, { profileSlug: forProfileSlug });
      if (refresh !== lastRefresh) return;
      // Whoever closed the editor while a film was on its way has read the card again before it came.
      if (!isOpen) store.setState((state) => showOnCard(state, forProfileSlug, digitals));
      // The same list as before is no change: whoever hears of one may ask staff for another look.
      onChange((state) => (isDeepEqual(state.digitals, digitals) ? state : { ...state, digitals }));
    });
  }

  /** The service may mark a new picture only after a while; the mark has to show then. */
  async function showMark({ attachment }: ProfileModelDigital) {
    if (!attachment) return;
    const { hasSensitiveContent } = await pollForSensitiveContent(apiClient, attachment);
    if (hasSensitiveContent) await refreshDigitals();
  }

  return {
    /** Gives what ends the editing. */
    open: () => {
      isOpen = true;
      return () => {
        isOpen = false;
      };
    },

    refreshDigitals,

    async addDigital(digital: {
      readonly shotType: ModelDigitalShotType;
      readonly uploadInfo: DigitalUpload;
    }): Promise<ProfileModelDigital | null> {
      const added = await attempt('add', () => addModelDigital(apiClient, { forProfileSlug, ...digital }));
      if (!added) return null;
      showMark(added).catch(() => undefined); // the picture is there all the same
      await refreshDigitals();
      return added;
    },

    async removeDigital({ shotType }: ProfileModelDigital) {
      await attempt('remove', async () => {
        await removeModelDigital(apiClient, { forProfileSlug, shotType });
        await refreshDigitals();
      });
    },

    async setHasSensitiveContent({ attachment }: ProfileModelDigital, hasSensitiveContent: boolean) {
      if (!attachment) return;
      await attempt('mark', async () => {
        const mark = { attachmentId: attachment.id, hasSensitiveContent };
        await setAttachmentSensitiveContent(apiClient, mark);
        showActionFeedback({ type: 'info', message: t('digitalUpdated') });
        await refreshDigitals();
      });
    },
  };
}

function showOnCard(state: StoreState, slug: string, digitals: Digitals) {
  const profile = getOwn(state.profilesBySlug, slug);
  const changed = profile?.detail ? [{ ...profile, detail: { ...profile.detail, digitals } }] : [];
  return updateProfilesBySlugStoreState(state, changed);
}

export type DigitalChanges = Omit<ReturnType<typeof useEditModelDigitals>, 'digitals' | 'error'>;
