import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { InvariantError } from '@/core/errors';
import { config } from '@/core/settings/config';
import type { Comment } from '@/domain/works/comment';
import type { Work } from '@/domain/works/work';

import { reportCallForWork } from './callReport';
import { reportConversation, reportMessage } from './conversationReport';
import { reportJobContract, reportJobPost } from './jobPostReport';
import type { ReportContent } from './reportContent';
import { isLoggedInReporter, type ReportDetails } from './reporter';
import { sendReportEmail } from './sendReportEmail';
import { reportSubmissionMessage } from './submissionMessageReport';
import { reportSubmission } from './submissionReport';

interface ReportRequest extends ReportDetails {
  readonly content: ReportContent;
}

export async function sendReport(
  apiClient: ApiClient,
  { content, ...details }: ReportRequest,
): Promise<void> {
  const { reportType, reportText, reporter, route } = details;
  // The service knows its members.
  const sender = isLoggedInReporter(reporter) ? { fullName: null } : reporter;
  const report = { reportType, reportText, ...sender };

  switch (content.type) {
    case 'work':
      await apiClient.post(apiPath`/v2/works/${content.context.slug}/report`, report);
      return;
    case 'profile':
      await apiClient.post(apiPath`/v2/profiles/${content.context.slug}/report`, { ...report, route });
      return;
    case 'comment':
      await reportComment(apiClient, { ...content.context, ...details });
      return;
    case 'message':
      await reportMessage(apiClient, { message: content.context, ...details });
      return;
    case 'conversation':
      await reportConversation(apiClient, { conversation: content.context, ...details });
      return;
    case 'callForWork':
      await reportCallForWork(apiClient, { callForWork: content.context, ...details });
      return;
    case 'jobPost':
      await reportJobPost(apiClient, { jobPost: content.context, ...details });
      return;
    case 'jobContract':
      await reportJobContract(apiClient, { ...content.context, ...details });
      return;
    case 'submission':
      await reportSubmission(apiClient, { submission: content.context, ...details });
      return;
    case 'submissionMessage':
      await reportSubmissionMessage(apiClient, { ...content.context, ...details });
      return;
    default:
      throw new InvariantError('Unsupported report content type');
  }
}

interface CommentReport extends ReportDetails {
  readonly comment: Comment;
  readonly work: Work;
}

async function reportComment(apiClient: ApiClient, report: CommentReport): Promise<void> {
  const { comment, work, reporter } = report;
  await sendReportEmail(apiClient, report, {
    subject: `Comment reported: ${comment.id} by: ${reporter.fullName}`,
    body: commentReportEmailBody(report),
    path: `/works/${work.slug}`,
  });
}

export function commentReportEmailBody(report: Omit<CommentReport, 'route'>): string {
  const { comment, work, reportType, reportText, reporter } = report;
  const { id: authorId, fullName: authorName } = comment.profile;
  const admin = `${config.appUrl}/admin`;
  const isMember = isLoggedInReporter(reporter);
  const sender = isMember
    ? `a member ${reporter.fullName} with id ${reporter.profileId}.`
    : `an external user with email: ${reporter.email} and name: ${reporter.fullName}`;

  return [
    `Comment with id ${comment.id} and Work id ${work.id} has been reported by ${sender}`,
    '',
    `  Comment Author id: ${authorId}`,
    `  Comment Author: ${authorName}`,
    `  Report Type: ${reportType}`,
    `  Report Description: ${reportText ?? ''}`,
    `  Comment id: ${comment.id}`,
    `  Work id: ${work.id}`,
    '',
    '  Comment Content:',
    comment.body,
    '',
    'Links',
    `  Work: ${admin}/works/${work.slug}`,
    `  Comment Author: ${admin}/profile/${authorId}`,
    ...(isMember ? [`  Comment Reporter: ${admin}/profile/${reporter.profileId}`] : []),
    '',
  ].join('\n');
}
