import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProgress {
  /** In seconds, as all times here. */
  readonly position: number;
  /** Null until it is known. */
  readonly duration: number | null;
  readonly finished: boolean;
}

export interface VideoViewProps {
  readonly url: string;
  readonly playing: boolean;
  /** The player's own buttons. */
  readonly controls?: boolean;
  readonly loop?: boolean;
  readonly muted?: boolean;
  readonly rate?: number;
  readonly resizeMode?: 'cover' | 'contain';
  readonly startSeconds?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly onError?: (error: Error) => void;
  /** Comes several times a second while the film plays, and at its end; `seek` goes on from another time. */
  readonly onProgress?: (progress: VideoProgress, seek: (seconds: number) => void) => void;
}
