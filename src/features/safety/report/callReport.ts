import type { ApiClient } from '@/core/api/ApiClient';
import { config } from '@/core/settings/config';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { describeReporter, isLoggedInReporter, type ReportDetails } from './reporter';
import { sendReportEmail, writeReport } from './sendReportEmail';

interface CallReport extends ReportDetails {
  readonly callForWork: SubmissionCategory;
}

export async function reportCallForWork(apiClient: ApiClient, report: CallReport): Promise<void> {
  const { callForWork: call, reporter } = report;
  await sendReportEmail(apiClient, report, {
    subject: `Call for Work reported: ${call.id} by: ${reporter.fullName}`,
    body: callForWorkReportEmailBody(report),
    path: `/${call.owner.slug}/submissions/${call.slug}`,
  });
}

export function callForWorkReportEmailBody(report: Omit<CallReport, 'route'>): string {
  const { callForWork: call, reportType, reportText, reporter } = report;
  const { id: ownerId, fullName: ownerName } = call.owner;
  const admin = `${config.appUrl}/admin`;
  const isMember = isLoggedInReporter(reporter);
  return writeReport({
    intro: `Call for Work with id ${call.id} has been reported by ${describeReporter(reporter)}`,
    indent: isMember ? '    ' : '  ',
    facts: [
      `Call for Work id: ${call.id}`,
      `Call for Work Title: ${call.title}`,
      `Call for Work Organization: ${ownerName} (${ownerId})`,
      `Report Type: ${reportType}`,
      `Report Description: ${reportText ?? ''}`,
    ],
    links: [
      `Call for Work: ${admin}/category/${call.id}`,
      `Call for Work Organization: ${admin}/profile/${ownerId}`,
      ...(isMember ? [`Call for Work Reporter: ${admin}/profile/${reporter.profileId}`] : []),
    ],
  });
}
