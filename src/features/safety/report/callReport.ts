import type { ApiClient } from '@/core/api/ApiClient';
import { config } from '@/core/settings/config';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { isLoggedInReporter, type ReportDetails } from './reporter';
import { sendReportEmail } from './sendReportEmail';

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
  const sender = isMember
    ? `a member ${reporter.fullName} with id ${reporter.profileId}.`
    : `an external user with email: ${reporter.email} and name: ${reporter.fullName}`;
  const indent = isMember ? '    ' : '  ';

  return [
    `Call for Work with id ${call.id} has been reported by ${sender}`,
    '',
    `${indent}Call for Work id: ${call.id}`,
    `${indent}Call for Work Title: ${call.title}`,
    `${indent}Call for Work Organization: ${ownerName} (${ownerId})`,
    `${indent}Report Type: ${reportType}`,
    `${indent}Report Description: ${reportText ?? ''}`,
    '',
    'Links',
    `${indent}Call for Work: ${admin}/category/${call.id}`,
    `${indent}Call for Work Organization: ${admin}/profile/${ownerId}`,
    ...(isMember ? [`${indent}Call for Work Reporter: ${admin}/profile/${reporter.profileId}`] : []),
    '',
  ].join('\n');
}
