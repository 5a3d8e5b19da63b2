export interface GoogleOptions {
  readonly scopes: string[];
  readonly webClientId: string;
  /** Needed for a code that the service can use in the member's absence. */
  readonly offlineAccess: boolean;
}
