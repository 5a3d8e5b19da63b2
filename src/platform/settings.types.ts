/** What the build, or the page that serves the app, says about this run. Secrets never stand here. */
export interface Settings {
  readonly stage?: string;
  readonly appUrl?: string;
  readonly apiUrl?: string;
  readonly uploadsUrl?: string;
  readonly facebookAppId?: string;
  /** The system brings links to this host to the app. */
  readonly linkHost?: string;
}
