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
  const { jobPost, reporter, reportType, reportText } = report;
  await sendReportEmail(apiClient, report, {
    subject: `Job post reported: ${jobPost.id} by: ${reporter.fullName}`,
    body: [
      `Job post ${jobPost.id} reported by ${reporter.fullName}`,
      '',
      `Report Type: ${reportType}`,
      `Report Description: ${reportText ?? ''}`,
    ].join('\n'),
    path: `/jobs/${getJobPostFullSlug(jobPost)}`,
  });
}

interface JobContractReport extends JobPostReport {
  readonly jobContract: JobContract;
}

export async function reportJobContract(apiClient: ApiClient, report: JobContractReport): Promise<void> {
  const { jobPost, jobContract, reporter, reportType, reportText } = report;
  await sendReportEmail(apiClient, report, {
    subject: `Job contract reported: ${jobContract.id} by: ${reporter.fullName}`,
    body: [
      `Job contract ${jobContract.id} reported by ${reporter.fullName}`,
      '',
      `Report Type: ${reportType}`,
      `Report Description: ${reportText ?? ''}`,
    ].join('\n'),
    path: `/job-contract-detail?jobPostSlug=${jobPost.slug}&contractId=${jobContract.id}`,
  });
}
