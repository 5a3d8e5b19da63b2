import { NavigationContext } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react';
import type { ContextType } from 'react';

import { type NotificationMessage, passesInAppNotificationFilters } from '@/core/push/inAppNotifications';

import { ana, createSession } from '../../../test/members';
import { PretendApi } from '../../../test/PretendApi';
import { renderInApp } from '../../../test/renderInApp';
import { isProfileReviewUnseen } from './profileReviewNews';
import { useProfileReviewNotificationFilter } from './useProfileReviewNotificationFilter';

const SESSION = 'GET /v2/app-session';
const approval = { notificationType: 'profile_approved', toProfileId: ana.id, fromProfile: {} };
const tell = () =>
  passesInAppNotificationFilters({
    request: { content: { data: approval } },
  } as unknown as NotificationMessage);

function BusyScreen() {
  useProfileReviewNotificationFilter();
  return null;
}

function openBusyScreen({ isFocused }: { readonly isFocused: boolean }) {
  const apiClient = new PretendApi().on(SESSION, { session: [createSession()] });
  const navigation = { isFocused: () => isFocused, addListener: () => () => {} };
  renderInApp(
    <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
      <BusyScreen />
    </NavigationContext>,
    { apiClient },
  );
  return apiClient;
}

test('an approval disturbs nobody in a busy screen, and counts at once', async () => {
  const apiClient = openBusyScreen({ isFocused: true });
  expect(tell()).toBe(false);
  await waitFor(() => expect(apiClient.received(SESSION)).toHaveLength(1));
  expect(await isProfileReviewUnseen(ana.id)).toBe(true);
});

test('a busy screen that others cover keeps nothing from them', async () => {
  openBusyScreen({ isFocused: false });
  await act(async () => {});
  expect(tell()).toBe(true);
});
