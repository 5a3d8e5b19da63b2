import isDeepEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useAccountChange } from '@/core/session/accountChanges';
import { t } from '@/core/texts/translations';
import type { ModelDigitalShotType } from '@/core/vocabulary/enums';
import type { AttachmentUpload } from '@/domain/messages/attachmentUploads';
import type { Profile, ProfileModelDigital } from '@/domain/profile/profile';
import { fetchProfileModelDigitals } from '@/domain/profile/profileApi';
import { setAttachmentSensitiveContent } from '@/features/safety/sensitive-content/attachmentSensitiveContent';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';

import { addModelDigital, pollForSensitiveContent, removeModelDigital } from './modelDigitalsApi';

type Digitals = readonly ProfileModelDigital[];

interface DigitalsState {
  readonly digitals: Digitals;
  /** By the kind of change: each stays until one of its kind succeeds. */
  readonly errors: Readonly<Partial<Record<ChangeKind, Error | null>>>;
}

type ChangeKind = 'add' | 'remove' | 'refresh' | 'mark';

export interface DigitalsEditing {
  readonly forProfile: Pick<Profile, 'id' | 'slug'>;
  readonly initialDigitals?: Digitals;
  /**
   * Called if there was any change and a digital is left, once the editor is closed; again for a film that only arrives
   * then.
   */
  readonly onFinished?: () => void;
}

/** The digitals of a model, and the changes to them; each ends with what the service has then, on every view. */
export function useEditModelDigitals(editing: DigitalsEditing) {
  const { forProfile, initialDigitals } = editing;
  const apiClient = useApiClient();
  const changeAccount = useAccountChange({ profile: forProfile });
  const [state, setState] = useState<DigitalsState>({ digitals: initialDigitals ?? [], errors: {} });
  const [{ open, follow, ...changes }] = useState(() =>
    createChanges({ ...editing, apiClient, changeAccount, onChange: setState }),
  );
  const { refreshDigitals } = changes;
  useEffect(open, [open]);
  useEffect(() => follow(initialDigitals), [follow, initialDigitals]);
  const isUnknown = initialDigitals === undefined;
  useEffect(() => {
    if (isUnknown) void refreshDigitals();
  }, [isUnknown, refreshDigitals]);

  const { digitals, errors } = state;
  const error = errors.add ?? errors.remove ?? errors.refresh ?? errors.mark ?? null;
  return { digitals, error, ...changes };
}

interface ChangesParams extends DigitalsEditing {
  readonly apiClient: ApiClient;
  readonly changeAccount: ReturnType<typeof useAccountChange>;
  readonly onChange: (update: (state: DigitalsState) => DigitalsState) => void;
}

function createChanges({ apiClient, changeAccount, onChange, onFinished, ...editing }: ChangesParams) {
  const forProfileSlug = editing.forProfile.slug;
  let given = editing.initialDigitals;
  let known = given;
  let hasChanged = false;
  let isOpen = false;

  function finish() {
    if (isOpen || !hasChanged) return;
    hasChanged = false;
    if (known?.length) onFinished?.();
  }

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
    const read = () => fetchProfileModelDigitals(apiClient, { profileSlug: forProfileSlug });
    await attempt('refresh', () =>
      changeAccount(async () => {
        const digitals = await read();
        if (isDeepEqual(known, digitals)) return {};
        hasChanged ||= known !== undefined;
        known = digitals;
        onChange((state) => ({ ...state, digitals }));
        return { detail: { digitals } };
      }),
    );
    finish();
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
        finish();
      };
    },

    /** An editor that was closed may still have been sending a digital when this one opened. */
    follow: (digitals: Digitals | undefined) => {
      if (!digitals || isDeepEqual(given, digitals)) return;
      given = digitals;
      known = digitals;
      onChange((state) => ({ ...state, digitals }));
    },

    refreshDigitals,

    async addDigital(digital: {
      readonly shotType: ModelDigitalShotType;
      readonly uploadInfo: AttachmentUpload;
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

export type DigitalChanges = Omit<ReturnType<typeof useEditModelDigitals>, 'digitals' | 'error'>;
