import { useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { change } from '@/core/requests/changes';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import {
  getPushNotificationSettings,
  getRepPushNotificationSettings,
  type PushNotificationSetting,
  type RepByOrgPushNotificationSetting,
  updateEmailIntervalSetting,
  updatePushNotificationSetting,
  updateRep,
  updateRepPushNotificationSetting,
} from '@/domain/profile/accountApi';
import type { EmailSetting, Profile } from '@/domain/profile/profile';
import { canProfileSubmit } from '@/domain/profile/profileRules';
import { useNotificationContext } from '@/member/news/NotificationProvider';
import { useSettingsActionSenderWithFeedback } from '@/ui/dialogs/useSettingsActionSenderWithFeedback';

import { sortSettings } from './notificationTypes';

interface SettingsInputs {
  /** The profile whose settings these are. */
  readonly session: LoggedInSession;
  /** Our team sees them all. */
  readonly isAdmin: boolean;
  readonly onRefresh: () => void;
}

/** All that a profile chose to be told, and the ways to change it. A change stands even if it could not be saved. */
export function useNotificationSettings({ session, isAdmin, onRefresh }: SettingsInputs) {
  const { profile, detail, account } = session;
  const { slug } = profile;
  const { refreshPushNotificationSettings } = useNotificationContext(slug);
  const own = useFetcher(getPushNotificationSettings, { slug });
  const hasOrganisations = Boolean(detail.managedReps?.length);
  const organisations = useFetcher(getRepPushNotificationSettings, { slug }, { enabled: hasOrganisations });

  const [emailReq, sendEmail] = useSettingsActionSenderWithFeedback(
    inTurn(updateEmailIntervalSetting),
    null,
    null,
  );
  const [pushReq, sendPush] = useSettingsActionSenderWithFeedback(
    async (...setting: Parameters<typeof updatePushNotificationSetting>) => {
      await inTurn(updatePushNotificationSetting)(...setting);
      refreshPushNotificationSettings();
    },
    null,
    null,
  );
  const [repPushReq, sendRepPush] = useSettingsActionSenderWithFeedback(
    inTurn(updateRepPushNotificationSetting),
    null,
    null,
  );
  const [repReq, sendRep] = useSettingsActionSenderWithFeedback(inTurn(updateRep), null, null);
  const [dismissedError, setDismissedError] = useState<Error | null>(null);

  const isMeant = (owner: Profile) => (setting: { readonly notificationType: string }) =>
    isAdmin ||
    (setting.notificationType !== 'marketing' &&
      (setting.notificationType !== 'submission' || canProfileSubmit(owner)));
  const isPerson = profile.profileType !== 'organization';
  const emailSettings = sortSettings(account.emailSettings ?? []);

  const loadError = own.req.error
    ? { error: own.req.error, retry: own.refresh }
    : organisations.req.error
      ? { error: organisations.req.error, retry: organisations.refresh }
      : null;
  const saveError = [emailReq, pushReq, repPushReq, repReq]
    .map(({ error }) => error)
    .find((error) => error !== null && error !== dismissedError);

  function changeEntry(
    repId: number | undefined,
    getChanges: (entry: RepByOrgPushNotificationSetting) => Partial<RepByOrgPushNotificationSetting>,
  ) {
    organisations.actions.success((known) =>
      known?.map((entry) => (entry.repRecord.id === repId ? { ...entry, ...getChanges(entry) } : entry)),
    );
  }

  return {
    emailSettings: isPerson ? emailSettings : emailSettings.filter(isMeant(profile)),
    pushSettings: own.req.data && sortSettings(own.req.data),
    organisations: (organisations.req.data ?? []).map((entry) => ({
      ...entry,
      settings: sortSettings(entry.settings).filter(isMeant(entry.managedProfile)),
    })),
    loadError,
    saveError: saveError ?? null,
    dismissError: () => setDismissedError(saveError ?? null),

    changeEmail: async ({ id }: EmailSetting, interval: EmailSetting['intervalType']) => {
      await sendEmail({ slug, intervalId: id, interval });
      onRefresh();
    },
    changePush: async (setting: PushNotificationSetting, enabled: boolean) => {
      await sendPush({ slug, pushSettingId: setting.id, enabled });
      onRefresh();
      own.actions.success((known) => known && applyChoice(known, setting.id, enabled));
    },
    changeOrganisationPush: async (setting: PushNotificationSetting, enabled: boolean) => {
      await sendRepPush({ slug, pushSettingId: setting.id, enabled });
      changeEntry(setting.repId, ({ settings }) => ({
        settings: applyChoice(settings, setting.id, enabled),
      }));
    },
    changeOrganisationEmail: async (
      { repRecord: { id } }: RepByOrgPushNotificationSetting,
      sendNotifications: boolean,
    ) => {
      await sendRep({ repId: id, values: { sendNotifications } });
      changeEntry(id, ({ repRecord }) => ({ repRecord: { ...repRecord, sendNotifications } }));
    },
  };
}

/** Of two quick choices the last one reaches the service last. */
const inTurn =
  <TSetting>(send: (apiClient: ApiClient, setting: TSetting) => Promise<void>) =>
  (apiClient: ApiClient, setting: TSetting) =>
    change('notification-settings', () => send(apiClient, setting));

const applyChoice = (settings: readonly PushNotificationSetting[], id: number, enabled: boolean) =>
  settings.map((setting) => (setting.id === id ? { ...setting, enabled } : setting));
