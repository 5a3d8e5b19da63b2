import { useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { change, readSettled } from '@/core/requests/changes';
import { useFetcher } from '@/core/requests/useFetcher';
import { useAccountChange } from '@/core/session/accountChanges';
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

export interface NotificationSettingsProps {
  /** The profile whose settings these are. */
  readonly session: LoggedInSession;
  /** Our team sees them all. */
  readonly isAdmin: boolean;
  readonly onRefresh: () => void;
}

/** All that a profile chose to be told, and the ways to change it. A change stands even if it could not be saved. */
export function useNotificationSettings({ session, isAdmin, onRefresh }: NotificationSettingsProps) {
  const { profile, detail, account } = session;
  const { slug } = profile;
  const { refreshPushNotificationSettings } = useNotificationContext(slug);
  const own = useFetcher(readPushSettings, { slug });
  const hasOrganisations = Boolean(detail.managedReps?.length);
  const organisations = useFetcher(readRepPushSettings, { slug }, { enabled: hasOrganisations });

  const changeAccount = useAccountChange(session);
  const [chosenIntervals, setChosenIntervals] = useState<ReadonlyMap<number, Interval>>(new Map());
  const [emailReq, sendEmail] = useSettingsActionSenderWithFeedback(
    (apiClient, { intervalId, interval }: { readonly intervalId: number; readonly interval: Interval }) =>
      changeAccount(async ({ account: latest }) => {
        await updateEmailIntervalSetting(apiClient, { slug, intervalId, interval });
        const changes = new Map([[intervalId, interval]]);
        return { account: { emailSettings: applyIntervals(latest.emailSettings ?? [], changes) } };
      }),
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
  const emailSettings = sortSettings(applyIntervals(account.emailSettings ?? [], chosenIntervals));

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

    changeEmail: async ({ id }: EmailSetting, interval: Interval) => {
      setChosenIntervals((chosen) => new Map(chosen).set(id, interval));
      await sendEmail({ intervalId: id, interval });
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
      changeEntry(id, ({ repRecord }) => ({ repRecord: { ...repRecord, sendNotifications } }));
      await sendRep({ repId: id, values: { sendNotifications } });
    },
  };
}

type Interval = EmailSetting['intervalType'];

const SETTINGS = 'notification-settings';

// Who leaves the page and comes back at once finds what they chose, also while it is on its way.
const readPushSettings: typeof getPushNotificationSettings = (apiClient, owner) =>
  readSettled(SETTINGS, () => getPushNotificationSettings(apiClient, owner));
const readRepPushSettings: typeof getRepPushNotificationSettings = (apiClient, owner) =>
  readSettled(SETTINGS, () => getRepPushNotificationSettings(apiClient, owner));

/** Of two quick choices the last one reaches the service last. */
const inTurn =
  <TSetting>(send: (apiClient: ApiClient, setting: TSetting) => Promise<void>) =>
  (apiClient: ApiClient, setting: TSetting) =>
    change(SETTINGS, () => send(apiClient, setting));

const applyIntervals = (settings: readonly EmailSetting[], chosen: ReadonlyMap<number, Interval>) =>
  settings.map((setting) => ({ ...setting, intervalType: chosen.get(setting.id) ?? setting.intervalType }));

const applyChoice = (settings: readonly PushNotificationSetting[], id: number, enabled: boolean) =>
  settings.map((setting) => (setting.id === id ? { ...setting, enabled } : setting));
