import { File } from 'expo-file-system';

/** A picked file is sent from where it lies: a long film would not fit into the app's memory. */
export function getUploadBody(content: FormData | Blob): FormData | Blob {
  return 'uri' in content ? ({ uri: content.uri } as unknown as Blob) : content;
}

/** The phone clears picked files away when it needs the room. Its network only says that nothing could be sent. */
export function isContentGone(content: FormData | Blob): boolean {
  return 'uri' in content && !new File(content.uri as string).exists;
}
