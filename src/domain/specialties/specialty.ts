declare module '@/core/store/storeState' {
  interface StoreState {
    readonly approvedSpecialties?: readonly Specialty[] | null;
  }
}

export interface Specialty {
  readonly name: string;
  /** Only organisations can have it. */
  readonly orgOnly: boolean;
}
