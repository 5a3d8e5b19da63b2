import { Refusal } from '../server/answers';
import type { ServiceRequest } from '../server/readRequest';

interface FormFile {
  readonly bytes: Buffer;
  readonly contentType: string;
}

/** The first file of a form that was sent with files. */
export function readFormFile({ bytes, contentType }: ServiceRequest): FormFile {
  const boundary = /boundary="?([^";]+)/.exec(contentType)?.[1];
  const headEnd = bytes.indexOf('\r\n\r\n');
  const end = boundary ? bytes.indexOf(`\r\n--${boundary}`, headEnd) : -1;
  if (headEnd < 0 || end < 0)
    throw new Refusal('badRequest', 'Your file didn’t reach us. Please send it again.');
  const head = bytes.subarray(0, headEnd).toString();
  return {
    bytes: bytes.subarray(headEnd + 4, end),
    contentType: /^content-type: *(\S+)/im.exec(head)?.[1] ?? 'application/octet-stream',
  };
}
