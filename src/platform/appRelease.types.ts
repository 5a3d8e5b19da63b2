export interface AppRelease {
  /** "4.2.0" */
  readonly version: string | null;
  readonly build: string | null;
}
