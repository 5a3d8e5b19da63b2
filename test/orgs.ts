import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile, ProfileRep } from '@/domain/profile/profile';

import { ana } from './members';

/** A magazine that takes submissions. */
export const vela: Profile = {
  ...ana,
  id: 70,
  slug: 'vela',
  fullName: 'Vela',
  profileType: 'organization',
  organizationAccountType: 'publisher',
  defaultSpecialtyName: 'Publication',
  acceptsSubmissions: true,
};

/** An agency that shows its talents. */
export const moss: Profile = {
  ...vela,
  id: 71,
  slug: 'moss',
  fullName: 'Moss Models',
  organizationAccountType: 'agency',
  defaultSpecialtyName: 'Modeling Agency',
  profileLevel: 'pro',
  acceptsSubmissions: false,
};

/** An open call of Vela; its slug is made of its id. */
export function createCall({ id = 1, ...call }: Partial<SubmissionCategory> = {}): SubmissionCategory {
  return {
    id,
    owner: vela,
    slug: `call-${id}`,
    title: `Call ${id}`,
    heroUuid: null,
    heroHasSensitiveContent: false,
    medium: 'print',
    genres: ['fashion'],
    themeType: 'themed',
    visibility: 'public',
    listingOnly: false,
    publishedDate: 1000,
    openDate: 1000,
    closeDate: null,
    archivedDate: null,
    expectedPublicationDate: null,
    expectedDaysUntilPublished: 30,
    autoRejectDays: 30,
    exclusivityRequired: false,
    exclusivityReleaseDays: null,
    minImages: 1,
    maxImages: 10,
    allowedExtensions: ['jpg'],
    imageColorProfile: 'sRGB',
    imageRequirements: [],
    videoRequirements: [],
    strictImageRequirements: false,
    receivedText: '',
    acceptText: '',
    rejectText: '',
    cancelText: '',
    saved: false,
    sponsored: false,
    publicCategoryCount: 1,
    ...call,
  };
}

/** Somebody of an organisation's team, whom everybody may see. */
export function createRep(fullName: string, rep: Partial<ProfileRep> = {}): ProfileRep {
  const id = fullName.length + fullName.charCodeAt(0);
  const repProfile = { ...ana, id, slug: fullName.toLowerCase(), fullName };
  return { id, repProfile, title: '', displayPublicly: true, ...rep };
}
