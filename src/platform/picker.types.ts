/** A photo or film from the camera or the library. */
export interface PickedAsset {
  readonly type?: string | null;
  readonly uri: string;
  readonly width: number;
  readonly height: number;
}

/** Any file of the device. */
export interface PickedDocumentAsset {
  readonly name: string;
  readonly uri: string;
  readonly mimeType?: string;
  /** Why the phone can't hand it over: it may lie in a cloud that is out of reach. */
  readonly failure?: unknown;
}

export type MediaKind = 'image' | 'video' | 'all';
