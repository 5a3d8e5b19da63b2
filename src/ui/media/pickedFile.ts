/** A file that the member picked, with its content ready for upload. */
export type PickedFile = PickedMedia | PickedDocument;

interface PickedMedia {
  readonly type: 'imagePicker';
  readonly name: string;
  readonly data: {
    readonly type: 'image' | 'video';
    readonly width: number;
    readonly height: number;
    readonly uri: string;
  };
  readonly blob: Blob;
}

interface PickedDocument {
  readonly type: 'documentPicker';
  readonly name: string;
  readonly data: { readonly type: string; readonly uri: string };
  readonly blob: Blob;
}
