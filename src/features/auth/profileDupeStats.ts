/** How many profiles may be second ones of the same member. */
export interface ProfileDupeStats {
  readonly dupeReportTotalCount: number;
  readonly mergeableDupeReportTotalCount: number;
  readonly mergeableDupeReportClaimedCount: number;
}
