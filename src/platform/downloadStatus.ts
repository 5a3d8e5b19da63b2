/** The service refuses a file in a good answer that holds JSON; here that counts as "forbidden". */
export function getDownloadStatus({ status, headers }: Response, name: string): number {
  const isJson = /^application\/json\b/i.test(headers.get('content-type') ?? '');
  return status < 300 && isJson && !/\.json$/i.test(name) ? 403 : status;
}
