export interface Mail {
  readonly subject: string;
  readonly body: string;
  readonly recipients?: readonly string[];
}

/** What became of a message, as far as the system tells. */
export type ComposerAnswer = 'sent' | 'cancelled' | 'unknown';
