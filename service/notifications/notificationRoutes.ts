import type { Notification } from '@/features/notifications/notification';

import { conversations } from '../messages/conversations';
import { isGone, type Member, members, toMember } from '../profile/members';
import { getOwnMember } from '../profile/profileRights';
import { reps } from '../profile/reps';
import { showProfile } from '../profile/showProfile';
import { failure, OpenAnswer, PlainAnswer, record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import { showPage } from '../server/pages';
import type { Routes } from '../server/router';
import { countUnseenSubmissions } from '../submissions/submissions';
import { showWork } from '../work/showWork';
import { canSeeWork } from '../work/workRights';
import { works } from '../work/works';
import { broadcasts } from './broadcasts';
import { channels, getChannelName } from './channels';
import { notifications, type StoredNotification } from './notifications';
import { type PushSetting, pushSettings } from './pushSettings';
import { unseenCounts } from './unseenCounts';

export const notificationRoutes: Routes = {
  'GET /v2/profiles/:slug/notification-counts': (call) => {
    const member = getOwnMember(call);
    const managed = call.db.get(reps).by(member.id);
    const all = [member, ...managed.map(({ organisationId }) => organisationId).flatMap(toMember(call))];
    return records(
      'notificationCounts',
      all.map((one) => showCounts(call, one)),
    );
  },
  'POST /v2/profiles/:slug/checked-activity': (call) => {
    const member = getOwnMember(call);
    call.db.get(unseenCounts).of(member).notifications = 0;
    member.account = { ...member.account, dateCheckedActivity: Date.now() };
  },
  'GET /v2/profiles/:slug/notifications': (call) => {
    const known = call.db.get(notifications).of(getOwnMember(call));
    return showPage(call, 'notification', known.flatMap(showNotification(call)), (shown) => shown);
  },

  'GET /v2/profiles/:slug/push-notification-settings': (call) =>
    records('pushNotificationSetting', call.db.get(pushSettings).ofMember(getOwnMember(call))),
  'POST /v2/profiles/:slug/push-notification-settings/:id': (call) =>
    setPushSetting(call, call.db.get(pushSettings).ofMember(getOwnMember(call))),
  'GET /v2/profiles/:slug/rep-push-notification-settings': (call) => {
    const managed = call.db
      .get(reps)
      .by(getOwnMember(call).id)
      .flatMap(({ organisationId, memberId: _member, ...repRecord }) => {
        const organisation = call.db.get(members).byId(organisationId);
        if (!organisation || isGone(organisation)) return [];
        const settings = call.db.get(pushSettings).ofRep(repRecord.id);
        return [{ managedProfile: showProfile(call, organisation), repRecord, settings }];
      });
    return records('repByOrgPushNotificationSetting', managed);
  },
  'POST /v2/profiles/:slug/rep-push-notification-settings/:id': (call) => {
    const own = call.db.get(reps).by(getOwnMember(call).id);
    return setPushSetting(
      call,
      own.flatMap(({ id }) => call.db.get(pushSettings).ofRep(id)),
    );
  },

  'GET /v2/broadcast-messages-active': (call) => {
    call.requireMember();
    const after = call.number('dateActivatedAfter', 0);
    const active = call.db.get(broadcasts).filter(({ dateActivated }) => (dateActivated ?? 0) > after);
    return showPage(call, 'broadcastMessage', active, (broadcast) => broadcast);
  },
  'GET /v2/broadcast-messages-active-without-notifications': (call) => {
    call.requireMember();
    const silent = call.db.get(broadcasts).filter(({ createNotifications }) => !createNotifications);
    return showPage(call, 'broadcastMessage', silent, (broadcast) => broadcast);
  },
  'GET /v2/broadcast-messages/:id': (call) => {
    call.requireMember();
    const found = call.db.get(broadcasts).find(({ id }) => id === Number(call.param('id')));
    if (!found) throw new Refusal('notFound', 'We couldn’t find this message.');
    return record('broadcastMessage', found);
  },
  'POST /v2/current-profile/register-device': (call) => {
    call.requireMember();
  },

  'POST /v2/current-profile/pusher-auth': (call) => {
    const channel = call.bodyText('channel_name');
    if (!call.viewer || channel !== getChannelName(call.viewer.id)) {
      const status = call.viewer ? 'unauthorized' : 'unauthenticated';
      const refusal = failure(new Refusal(status, 'You can’t listen to this channel.'));
      // Clients of this service look at the HTTP status alone.
      return new PlainAnswer(JSON.stringify(refusal), 'application/json', {}, 403);
    }
    const auth = `stand-in:${call.bodyText('socket_id') ?? ''}`;
    return new PlainAnswer(JSON.stringify({ status: 'success', payload: [], auth }), 'application/json');
  },
  'GET /realtime/:channel': (call) => {
    const channel = call.param('channel');
    if (channel !== getChannelName(call.member.id))
      throw new Refusal('unauthorized', 'You can’t listen to this channel.');
    return new OpenAnswer((response) => call.db.get(channels).open(call.login, response));
  },
};

/** Whatever is gone since takes its notification along. */
const showNotification =
  (call: Call) =>
  ({ fromId, workId, ...kept }: StoredNotification): Notification[] => {
    const from = call.db.get(members).byId(fromId);
    const work = workId === null ? null : call.db.get(works).byId(workId);
    // Our team could still open a work that is deleted.
    const isWorkGone =
      workId !== null && (!work || !!work.deletedDate || !canSeeWork(call.db, call.viewer, work));
    if (!from || isGone(from) || isWorkGone) return [];
    const subject = kept.contentType === 'profile' && call.db.get(members).byId(kept.contentId ?? 0);
    return [
      {
        ...kept,
        fromProfile: showProfile(call, from),
        ...(work && { work: showWork(call, work) }),
        ...(subject && { contentData: { ...showProfile(call, subject) } }),
      },
    ];
  };

function showCounts(call: Call, member: Member) {
  const { db } = call;
  const { notifications: unseen } = db.get(unseenCounts).of(member);
  const latest = db.get(notifications).of(member).slice(0, unseen);
  return {
    slug: member.profile.slug,
    unseenNotificationCount: latest.flatMap(showNotification(call)).length,
    unseenConversationCount: db.get(conversations).countUnseen(member),
    unseenSubmissionCount: countUnseenSubmissions(db, member.id),
    dateCheckedActivity: member.account.dateCheckedActivity,
  };
}

function setPushSetting(call: Call, settings: readonly PushSetting[]) {
  const setting = settings.find(({ id }) => id === Number(call.param('id')));
  if (!setting) throw new Refusal('notFound', 'We couldn’t find this setting.');
  setting.enabled = call.body.enabled === true;
  return record('pushNotificationSetting', setting);
}
