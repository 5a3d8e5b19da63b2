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

interface ReportText {
  /** Who reported what. */
  readonly intro: string;
  readonly indent: string;
  readonly facts: readonly string[];
  /** What somebody wrote, as it stands. */
  readonly quote?: { readonly heading: string; readonly text: string };
  readonly links: readonly string[];
}

export function writeReport({ intro, indent, facts, quote, links }: ReportText): string {
  const shift = (line: string) => indent + line;
  return [
    intro,
    '',
    ...facts.map(shift),
    '',
    ...(quote ? [shift(quote.heading), quote.text, ''] : []),
    'Links',
    ...links.map(shift),
    '',
  ].join('\n');
}
