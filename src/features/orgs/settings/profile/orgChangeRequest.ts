import type { ApiClient } from '@/core/api/ApiClient';
import { config } from '@/core/settings/config';
import { ucFirst } from '@/core/texts/strings';
import { sendSupportEmail, type SupportPage } from '@/domain/messages/supportEmail';
import type { Profile } from '@/domain/profile/profile';

/** What only our review team changes; the values are the words of its e-mail. */
export const OrgChangeRequestType = {
  Name: 'Name',
  BusinessType: 'Business Type',
  AccountType: 'Account Type',
} as const;
export type OrgChangeRequestType = (typeof OrgChangeRequestType)[keyof typeof OrgChangeRequestType];

export interface OrgChange {
  readonly oldValue: string;
  readonly newValue: string;
  readonly reason: string;
}

interface OrgChangeRequest {
  readonly org: Pick<Profile, 'id' | 'slug' | 'fullName' | 'organizationAccountType'>;
  readonly requester: Pick<Profile, 'id' | 'fullName'>;
  readonly changeType: OrgChangeRequestType;
  readonly changeData: OrgChange;
  readonly contactEmail: string;
  /** Where the member asks for it. */
  readonly route: SupportPage;
}

/** Asks our review team to change what an organisation is. */
export async function sendOrgChangeRequestEmail(
  apiClient: ApiClient,
  { org, requester, changeType, changeData, contactEmail, route }: OrgChangeRequest,
): Promise<void> {
  const kind = ucFirst(org.organizationAccountType ?? 'business');
  const change = changeType.toLowerCase();
  const path = `/${org.slug}/settings/profile`;
  const lines = [
    `${kind} ${org.fullName} has requested a ${change} change`,
    '',
    `    ${kind} id: ${org.id}`,
    `    Old ${change}: ${changeData.oldValue}`,
    `    New ${change}: ${changeData.newValue}`,
    '',
    '    Reason for changing: ',
    `    ${changeData.reason}`,
    '',
    '    Links:',
    `    Requester profile: ${requester.fullName} - ${config.appUrl}/admin/profile/${requester.id}`,
    `    Profile admin: ${config.appUrl}/admin/profile/${org.id} `,
    `    Profile settings: ${config.appUrl}${path}`,
    '  ',
  ];
  await sendSupportEmail(apiClient, route, {
    subject: `${kind} ${changeType} Change Requested: ${org.fullName} (${org.id})`,
    body: lines.join('\n'),
    name: org.fullName,
    email: contactEmail,
    path,
  });
}
