import { readYesNo } from '@/navigation/readParams';

/** The criteria that select members: what a staff search asks for, and whom a broadcast is for. */
export type ProfileSearchParams = ReturnType<typeof parseProfileSearchParams>;

/** Values as they come from a query or a form, or typed already. */
type RawProfileSearchParams = { readonly [name: string]: RawValue };
type RawValue = string | number | boolean | readonly (string | number)[] | null | undefined;

/** What only the app can test. */
interface ClientParams {
  readonly currentPlatform?: string | null;
}

export function parseProfileSearchParams(raw: RawProfileSearchParams = {}) {
  return {
    query: parseText(raw.query),
    profileIds: parseNumbers(raw.profileIds),
    secLevels: parseNumbers(raw.secLevels),
    specialtyIds: parseNumbers(raw.specialtyIds),
    specialtyNames: parseTexts(raw.specialtyNames) ?? [],
    profileLevels: parseTexts(raw.profileLevels) ?? [],
    profileType: parseText(raw.profileType),
    organizationAccountTypes: parseTexts(raw.organizationAccountTypes),
    privacyLevels: parseTexts(raw.privacyLevels) ?? [],
    cityId: parseNumber(raw.cityId),
    countryCode: parseText(raw.countryCode),
    subscriptionStatus: parseText(raw.subscriptionStatus),
    orgRep: readYesNo(raw.orgRep),
    orgRepOfOrgType: parseTexts(raw.orgRepOfOrgType),
    publisherAccountStatuses: parseTexts(raw.publisherAccountStatuses),
    hasFreeTrial: readYesNo(raw.hasFreeTrial),
    nativeAppInstalled: readYesNo(raw.nativeAppInstalled),
    websiteEnabled: readYesNo(raw.websiteEnabled),
    locked: readYesNo(raw.locked),
    muted: readYesNo(raw.muted),
    signupSource: parseText(raw.signupSource),
    activeDateBefore: parseNumber(raw.activeDateBefore),
    activeDateAfter: parseNumber(raw.activeDateAfter),
    joinDateBefore: parseNumber(raw.joinDateBefore),
    joinDateAfter: parseNumber(raw.joinDateAfter),
    subscribeDateBefore: parseNumber(raw.subscribeDateBefore),
    subscribeDateAfter: parseNumber(raw.subscribeDateAfter),
    idBefore: parseNumber(raw.idBefore),
    idAfter: parseNumber(raw.idAfter),
    sortBy: parseText(raw.sortBy) ?? 'id',
    clientParams: raw.clientParams ? (JSON.parse(String(raw.clientParams)) as ClientParams) : null,
    offset: parseNumber(raw.offset) ?? 0,
    limit: parseNumber(raw.limit) ?? 50,
  };
}

function parseText(value: RawValue): string | null {
  return value ? String(value) : null;
}

function parseNumber(value: RawValue): number | null {
  return value ? Number(value) : null;
}

function parseTexts(value: RawValue): string[] | null {
  const texts = parseText(value)
    ?.split(',')
    .map((text) => text.trim())
    .filter(Boolean);
  return texts?.length ? texts : null;
}

function parseNumbers(value: RawValue): number[] {
  return parseTexts(value)?.map(Number) ?? [];
}
