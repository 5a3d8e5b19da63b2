export interface SharedLink {
  readonly url: string;
  /** The subject, for targets that have one. */
  readonly title?: string;
  readonly message?: string;
}

export interface ShareResult {
  readonly dismissed: boolean;
  /** The app that the member chose, where the system tells. */
  readonly target: string | null;
}
