import { contentTypes } from '@/core/vocabulary/enums';
import type { Conversation, RelatedContentEntry } from '@/domain/messages/conversation';

import { attachUploads } from '../jobs/attachUploads';
import { jobContracts, markMessaged } from '../jobs/jobContracts';
import { jobPosts } from '../jobs/jobPosts';
import { getOtherSide, mayReadContract, mayReadPost } from '../jobs/jobRights';
import { showContractAndPost, showJobPost } from '../jobs/showJobs';
import { notify, tellOwnSide } from '../notifications/notify';
import { blocks } from '../profile/blocks';
import { collaborators } from '../profile/collaborators';
import { follows } from '../profile/follows';
import { type Member, members } from '../profile/members';
import { getMember, getOwnMember, refuseAcrossBlock } from '../profile/profileRights';
import { reps } from '../profile/reps';
import { showProfile } from '../profile/showProfile';
import { record, records, Refusal } from '../server/answers';
import type { Call } from '../server/call';
import type { Routes } from '../server/router';
import { getRight, getWriter } from '../session/speaker';
import { sendFile } from '../uploads/sendFile';
import { conversations, type StoredConversation, type StoredMessage } from './conversations';

export const conversationRoutes: Routes = {
  'GET /v2/profiles/:slug/conversations': (call) => {
    const talks = call.db
      .get(conversations)
      .of(getOwnMember(call))
      .filter(({ messages }) => messages.length > 0);
    const beforeId = call.number('beforeMessageId', 0);
    const start = talks.findIndex(({ messages }) => messages.some(({ id }) => id === beforeId)) + 1;
    return records(
      'conversation',
      talks.slice(start, start + call.number('limit', 20)).map((talk) => showConversation(call, talk)),
    );
  },
  'POST /v2/profiles/:slug/conversations/by-slug/:other': (call) => {
    const talk = call.db.get(conversations).between(getOwnMember(call), getOtherSide(call, 'other'));
    return record('conversation', showConversation(call, talk));
  },
  'GET /v2/profiles/:slug/conversations/is-in-network/:other': (call) => {
    const [from, to] = [getOwnMember(call), getMember(call, 'other')];
    const { db } = call;
    const talk = db.get(conversations).get(call.number('conversationId', 0));
    const isKnown =
      db.get(follows).of(from.id).has(to.id) ||
      db.get(collaborators).has(from.id, to.id) ||
      isAboutTheirJob(call, from, to) ||
      !!talk?.messages.some(({ profileId }) => profileId === to.id);
    return record('boolean', { boolean: isKnown });
  },
  'GET /v2/profiles/:slug/conversations/:id': (call) =>
    record('conversation', showConversation(call, getConversation(call))),
  'POST /v2/profiles/:slug/conversations/:id/mark-seen': (call) => {
    getConversation(call).seen.set(getOwnMember(call).id, Date.now());
  },
  'GET /v2/profiles/:slug/conversations/:id/messages': (call) => {
    const { messages } = getConversation(call);
    const beforeId = call.number('beforeId', 0);
    const end = beforeId ? messages.findIndex(({ id }) => id === beforeId) : messages.length;
    const page = messages.slice(Math.max(0, end - call.number('limit', 100)), Math.max(0, end)).reverse();
    return records('message', page, { relatedContentData: page.flatMap(showSubject(call)) });
  },

  'POST /v2/profiles/:slug/message': (call) => {
    const to = getMember(call);
    const { profile: from, person } = getWriter(call, 'senderSlug');
    const body = call.bodyText('body')?.trim() ?? '';
    const attachments = attachUploads(call, call.body.attachmentUploads, 'message');
    if (!body && attachments.length === 0) throw new Refusal('userError', 'Please write a message first.');
    refuseAcrossBlock(call, from, to);

    const known = call.db.get(conversations);
    const talk = known.between(from, to);
    const rep = call.db
      .get(reps)
      .by(person.id)
      .find(({ organisationId }) => organisationId === from.id);
    known.write(talk, from.id, body, {
      attachments,
      repId: rep?.id ?? null,
      relatedContentType: call.sentChoice('relatedContentType', contentTypes) ?? null,
      relatedContentId: Number(call.body.relatedContentId) || null,
    });
    markMessaged(call.db, from.id, to.id);
    const getPath = ({ profile }: Member) => `/${profile.slug}/messages?conversationId=${talk.id}`;
    notify(call.db, to, { type: 'message', from, text: body, path: getPath(to) });
    tellOwnSide(call, from, { notificationType: 'message', path: getPath(from) });
  },
  'GET /v2/messages/:id/attachments/:file': (call) => {
    call.requireMember();
    const { talk, message } = call.db.get(conversations).findMessage(Number(call.param('id'))) ?? {};
    const maySee = talk?.memberIds.some((id) => getRight(call, id));
    return sendFile(call, (maySee && message?.attachments) || []);
  },
  'POST /v2/conversations/report-message': (call) => {
    call.requireMember();
  },
};

function getConversation(call: Call): StoredConversation {
  const member = getOwnMember(call);
  const talk = call.db.get(conversations).get(Number(call.param('id')));
  if (!talk?.memberIds.includes(member.id)) throw new Refusal('notFound', 'Conversation not found');
  return talk;
}

/** Who has applied and their client talk about it, whether they know each other or not. */
function isAboutTheirJob(call: Call, from: Member, to: Member): boolean {
  if (call.text('relatedContentType') !== 'jobContract') return false;
  const contract = call.db.get(jobContracts).byId(call.number('relatedContentId', 0));
  const post = contract && call.db.get(jobPosts).byId(contract.jobPostId);
  if (!post || contract.dateFirstProposed === null) return false;
  const sides = [contract.applicantProfileId, post.posterId];
  return sides.includes(from.id) && sides.includes(to.id);
}

function showConversation(call: Call, talk: StoredConversation): Conversation {
  const { id, memberIds, dateStarted, messages, seen } = talk;
  const own = getOwnMember(call);
  return {
    id,
    dateStarted,
    latestMessage: messages.at(-1) ?? null,
    participants: memberIds.flatMap((memberId) => {
      const member = call.db.get(members).byId(memberId);
      const dateLastSeen = seen.get(memberId) ?? null;
      if (!member) return [];
      // A magazine's mail is stopped by its own blocks, not by those of its editors.
      const blockStatus = call.db.get(blocks).status(own.id, memberId);
      return [{ profile: { ...showProfile(call, member), blockStatus }, dateLastSeen }];
    }),
  };
}

/** The job that a message is about, as far as the reader may know it: anybody can write about any number. */
const showSubject =
  (call: Call) =>
  ({ relatedContentType, relatedContentId: id }: StoredMessage): RelatedContentEntry[] => {
    const contract = relatedContentType === 'jobContract' && id ? call.db.get(jobContracts).byId(id) : null;
    const postId = relatedContentType === 'jobPost' ? id : contract?.jobPostId;
    const post = postId ? call.db.get(jobPosts).byId(postId) : null;
    if (!post) return [];
    if (contract && mayReadContract(call, { contract, post })) {
      return [{ contentType: 'jobContract', id: contract.id, data: showContractAndPost(call, contract) }];
    }
    return mayReadPost(call, post)
      ? [{ contentType: 'jobPost', id: post.id, data: showJobPost(call, post) }]
      : [];
  };
