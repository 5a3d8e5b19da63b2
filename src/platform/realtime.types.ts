export interface RealtimeOptions {
  readonly cluster: string;
  /** Where the service says whether this member may listen to a private channel. */
  readonly authEndpoint: string;
}

export interface RealtimeConnection {
  subscribe(channel: string, event: string, listener: (message: unknown) => void): void;
  unsubscribe(channel: string): void;
  onError(listener: (error: unknown) => void): void;
  /** Told each time that a channel begins to tell: first, and again after it was lost. */
  onOpen(listener: (isAgain: boolean) => void): void;
}
