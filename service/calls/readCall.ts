import type { Call } from '../server/call';
import { isStaff } from '../session/speaker';
import type { StoredCall } from './calls';

const TEXTS = [
  'heroUuid',
  'guidelines',
  'receivedText',
  'acceptText',
  'rejectText',
  'cancelText',
  'imageColorProfile',
];
const NUMBERS = [
  'openDate',
  'closeDate',
  'expectedPublicationDate',
  'expectedDaysUntilPublished',
  'autoRejectDays',
  'exclusivityReleaseDays',
  'minImages',
  'maxImages',
];
const FLAGS = [
  'exclusivityRequired',
  'copyrightOwnerOnly',
  'listingOnly',
  'lockOnAccept',
  'wardrobeCreditsRequired',
  'strictImageRequirements',
];
const LISTS = ['allowedExtensions', 'imageRequirements', 'videoRequirements'];

/** What was sent of a call, each field only in its own kind of value. */
export function readCall(call: Call): Partial<StoredCall> {
  const { body } = call;
  const pick = (names: readonly string[], suits: (value: unknown) => boolean) =>
    Object.fromEntries(names.filter((name) => suits(body[name])).map((name) => [name, body[name]]));
  const isText = (value: unknown) => value === null || typeof value === 'string';

  const title = call.bodyText('title')?.trim();
  const medium = call.sentChoice('medium', ['print', 'social', 'web', 'digital']);
  const visibility = call.sentChoice('visibility', ['public', 'unlisted']);
  const themeType = call.sentChoice('themeType', ['open-theme', 'themed']);
  return {
    ...pick(TEXTS, isText),
    ...pick(NUMBERS, (value) => value === null || Number.isFinite(value)),
    ...pick(FLAGS, (value) => typeof value === 'boolean'),
    ...pick(LISTS, Array.isArray),
    ...(title && { title }),
    ...(medium && { medium }),
    ...(visibility && { visibility }),
    ...(themeType && { themeType }),
    ...(isText(body.genres) && { genres: (call.bodyText('genres') ?? '').split(', ').filter(Boolean) }),
    ...(isStaff(call.viewer) && readStaffFields(call)),
  };
}

function readStaffFields(call: Call): Partial<StoredCall> {
  const { boost } = call.body;
  const tags = call.sentText('adminTags');
  const caption = call.sentText('adminCaption');
  return {
    ...((boost === null || Number.isFinite(boost)) && { boost: (boost as number | null) ?? undefined }),
    ...(tags !== undefined && { adminTags: (tags ?? '').split(/\s*,\s*/).filter(Boolean) }),
    ...(caption !== undefined && { adminCaption: caption ?? undefined }),
  };
}
