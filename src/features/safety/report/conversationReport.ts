import type { ApiClient } from '@/core/api/ApiClient';
import { config } from '@/core/settings/config';
import type { Conversation, Message } from '@/domain/messages/conversation';

import { isLoggedInReporter, type ReportDetails } from './reporter';
import { sendReportEmail } from './sendReportEmail';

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

type MemberReport = Omit<ConversationReport, 'route' | 'reporter'> & {
  readonly reporter: { readonly fullName: string; readonly profileId: number };
};

export function conversationReportEmailBody(report: MemberReport): string {
  const { conversation, reportType, reportText, reporter } = report;
  const { id, participants } = conversation;
  const { fullName, profileId } = reporter;
  const admin = `${config.appUrl}/admin/profile`;
  const names = participants.map(({ profile }) => `${profile.fullName} (${profile.id})`).join(', ');
  const lines = [
    `Conversation id: ${id}`,
    `Conversation Participants: ${names}`,
    `Report Type: ${reportType}`,
    `Report Description: ${reportText ?? ''}`,
  ];
  const links = [
    `Conversation: ${config.appUrl}${getConversationPath(conversation, profileId)}`,
    `Conversation Reporter: ${admin}/${profileId}`,
    'Conversation Participants:',
    ...participants.map(({ profile }) => `${profile.fullName}: ${admin}/${profile.id}`),
  ];
  const indent = (line: string) => `    ${line}`;
  return [
    `Conversation with id ${id} has been reported by a member ${fullName} with id ${profileId}.`,
    '',
    ...lines.map(indent),
    '',
    'Links',
    ...links.map(indent),
    '',
  ].join('\n');
}

/** As the reporter sees it, or for staff as the first participant does. */
function getConversationPath({ id, participants }: Conversation, reporterId: number): string {
  const own = participants.find(({ profile }) => profile.id === reporterId) ?? participants[0];
  return `/${own?.profile.slug ?? ''}/messages?conversationId=${id}`;
}
