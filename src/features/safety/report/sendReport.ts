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
import { describeReporter, isLoggedInReporter, type ReportDetails } from './reporter';
import { sendReportEmail, writeReport } from './sendReportEmail';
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
      return reportComment(apiClient, { ...content.context, ...details });
    case 'message':
      return reportMessage(apiClient, { message: content.context, ...details });
    case 'conversation':
      return reportConversation(apiClient, { conversation: content.context, ...details });
    case 'callForWork':
      return reportCallForWork(apiClient, { callForWork: content.context, ...details });
    case 'jobPost':
      return reportJobPost(apiClient, { jobPost: content.context, ...details });
    case 'jobContract':
      return reportJobContract(apiClient, { ...content.context, ...details });
    case 'submission':
      return reportSubmission(apiClient, { submission: content.context, ...details });
    case 'submissionMessage':
      return reportSubmissionMessage(apiClient, { ...content.context, ...details });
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
  return writeReport({
    intro: `Comment with id ${comment.id} and Work id ${work.id} has been reported by ${describeReporter(reporter)}`,
    indent: '  ',
    facts: [
      `Comment Author id: ${authorId}`,
      `Comment Author: ${authorName}`,
      `Report Type: ${reportType}`,
      `Report Description: ${reportText ?? ''}`,
      `Comment id: ${comment.id}`,
      `Work id: ${work.id}`,
    ],
    quote: { heading: 'Comment Content:', text: comment.body },
    links: [
      `Work: ${admin}/works/${work.slug}`,
      `Comment Author: ${admin}/profile/${authorId}`,
      ...(isMember ? [`Comment Reporter: ${admin}/profile/${reporter.profileId}`] : []),
    ],
  });
}
