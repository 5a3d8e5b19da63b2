import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';

import type { RepByOrgPushNotificationSetting } from '@/domain/profile/accountApi';
import type { EmailSetting, Profile } from '@/domain/profile/profile';
import { NotificationContext, type NotificationContextValue } from '@/member/news/NotificationProvider';

import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { NotificationSettings } from './NotificationSettings';

const PUSH = '/v2/profiles/ana/push-notification-settings';
const DIGEST = '/v2/profiles/ana/job-post-digest';
const publisher = { profileType: 'organization', organizationAccountType: 'publisher' } as const;
const emailSettings: EmailSetting[] = [
  { id: 1, notificationType: 'from_the_future', intervalType: 'daily' },
  { id: 2, notificationType: 'submission', intervalType: 'always' },
  { id: 3, notificationType: 'job_post_activity', intervalType: 'immediately' },
  { id: 4, notificationType: 'marketing', intervalType: 'always' },
];

interface Viewer {
  readonly profile?: Partial<Profile>;
  readonly teams?: readonly RepByOrgPushNotificationSetting[];
  readonly isAdmin?: boolean;
}

function setUp({ profile = {}, teams = [], isAdmin = false }: Viewer = {}) {
  const apiClient = new PretendApi()
    .on(`GET ${PUSH}`, {
      pushNotificationSetting: [
        { id: 5, notificationType: 'love', enabled: true },
        { id: 6, notificationType: 'job_post_opened_admin', enabled: true },
      ],
    })
    .on(`GET ${DIGEST}`, {
      profileJobPostDigest: [{ digestSendIntervalHours: 6, emailEnabled: false, pushEnabled: false }],
    })
    .on('GET /v2/profiles/ana/rep-push-notification-settings', { repByOrgPushNotificationSetting: teams })
    .on(`POST ${DIGEST}/push`, {})
    .on('POST /v2/profiles/ana/email-settings', {});
  const session = createSession(profile);
  const managedReps = teams.map(({ repRecord, managedProfile }) => ({ ...repRecord, managedProfile }));
  const refreshPushNotificationSettings = vi.fn();
  const getSettings = (known = emailSettings) => (
    <NotificationContext
      value={{ infoBySlug: {}, refreshPushNotificationSettings } as unknown as NotificationContextValue}
    >
      <NotificationSettings
        isAdmin={isAdmin}
        onRefresh={() => {}}
        session={{
          ...session,
          detail: { managedReps },
          account: { ...session.account, emailSettings: known },
        }}
      />
    </NotificationContext>
  );
  const { rerender } = renderInApp(getSettings(), { apiClient });
  const load = (known: EmailSetting[]) => rerender(getSettings(known));
  return { apiClient, refreshPushNotificationSettings, load };
}

const switchTab = () => fireEvent.click(screen.getByLabelText('Push'));

const NEWS = 'News and tips from Pelgra';
const JOBS = 'Activity on your jobs and applications';
const SUBMISSIONS = 'Submissions';
const UNKNOWN = 'from_the_future';

test.each([
  { who: 'a member', mails: [NEWS, JOBS, SUBMISSIONS, UNKNOWN] },
  { who: 'a magazine', profile: publisher, mails: [JOBS, UNKNOWN] },
  {
    who: 'a magazine, to our team',
    profile: publisher,
    isAdmin: true,
    mails: [NEWS, JOBS, SUBMISSIONS, UNKNOWN],
  },
])('the mails of $who', async ({ mails, ...options }) => {
  setUp(options);
  const shown = await screen.findAllByRole('radiogroup');
  expect(shown.map((choice) => choice.getAttribute('aria-label'))).toEqual(mails);
});

test('a member wants no more mail about jobs', async () => {
  const { apiClient } = setUp();
  const jobs = screen.getByRole('radiogroup', { name: /^Activity on your jobs/ });
  fireEvent.click(within(jobs).getByText('Never'));
  await waitFor(() =>
    expect(apiClient.received('POST /v2/profiles/ana/email-settings')).toMatchObject([
      { intervalId: 3, interval: 'never' },
    ]),
  );
});

test('a push that could not be switched off stays off on the screen, and the member is told', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { apiClient, refreshPushNotificationSettings } = setUp();
  switchTab();
  apiClient.on(`POST ${PUSH}/5`, new Error('refused'));
  fireEvent.click(await screen.findByLabelText('Loves for your photos'));
  fireEvent.click(await screen.findByText('Dismiss'));
  expect(screen.queryByText('Dismiss')).toBeNull();
  expect(screen.getByLabelText('Loves for your photos').getAttribute('aria-checked')).toBe('false');
  expect(refreshPushNotificationSettings).not.toHaveBeenCalled();
  expect(screen.queryByLabelText('Opened jobs')).toBeNull(); // for our team only
});

test('a member who wants pushes about jobs says how often', async () => {
  const { apiClient } = setUp();
  switchTab();
  fireEvent.click(await screen.findByLabelText('Send Push Notifications'));
  await screen.findByText('4 per day');
  expect(apiClient.received(`POST ${DIGEST}/push`)).toEqual([{ enabled: true }]);
});

test('of two quick choices of how often mails come, the last one reaches the service last', async () => {
  const MAILS = 'POST /v2/profiles/ana/email-settings';
  const { apiClient } = setUp();
  const first = createDelayedAnswer();
  apiClient.on(MAILS, first.answer);
  const choices = within(screen.getByRole('radiogroup', { name: UNKNOWN }));
  fireEvent.click(choices.getByText('Weekly'));
  fireEvent.click(choices.getByText('Never'));
  await act(async () => {});
  expect(apiClient.received(MAILS)).toMatchObject([{ interval: 'weekly' }]); // else the two may change places on their way
  first.resolve({});
  await waitFor(() => expect(apiClient.received(MAILS).at(-1)).toMatchObject({ interval: 'never' }));
});

test('who wants no more mail of a magazine leaves all else of their place in its team as it is', async () => {
  const repRecord = { id: 8, title: 'Editor', sendNotifications: true };
  const magazine = { ...ana, id: 9, slug: 'vogue', fullName: 'Vogue' };
  const { apiClient } = setUp({ teams: [{ repRecord, managedProfile: magazine, settings: [] }] });
  apiClient.on('POST /v2/reps/8', {});
  await screen.findByText('Vogue');
  fireEvent.click(screen.getAllByLabelText('Send Email Notifications').at(-1)!);
  await waitFor(() => expect(apiClient.received('POST /v2/reps/8')).toEqual([{ sendNotifications: false }]));
});

test('what was chosen on another phone shows, and a choice stands while the member looks at the other tab', async () => {
  const { apiClient, load } = setUp();
  const [mail, digest] = [createDelayedAnswer(), createDelayedAnswer()];
  apiClient.on('POST /v2/profiles/ana/email-settings', mail.answer).on(`POST ${DIGEST}/email`, digest.answer);
  const readChoice = (name: string) =>
    within(screen.getByRole('radiogroup', { name })).getByRole('radio', { checked: true }).textContent;
  load(emailSettings.map((setting) => ({ ...setting, intervalType: 'never' })));
  expect(readChoice(NEWS)).toBe('No Thanks');

  fireEvent.click(within(screen.getByRole('radiogroup', { name: UNKNOWN })).getByText('Weekly'));
  fireEvent.click(await screen.findByLabelText('Send Email Notifications'));
  for (const _tab of ['push', 'email']) switchTab();
  expect(readChoice(UNKNOWN)).toBe('Weekly');

  apiClient.on(`GET ${DIGEST}`, { profileJobPostDigest: [{ emailEnabled: true, pushEnabled: false }] });
  digest.resolve({});
  const jobs = await screen.findByLabelText('Send Email Notifications');
  expect(jobs.getAttribute('aria-checked')).toBe('true');
});
