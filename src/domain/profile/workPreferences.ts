import type { KeyedRecord } from '@/core/store/keyedRecord';
import type { JobRateType } from '@/core/vocabulary/enums';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly workPreferencesBySlug?: KeyedRecord<WorkPreferenceSettings> | null;
  }
}

/** One kind of work that a member is open to, as the service stores it. */
export interface ProfileServiceOffering {
  readonly isPaid: boolean;
  readonly description: string;
  readonly rateType: JobRateType;
  readonly currencyMajorPart: number;
  readonly currencyCode: string;
}

/** What a member is open to, as the settings show it. */
export interface WorkPreferenceSettings {
  readonly paidProjects: boolean;
  readonly paidProjectsDescription?: string | null;
  readonly unpaidCollaborations: boolean;
  readonly unpaidCollaborationDescription?: string | null;
  readonly rateType: JobRateType;
  /** Null whenever the rate is negotiable; digits as they were typed in a form. */
  readonly rate: number | string | null;
  readonly currencyCode: string;
}
