/** A browser keeps large files out of memory by itself. */
export function getUploadBody(content: FormData | Blob): FormData | Blob {
  return content;
}

export function isContentGone(_content: FormData | Blob): boolean {
  return false;
}
