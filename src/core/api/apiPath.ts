import { InvariantError } from '@/core/errors';

/**
 * Builds a path of the service from text and values: apiPath`/v2/works/${slug}`. Values may come from links that anyone
 * can write, so each stays within its own segment.
 */
export function apiPath(texts: TemplateStringsArray, ...values: readonly (string | number)[]): string {
  return texts.reduce((path, text, index) => path + encodeSegment(values[index - 1]) + text);
}

function encodeSegment(value: string | number | undefined): string {
  const segment = value == null ? '' : String(value);
  if (segment === '' || segment === '.' || segment === '..') {
    throw new InvariantError(`Invalid segment in API path: "${segment}"`);
  }
  try {
    return encodeURIComponent(segment);
  } catch {
    throw new InvariantError('Malformed text in API path'); // half a surrogate pair
  }
}
