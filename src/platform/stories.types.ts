export interface CaptureOptions {
  readonly format: 'png' | 'jpg';
  readonly quality: number;
}

export interface Story {
  /** The address of the picture. */
  readonly image: string;
  /** Names our app to the one that takes the story. */
  readonly appId: string;
  /** The colours behind the picture. */
  readonly top: string;
  readonly bottom: string;
  /** Where the story leads. */
  readonly url: string;
}
