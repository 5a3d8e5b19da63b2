import type { ApiClient } from '@/core/api/ApiClient';
import { config } from '@/core/settings/config';
import { getAppVersionString } from '@/core/settings/getAppVersionString';
import { hideSecrets, withoutSecrets } from '@/core/tracking/withoutSecrets';
import { getWebPathFromRoute } from '@/navigation/paths/webPaths';
import { deviceInfo, getLocales } from '@/platform/device';

/** The page that the member was on: a route, or its path. */
export type SupportPage = string | { readonly routeName: string; readonly params?: object | null };

export interface SupportEmailRequest {
  readonly name: string;
  readonly email: string;
  readonly subject?: string;
  readonly body: string;
  /** The web path of the page that the message is about. */
  readonly path?: string | null;
  /** Adds the sender's name to the subject. */
  readonly appendName?: boolean;
}

/** Writes to support in the member's name. */
export async function sendSupportEmail(
  apiClient: ApiClient,
  page: SupportPage,
  request: SupportEmailRequest,
): Promise<void> {
  const { body, path, appendName } = request;
  const [name, email] = [toLine(request.name), toLine(request.email)];
  const subject = toLine(request.subject ?? '') || `Feedback from ${name}`;
  const isOwnPath = path && /^\/(?!\/)/.test(path); // links name it
  const relevantUrl = isOwnPath ? `Relevant URL: ${config.appUrl}${hideSecrets(path)}\n` : '\n';
  await apiClient.post('/email/send-support-email', {
    subject: appendName ? `${subject} - ${name}` : subject,
    body: `${body}\n\n--\n\nFrom: ${name} <${email}>\n    ${relevantUrl}\n    ${getAppMeta(page)}`,
    fromName: name,
    fromEmail: email,
  });
}

/** The head of a mail ends its entries with the line. */
const toLine = (text: string) => text.replace(/[\r\n]+/g, ' ');

/** What support needs to know of the member's device. */
export function getAppMeta(page: SupportPage): string {
  const { osName, osVersion, manufacturer, modelName, modelId } = deviceInfo;
  const path = typeof page === 'string' ? page : (getWebPathFromRoute(page).path ?? `/${page.routeName}`);
  const params = withoutSecrets({ ...(typeof page === 'string' ? null : page.params) });
  return [
    `Platform: android / ${osName} ${osVersion} / ${manufacturer} ${modelName} (${modelId})`,
    `Page: ${config.appUrl}${hideSecrets(path)} / ${JSON.stringify(params)}`,
    `Versions: ${getAppVersionString()}`,
    `Language: ${getLocales()[0]?.languageTag ?? 'unknown'}`,
  ].join('\n');
}
