import type { ApiClient } from '@/core/api/ApiClient';
import { config } from '@/core/settings/config';
import { getSubmissionPath } from '@/domain/submissions/getSubmissionPath';
import type { Submission } from '@/domain/submissions/submission';

import { describeReporter, isLoggedInReporter, type MemberReport, type ReportDetails } from './reporter';
import { sendReportEmail, writeReport } from './sendReportEmail';

interface SubmissionReport extends ReportDetails {
  readonly submission: Submission;
}

export async function reportSubmission(apiClient: ApiClient, report: SubmissionReport): Promise<void> {
  const { submission, reporter } = report;
  if (!isLoggedInReporter(reporter)) throw new Error('Anonymous members cannot report submissions');
  await sendReportEmail(apiClient, report, {
    subject: `Submission reported: ${submission.id} by: ${reporter.fullName}`,
    body: submissionReportEmailBody({ ...report, reporter }),
    path: getSubmissionPath(submission),
  });
}

export function submissionReportEmailBody(
  report: MemberReport & Pick<SubmissionReport, 'submission'>,
): string {
  const { submission, reportType, reportText, reporter } = report;
  const { id, title, submitter, category, pricingOption: option, amountPaid } = submission;
  const { owner } = category;
  const admin = `${config.appUrl}/admin`;
  const price = option && Number(option.proPrice ?? option.price);
  const facts = [
    `Submission Title: ${title ?? ''}`,
    `Submitter id: ${submitter.id}`,
    `Submitter name: ${submitter.fullName}`,
    `Amount paid: $${Number(amountPaid) || 0}`,
    `Submission Pricing Option: ${option ? `${option.title} - $${price} (${option.id})` : 'None'}`,
    `Call for Work id: ${category.id}`,
    `Call for Work Title: ${category.title}`,
    `Call for Work Organization: ${owner.fullName} (${owner.id})`,
    `Report Type: ${reportType}`,
    `Report Description: ${reportText ?? ''}`,
  ];
  const links = [
    `Submission Admin: ${admin}/submissions/${id}`,
    `Submitter Dashboard: ${config.appUrl}${getSubmissionPath(submission)}`,
    `Publisher Dashboard: ${config.appUrl}/${owner.slug}/admin/submissions?submissionId=${id}`,
    `Submitter: ${admin}/profile/${submitter.id}`,
    `Pricing Option Admin: ${option ? `${admin}/pricing-options/${option.id}` : 'None'}`,
    `Call for Work: ${admin}/category/${category.id}`,
    `Call for Work Organization: ${admin}/profile/${owner.id}`,
    `Submission Reporter: ${admin}/profile/${reporter.profileId}`,
  ];
  const intro = `Submission with id ${id} has been reported by ${describeReporter(reporter)}`;
  return writeReport({ intro, indent: '        ', facts, links });
}
