export interface Download {
  /** The answer's HTTP status; 300 and above come without a usable file. */
  readonly status: number;
  readonly uri: string;
}
