import { withinAMinute } from '@/core/api/withinAMinute';
import { isRecord, normalizeError } from '@/core/errors';
import { config } from '@/core/settings/config';
import { reportError } from '@/core/tracking/reportError';

/** A place in the space that texts and pictures share: what is alike lies close together. */
export type Embedding = readonly number[];

const known = new Map<string, Embedding>();

/** The place of a text, or of the image at an address. Each input is asked for once. */
export async function fetchClipEmbedding(input: string): Promise<Embedding> {
  const embedding = known.get(input) ?? (await requestEmbedding(input));
  known.set(input, embedding);
  return embedding;
}

async function requestEmbedding(input: string): Promise<Embedding> {
  try {
    return await withinAMinute(async (signal) => {
      const response = await fetch(`${config.appUrl}/app-api/clip-embedding`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ input }),
        signal,
      });
      return readEmbedding(await response.json());
    });
  } catch (error) {
    reportError(new Error(`Error retrieving clip embeddings: ${String(normalizeError(error))}`));
    throw new Error('Invalid clip embedding response');
  }
}

/** The web application answers in plain JSON, without the service's envelope. */
function readEmbedding(answer: unknown): Embedding {
  const { status, embedding, error } = isRecord(answer) ? answer : {};
  if (
    status === 'ok' &&
    Array.isArray(embedding) &&
    embedding.length > 0 &&
    embedding.every(Number.isFinite)
  ) {
    return embedding as number[];
  }
  const problem = new Error('Invalid json data in clip embedding response');
  reportError(problem, { extra: { answer } });
  if (config.stage !== 'production' && error) console.error('Clip embedding failed', error, answer);
  throw problem;
}

/** A place between several: each pair is an embedding and its share. */
export function combineEmbeddings(parts: readonly (readonly [Embedding, number])[]): Embedding {
  const total = parts.reduce((sum, [, weight]) => sum + weight, 0);
  if (Math.abs(total - 1) > 0.000001) throw new Error('Weights must sum up to 1.');
  const [first] = parts;
  if (parts.some(([embedding]) => embedding.length !== first?.[0].length)) {
    throw new Error('Each embedding must have the same dimensions.');
  }
  return (first?.[0] ?? []).map((_, index) =>
    parts.reduce((sum, [embedding, weight]) => sum + weight * embedding[index]!, 0),
  );
}
