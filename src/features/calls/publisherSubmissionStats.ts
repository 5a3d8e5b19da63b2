export interface PublisherSubmissionStats {
  /** 0 to 100 */
  readonly categoryAcceptPercent: number;
  /** 0 to 100 */
  readonly publisherAcceptPercent: number;
  /** 0 to 1; 1 is the publisher with the most submissions. */
  readonly submissionVolumePercentileRank: number;
}
