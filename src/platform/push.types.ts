/** A notification as the device hands it over. */
export interface PushMessage {
  /** When it arrived, in milliseconds. */
  readonly date: number;
  readonly request: {
    readonly identifier: string;
    readonly content: PushContent;
    readonly trigger: unknown;
  };
}

export interface PushContent {
  readonly title: string | null;
  readonly subtitle: string | null;
  readonly body: string | null;
  readonly data: Readonly<Record<string, unknown>>;
  /** Present only when the notification sets the app's badge. */
  readonly badge?: number | null;
  readonly sound: unknown;
}

/** The member's press on a notification. */
export interface PushTap {
  readonly notification: PushMessage;
}

/** What the device does with a notification that arrives while the app is open. */
export interface ForegroundAnswer {
  readonly shouldShowAlert: boolean;
  readonly shouldPlaySound: boolean;
  readonly shouldSetBadge: boolean;
}

export interface PushPermission {
  readonly status: string;
}

export interface NativePushToken {
  readonly type: string;
  readonly data: unknown;
}
