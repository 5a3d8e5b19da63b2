import { BookOpenIcon } from 'phosphor-react-native/src/icons/BookOpen';
import { BuildingsIcon } from 'phosphor-react-native/src/icons/Buildings';
import { CameraIcon } from 'phosphor-react-native/src/icons/Camera';
import { CoatHangerIcon } from 'phosphor-react-native/src/icons/CoatHanger';
import { StorefrontIcon } from 'phosphor-react-native/src/icons/Storefront';

import { t } from '@/core/texts/translations';
import type { OrganizationAccountType } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { isPhotographyBusiness } from '@/domain/specialties/specialties';

/** What members call their business. Photographers' businesses are an account type with a specialty of their own. */
export const businessKinds = [
  {
    accountType: 'agency',
    specialtyName: null,
    label: 'kindAgency',
    hint: 'kindAgencyMeans',
    Icon: BuildingsIcon,
    color: '#4ae5f5',
  },
  {
    accountType: 'brand',
    specialtyName: null,
    label: 'kindBrand',
    hint: 'kindBrandMeans',
    Icon: CoatHangerIcon,
    color: '#ff8fb7',
  },
  {
    accountType: 'publisher',
    specialtyName: null,
    label: 'kindPublisher',
    hint: 'kindPublisherMeans',
    Icon: BookOpenIcon,
    color: '#ffc75f',
  },
  {
    accountType: 'business',
    specialtyName: 'Photography Business',
    label: 'kindPhotography',
    hint: 'kindPhotographyMeans',
    Icon: CameraIcon,
    color: '#b780ff',
  },
  {
    accountType: 'business',
    specialtyName: null,
    label: 'kindOther',
    hint: 'kindOtherMeans',
    Icon: StorefrontIcon,
    color: '#7be495',
  },
] as const;

export type BusinessKind = (typeof businessKinds)[number];

export function findBusinessKind(
  accountType: OrganizationAccountType | null | undefined,
  specialtyName: string | null | undefined,
): BusinessKind | undefined {
  const isPhotography = isPhotographyBusiness(accountType, specialtyName);
  return businessKinds.find(
    (kind) => kind.accountType === accountType && (kind.specialtyName !== null) === isPhotography,
  );
}

const typeNames = {
  agency: 'Agency',
  brand: 'Brand',
  publisher: 'kindPublisher',
  business: 'Business',
} as const;

export function getBusinessTypeName({
  organizationAccountType,
}: Pick<Profile, 'organizationAccountType'>): string {
  return t(typeNames[organizationAccountType ?? 'business']);
}

/** What statistics call it. */
export function getAdjustedAccountType(
  accountType: OrganizationAccountType,
  specialtyName: string | null | undefined,
): OrganizationAccountType | 'photographyBusiness' {
  return isPhotographyBusiness(accountType, specialtyName) ? 'photographyBusiness' : accountType;
}
