export interface LaunchLink {
  readonly address: string;
  /** What was saved later is newer than the link. */
  readonly pressedAt: number;
}
