export interface Specialty {
  readonly name: string;
  /** Only organisations can have it. */
  readonly orgOnly: boolean;
}
