import { InvariantError } from '@/core/errors';

import { ApiError } from './ApiError';

/**
 * Builds a path of the service from text and values: apiPath`/v2/works/${slug}`. Values may come from links that anyone
 * can write, so each stays within its own segment.
 */
export function apiPath(texts: TemplateStringsArray, ...values: readonly (string | number)[]): string {
  return texts.reduce((path, text, index) => path + encodeSegment(values[index - 1]) + text);
}

/** Whether a record can go by this slug: in a path, "." and ".." lead elsewhere. */
export function isName(slug: string): boolean {
  return slug !== '.' && slug !== '..';
}

function encodeSegment(value: string | number | undefined): string {
  const segment = value == null ? '' : String(value);
  if (segment === '') throw new InvariantError('Empty segment in API path');
  if (!isName(segment)) {
    // The service never hears of it; whoever asks learns what it would say.
    const data = { message: `Nothing is named "${segment}"` };
    throw new ApiError(undefined, { status: 'notFound', payload: [], data }, { url: '' });
  }
  try {
    return encodeURIComponent(segment);
  } catch {
    throw new InvariantError('Malformed text in API path'); // half a surrogate pair
  }
}
