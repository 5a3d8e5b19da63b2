/** A picked file is sent from where it lies: a long film would not fit into the app's memory. */
export function getUploadBody(content: FormData | Blob): FormData | Blob {
  return 'uri' in content ? ({ uri: content.uri } as unknown as Blob) : content;
}
