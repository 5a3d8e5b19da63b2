import type { OrganizationAccountType } from '@/core/vocabulary/enums';
import type { CityDetail } from '@/domain/places/citySearch';
import type { FieldRules } from '@/ui/controls/fieldRules';

/** What a member has said so far about the organisation that they are adding. It is created from this record. */
export interface TempAddBusinessData {
  /** Of the organisation, once it is there. */
  readonly addedSlug: string | null;
  readonly organizationAccountType: OrganizationAccountType | null;
  readonly selectedGoals: readonly string[] | null;
  readonly otherGoals: string | null;
  readonly fullName: string | null;
  readonly defaultSpecialtyName: string | null;
  /** Of the member, as somebody who speaks for it. */
  readonly title: string | null;
  readonly city: CityDetail | null;
}

export const EMPTY_TEMP_ADD_BUSINESS_DATA: TempAddBusinessData = {
  addedSlug: null,
  organizationAccountType: null,
  selectedGoals: null,
  otherGoals: null,
  fullName: null,
  defaultSpecialtyName: null,
  title: null,
  city: null,
};

const aboutItsKind = { about: ['organizationAccountType', 'defaultSpecialtyName'] } as const;

export const tempAddBusinessFields: FieldRules<TempAddBusinessData> = {
  defaultSpecialtyName: { about: ['organizationAccountType'] },
  selectedGoals: aboutItsKind,
  otherGoals: aboutItsKind,
  title: aboutItsKind,
};

/** Whether an organisation can be created from it. */
export function isTempAddBusinessDataValid(data: TempAddBusinessData): boolean {
  return Boolean(data.organizationAccountType && data.fullName && data.defaultSpecialtyName);
}

/** For a member who leaves these questions open. The name is the one thing that nobody can make up. */
export function addPlaceholderTempBusinessData(data: Partial<TempAddBusinessData>): TempAddBusinessData {
  return {
    ...EMPTY_TEMP_ADD_BUSINESS_DATA,
    ...data,
    organizationAccountType: data.organizationAccountType || 'business',
    defaultSpecialtyName: 'Other',
  };
}
