import type { ApiClient } from '@/core/api/ApiClient';
import { sendSupportEmail } from '@/domain/messages/supportEmail';

import type { ReportDetails } from './reporter';

interface ReportEmail {
  readonly subject: string;
  readonly body: string;
  /** Of the web page that shows what is reported. */
  readonly path: string;
}

/** For what the service has no report of its own: the people who look after it get an e-mail. */
export async function sendReportEmail(
  apiClient: ApiClient,
  { reporter, route }: Pick<ReportDetails, 'reporter' | 'route'>,
  email: ReportEmail,
): Promise<void> {
  const { email: address, fullName } = reporter;
  if (!address) throw new Error(`Unable to send report: no valid email address found for ${fullName}`);
  const from = { routeName: route.name, params: route.params };
  await sendSupportEmail(apiClient, from, { ...email, name: fullName, email: address });
}
