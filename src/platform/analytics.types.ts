export interface AnalyticsOptions {
  /** None for a visitor. */
  readonly userId: string | undefined;
  readonly minIdLength: number;
}

export type AnalyticsProperties = Readonly<Record<string, unknown>>;
