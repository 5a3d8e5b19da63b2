import type { ApiClient } from '@/core/api/ApiClient';
import { config } from '@/core/settings/config';
import type { Conversation, Message } from '@/domain/messages/conversation';

import { describeReporter, isLoggedInReporter, type MemberReport, type ReportDetails } from './reporter';
import { sendReportEmail, writeReport } from './sendReportEmail';

export async function reportMessage(
  apiClient: ApiClient,
  { message, ...report }: ReportDetails & { readonly message: Message },
): Promise<void> {
  await apiClient.post('/v2/conversations/report-message', { messageId: message.id, ...report });
}

interface ConversationReport extends ReportDetails {
  readonly conversation: Conversation;
}

export async function reportConversation(apiClient: ApiClient, report: ConversationReport): Promise<void> {
  const { conversation, reporter } = report;
  if (!isLoggedInReporter(reporter)) throw new Error('Anonymous members cannot report conversations');
  await sendReportEmail(apiClient, report, {
    subject: `Conversation reported: ${conversation.id} by: ${reporter.fullName}`,
    body: conversationReportEmailBody({ ...report, reporter }),
    path: getConversationPath(conversation, reporter.profileId),
  });
}

export function conversationReportEmailBody(
  report: MemberReport & Pick<ConversationReport, 'conversation'>,
): string {
  const { conversation, reportType, reportText, reporter } = report;
  const { id, participants } = conversation;
  const admin = `${config.appUrl}/admin/profile`;
  const names = participants.map(({ profile }) => `${profile.fullName} (${profile.id})`).join(', ');
  return writeReport({
    intro: `Conversation with id ${id} has been reported by ${describeReporter(reporter)}`,
    indent: '    ',
    facts: [
      `Conversation id: ${id}`,
      `Conversation Participants: ${names}`,
      `Report Type: ${reportType}`,
      `Report Description: ${reportText ?? ''}`,
    ],
    links: [
      `Conversation: ${config.appUrl}${getConversationPath(conversation, reporter.profileId)}`,
      `Conversation Reporter: ${admin}/${reporter.profileId}`,
      'Conversation Participants:',
      ...participants.map(({ profile }) => `${profile.fullName}: ${admin}/${profile.id}`),
    ],
  });
}

/** As the reporter sees it, or for staff as the first participant does. */
function getConversationPath({ id, participants }: Conversation, reporterId: number): string {
  const own = participants.find(({ profile }) => profile.id === reporterId) ?? participants[0];
  return `/${own?.profile.slug ?? ''}/messages?conversationId=${id}`;
}
