import { createUnseenCounts } from './notificationCounts';
import { sumUnseenCounts } from './useUnseenNotificationCounts';

const infoBySlug = {
  ana: {
    ...createUnseenCounts(null),
    unseenNotificationCount: 3,
    unseenPostedJobPostCount: 1,
    unseenAppliedJobPostCount: 4,
  },
  vela: {
    ...createUnseenCounts(null),
    unseenNotificationCount: 2,
    unseenSubmissionCount: 6,
    unseenPostedJobPostCount: 1,
  },
};

test('notifications add up over all profiles, jobs come from the own entry', () => {
  expect(sumUnseenCounts(infoBySlug, 'ana')).toEqual({
    totalUnseenNotificationCount: 5,
    totalUnseenConversationCount: 0,
    totalUnseenSubmissionCount: 6,
    totalUnseenPostedJobPostCount: 1,
    totalUnseenAppliedJobPostCount: 4,
    totalUnseenJobPostCount: 5,
  });
});

test.each([null, 'new-member', 'constructor'])(
  'without an entry of its own, %s has nothing unseen',
  (slug) => {
    expect(Object.values(sumUnseenCounts(infoBySlug, slug)).every((count) => count === 0)).toBe(true);
  },
);
