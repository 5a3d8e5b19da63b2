import type { ApiClient } from '@/core/api/ApiClient';
import type { JobContract } from '@/domain/jobs/jobContract';
import type { JobPost } from '@/domain/jobs/jobPost';
import { getJobPostFullSlug } from '@/domain/jobs/jobPostRoute';

import type { ReportDetails } from './reporter';
import { sendReportEmail } from './sendReportEmail';

interface JobPostReport extends ReportDetails {
  readonly jobPost: JobPost;
}

export async function reportJobPost(apiClient: ApiClient, report: JobPostReport): Promise<void> {
  const { jobPost, reporter } = report;
  await sendReportEmail(apiClient, report, {
    subject: `Job post reported: ${jobPost.id} by: ${reporter.fullName}`,
    body: getBody(`Job post ${jobPost.id}`, report),
    path: `/jobs/${getJobPostFullSlug(jobPost)}`,
  });
}

interface JobContractReport extends JobPostReport {
  readonly jobContract: JobContract;
}

export async function reportJobContract(apiClient: ApiClient, report: JobContractReport): Promise<void> {
  const { jobPost, jobContract, reporter } = report;
  await sendReportEmail(apiClient, report, {
    subject: `Job contract reported: ${jobContract.id} by: ${reporter.fullName}`,
    body: getBody(`Job contract ${jobContract.id}`, report),
    path: `/job-contract-detail?jobPostSlug=${jobPost.slug}&contractId=${jobContract.id}`,
  });
}

function getBody(subject: string, { reporter, reportType, reportText }: ReportDetails): string {
  return [
    `${subject} reported by ${reporter.fullName}`,
    '',
    `Report Type: ${reportType}`,
    `Report Description: ${reportText ?? ''}`,
  ].join('\n');
}
