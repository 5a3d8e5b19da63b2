import type { KeyedRecord } from '@/core/store/keyedRecord';
import type {
  ExperienceLevel,
  HiringFrequency,
  ModelDigitalShotType,
  OrganizationAccountType,
  ProfileLevel,
  ProfileType,
  PublisherAccountStatus,
} from '@/core/vocabulary/enums';
import type { Measurements } from '@/domain/measurements/measurements';
import type { ContentCategory } from '@/domain/works/contentCategory';
import type { Attachment } from '@/ui/media/attachments';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly profilesBySlug?: KeyedRecord<Profile> | null;
    /** By profile slug, then by the list's sort. */
    readonly profileTopContentCategoriesBySlug?: KeyedRecord<
      KeyedRecord<{ readonly dateRefreshed: number; readonly slugs: readonly string[] }>
    > | null;
    readonly profileWorkContentCategoriesBySlug?: KeyedRecord<{
      readonly dateRefreshed: number;
      readonly limit: number;
      readonly fromSubmissionsCreditedOn: readonly ContentCategory[];
    }> | null;
    readonly profileModelDigitalsBySlug?: KeyedRecord<readonly ProfileModelDigital[]> | null;
  }
}

export type PrivacyLevel = 'public' | 'members_only' | 'connections_only';
export type BlockStatus = 'blockedByViewer' | 'blockedByOther';
export type Gender = 'female' | 'male' | 'nonbinary' | 'unspecified';

/** One member or one organisation. Dates are milliseconds since the epoch, everywhere. */
export interface Profile {
  readonly id: number;
  readonly slug: string;
  readonly fullName: string;
  readonly securityLevel: number;
  readonly profileLevel: ProfileLevel;
  readonly profileType: ProfileType;
  readonly defaultSpecialtyName: string;
  readonly cityName: string | null;
  readonly gender: Gender;
  readonly headshotUuid: string | null;
  readonly heroUuid: string | null;
  readonly instagramUrl: string | null;
  readonly privacyLevel: PrivacyLevel;

  readonly organizationAccountType?: OrganizationAccountType | null;
  readonly notable?: boolean;
  readonly isFoundingMember?: boolean;
  readonly logoUuid?: string | null;
  /** Used only when there is no `headshotUuid`. */
  readonly headshotUrl?: string | null;
  readonly agencies?: readonly Profile[];
  readonly businessName?: string | null;
  readonly contactName?: string | null;
  readonly blockStatus?: BlockStatus | null;
  readonly locked?: boolean;
  readonly deletedDate?: number | null;
  readonly followed?: boolean;
  readonly followedBack?: boolean;
  readonly collabed?: boolean;
  readonly acceptsSubmissions?: boolean;
  readonly publisherAccountStatus?: PublisherAccountStatus;
  readonly pelgraExclusive?: boolean;
  readonly joinDate?: number;

  /** A stored profile is the full record exactly when it has its detail. */
  readonly detail?: ProfileDetail;
  readonly summary?: ProfileSummary;
  readonly social?: ProfileSocial;
  readonly account?: ProfileAccount;
  readonly admin?: ProfileAdminInfo;
}

/** Names the profile that a request is about. */
export type ProfileSlug = Pick<Profile, 'slug'>;

export interface ProfileDetail {
  readonly contact?: ProfileContact;
  readonly city?: {
    readonly displayName: string;
    readonly country: string;
    readonly lat?: number;
    readonly lon?: number;
  } | null;
  readonly bio?: string | null;
  readonly tagline?: string | null;
  readonly joinDate?: number | null;
  readonly publicWorkCount?: number;
  readonly digitals?: readonly ProfileModelDigital[];
  readonly measurements?: Measurements | null;
  readonly managedReps?: readonly ManagedRep[];
  readonly reps?: readonly ProfileRep[];
  /** Null until the member has said it. */
  readonly paidProjects?: boolean | null;
  readonly unpaidCollaborations?: boolean | null;
  readonly experienceLevel?: ExperienceLevel | null;
  readonly hiringPreferences?: HiringPreferences | null;
  readonly ctaButtonType?: 'hire' | 'collab' | 'sayHi' | null;
  readonly websiteEnabled?: boolean;
  readonly bioLinksEnabled?: boolean;
  readonly websiteDomain?: string | null;
  readonly allowSearchEngines?: boolean;
  readonly instagramStatus?: string | null;
  readonly heroHasSensitiveContent?: boolean;
  readonly managedByParentName?: string | null;
  readonly muted?: boolean;
  readonly connected?: boolean;
}

export interface ProfileContact {
  readonly instagram?: string | null;
  readonly instagramVerified?: boolean;
  readonly website?: string | null;
  readonly email?: string | null;
  readonly phone?: string | null;
  readonly facebook?: string | null;
  readonly twitter?: string | null;
  readonly tumbler?: string | null;
  readonly tiktok?: string | null;
  readonly youtube?: string | null;
  readonly pinterest?: string | null;
}

/** A profile that this member represents. */
export interface ManagedRep {
  readonly id: number;
  readonly managedProfile: Profile;
  readonly title: string;
  readonly isOwner?: boolean;
  readonly displayPosition?: number | null;
  readonly displayPublicly?: boolean;
}

/** A member who represents this organisation. */
export interface ProfileRep {
  readonly id: number;
  readonly repProfile: Profile;
  readonly title: string;
  readonly displayPosition?: number | null;
  readonly displayPublicly?: boolean;
  readonly sendNotifications?: boolean;
  readonly isOwner?: boolean;
}

/** A picture or film that shows a model as they are, in one of the set poses. */
export interface ProfileModelDigital {
  readonly id: number;
  readonly shotType: ModelDigitalShotType;
  readonly attachment?: Attachment | null;
  readonly dateCreated: number;
}

export interface HiringPreferences {
  readonly hiringFrequency: HiringFrequency | null;
  /** The specialties that the member looks for. */
  readonly creativeTypes: readonly string[];
  /** Where the chosen range begins. */
  readonly typicalBudget: number | null;
  readonly currencyCode: string | null;
  readonly nextProjectTimeframe: 'right_now' | 'within_30_days' | 'within_6_months' | 'dont_know' | null;
}

export interface ProfileSummary {
  readonly followerCount: number;
  readonly connectionCount: number;
  readonly collabCount: number;
  readonly loveCount: number;
}

export interface ProfileSocial {
  readonly instagramFollowerCount: number;
  readonly instagramEngagementRate: number;
}

/** The private side of a profile; also the session's `account`. */
export interface ProfileAccount {
  readonly email: string | null;
  readonly dateCheckedActivity?: number | null;
  readonly alwaysShowSensitiveContent?: boolean;
  readonly over18?: boolean;
  readonly privateWorkCount?: number;
  readonly lastActiveDate?: number | null;
  readonly oldSlug?: string | null;
  readonly notableStatus?: string | null;
  readonly legacyAgencyName?: string | null;
  readonly identityVerified?: boolean;
  readonly instagramAuthorized?: boolean;
  readonly facebookAuthorized?: boolean;
  readonly googleAuthorized?: boolean;
  readonly appleAuthorized?: boolean;
  readonly emailSettings?: readonly EmailSetting[];
  readonly accountOwners?: readonly AccountOwner[];
  readonly orgSettings?: OrgSettings;
  readonly signupInvite?: { readonly token: string; readonly submissionId?: number | null } | null;
  readonly subscriptionCommissionTermsAgreedDate?: number | null;
}

/** How often the service sends one kind of e-mail. */
export interface EmailSetting {
  readonly id: number;
  readonly notificationType: string;
  readonly intervalType: 'immediately' | 'daily' | 'weekly' | 'never' | 'always';
}

/** Whom the service turns to about an organisation. Always saved whole. */
export interface OrgSettings {
  readonly contactName?: string | null;
  readonly contactEmail?: string | null;
  readonly contactPhone?: string | null;
  readonly billingName?: string | null;
  readonly billingEmail?: string | null;
  readonly paypalEmail?: string | null;
  readonly publicationUrl?: string | null;
}

export interface AccountOwner {
  readonly id: number;
  readonly ownerProfileId: number;
  readonly fullLegalName?: string | null;
  readonly email?: string | null;
  readonly phone?: string | null;
}

export interface ProfileAdminInfo {
  readonly locked: boolean;
  readonly lockedReason: string | null;
  readonly over18: boolean;
  readonly deletedDate: number | null;
  readonly dateCreated: number;
  readonly adminTags: readonly string[];
  readonly muted: boolean;
  readonly trustedCurator: boolean;
  readonly boost: number;
  readonly emails: readonly ProfileEmail[];
  readonly stripeCustomerId: string | null;
}

export interface ProfileEmail {
  readonly id: number;
  readonly email: string;
  readonly isDefault: boolean;
  readonly suppressionReason: 'bounce' | 'complaint' | null;
  readonly suppressionDate?: number | null;
}
