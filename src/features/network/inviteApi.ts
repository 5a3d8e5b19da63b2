import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { extractRecords, type ApiResponse } from '@/core/api/apiRecords';
import { InvariantError } from '@/core/errors';
import { config } from '@/core/settings/config';

import type { Invite } from './invite';

interface NewInvite {
  /** A random slug: the link can be shown before the service knows it. */
  readonly inviteToken: string;
  /** The member, or an organisation that they represent. */
  readonly forProfileSlug?: string;
}

interface ContactInvite extends NewInvite {
  readonly contactId?: number;
  readonly recipientEmail?: string | null;
  readonly recipientPhone?: string | null;
}

interface ProfileInvite extends NewInvite {
  /** The profile to take over. */
  readonly slug: string;
  readonly creditId?: number;
  readonly submissionId?: number;
  /** "link" when the member sends it themselves. */
  readonly inviteMethod?: string;
}

interface ProfileInviteEmail extends NewInvite {
  readonly slug: string;
  readonly email: string;
  readonly submissionId?: number;
  readonly recipientName?: string;
  readonly subject?: string;
  readonly body?: string;
}

export async function createContactInvite(
  apiClient: ApiClient,
  { inviteToken, ...contact }: ContactInvite,
): Promise<void> {
  await apiClient.post('/v2/create-contact-invite', { token: inviteToken, ...contact });
  preloadInviteImage(inviteToken);
}

export async function createProfileInvite(
  apiClient: ApiClient,
  { slug, inviteToken, inviteMethod, ...invite }: ProfileInvite,
): Promise<void> {
  const body = { token: inviteToken, method: inviteMethod, ...invite };
  await apiClient.post(apiPath`/v2/profiles/${slug}/create-invite`, body);
  preloadInviteImage(inviteToken);
}

export async function sendProfileInviteEmail(
  apiClient: ApiClient,
  { slug, inviteToken, ...letter }: ProfileInviteEmail,
): Promise<void> {
  await apiClient.post(apiPath`/v2/profiles/${slug}/send-email-invite`, { token: inviteToken, ...letter });
}

/** Null for a link that no invite belongs to. */
export function fetchInvite(
  apiClient: ApiClient,
  { inviteToken }: { readonly inviteToken: string },
): Promise<Invite | null> {
  return apiClient.getRecord<Invite>(apiPath`/v2/invites/${inviteToken}`, 'invite');
}

export async function fetchInvitesSentToContacts(
  apiClient: ApiClient,
  {
    inviteSenderSlug,
    contactListCreatorSlug,
  }: { readonly inviteSenderSlug: string; readonly contactListCreatorSlug: string },
): Promise<Invite[]> {
  const path = apiPath`/v2/profiles/${inviteSenderSlug}/invites-sent-to-contacts`;
  return extractInvites(await apiClient.post(path, { contactListCreatorSlug }));
}

export async function fetchInvitesSentToProfiles(
  apiClient: ApiClient,
  { forProfileSlug, profileIds }: { readonly forProfileSlug: string; readonly profileIds: readonly number[] },
): Promise<Invite[]> {
  const path = apiPath`/v2/profiles/${forProfileSlug}/invites-sent-to-profiles`;
  return extractInvites(await apiClient.post(path, { profileIds }));
}

/** Lets the web app draw the picture of a new link, so that it is there when the link shows in a chat. */
export function preloadInviteImage(token: string): void {
  // The error may name the address, and whoever has the token can take over a profile.
  fetch(`${config.appUrl}/app-api/invite-image/${encodeURIComponent(token)}`).catch(() =>
    console.log('Failed to preload invite image'),
  );
}

function extractInvites(response: ApiResponse): Invite[] {
  const invites = extractRecords<Invite>(response, 'invite');
  if (!invites) throw new InvariantError('Missing invites in response');
  return invites;
}
