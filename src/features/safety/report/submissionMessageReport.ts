import type { ApiClient } from '@/core/api/ApiClient';
import { config } from '@/core/settings/config';
import { getActivityItemText } from '@/domain/submissions/getActivityItemText';
import { getSubmissionPath } from '@/domain/submissions/getSubmissionPath';
import type { Submission, SubmissionActivity } from '@/domain/submissions/submission';

import { describeReporter, isLoggedInReporter, type LoggedInReporter, type ReportDetails } from './reporter';
import { sendReportEmail, writeReport } from './sendReportEmail';

interface SubmissionMessageReport extends ReportDetails {
  readonly submission: Submission;
  readonly message: SubmissionActivity;
}

export async function reportSubmissionMessage(
  apiClient: ApiClient,
  report: SubmissionMessageReport,
): Promise<void> {
  const { submission, message, reporter } = report;
  if (!isLoggedInReporter(reporter)) throw new Error('Anonymous members cannot report submissions');
  await sendReportEmail(apiClient, report, {
    subject: `Message reported: ${message.id} on Submission: ${submission.id} by: ${reporter.fullName}`,
    body: submissionMessageReportEmailBody(report, reporter),
    path: `${getSubmissionPath(submission)}&tab=chat`,
  });
}

function submissionMessageReportEmailBody(
  report: SubmissionMessageReport,
  reporter: LoggedInReporter,
): string {
  const { submission, message, reportType, reportText } = report;
  const { id, title, submitter, category } = submission;
  const { owner } = category;
  const { profile: author } = message;
  const admin = `${config.appUrl}/admin`;
  const facts = [
    `Submission Title: ${title ?? ''}`,
    `Submitter id: ${submitter.id}`,
    `Submitter name: ${submitter.fullName}`,
    `Message Author: ${author ? `${author.fullName} (${author.id})` : ''}`,
    `Call for Work id: ${category.id}`,
    `Call for Work Title: ${category.title}`,
    `Call for Work Organization: ${owner.fullName} (${owner.id})`,
    `Report Type: ${reportType}`,
    `Report Description: ${reportText ?? ''}`,
  ];
  const links = [
    `Message Author: ${author ? `${admin}/profile/${author.id}` : ''}`,
    `Submission Admin: ${admin}/submissions/${id}`,
    `Submitter Dashboard: ${config.appUrl}${getSubmissionPath(submission)}&tab=chat`,
    `Publisher Dashboard: ${config.appUrl}/${owner.slug}/admin/submissions?submissionId=${id}`,
    `Submitter: ${admin}/profile/${submitter.id}`,
    `Call for Work: ${admin}/category/${category.id}`,
    `Call for Work Organization: ${admin}/profile/${owner.id}`,
    `Submission Reporter: ${admin}/profile/${reporter.profileId}`,
  ];
  return writeReport({
    intro: `Submission Message with id ${message.id} has been reported by ${describeReporter(reporter)}`,
    indent: '        ',
    facts,
    quote: { heading: 'Message Content:', text: getActivityItemText(message) ?? '' },
    links,
  });
}
