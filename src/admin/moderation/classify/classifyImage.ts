import { isRecord } from '@/core/errors';
import { config } from '@/core/settings/config';

export interface ClassifierRow {
  readonly text: string;
  /** From 0 to 1. */
  readonly score: number;
}

interface ClassifyParams {
  readonly url: string;
  readonly choices: readonly string[];
}

/** Asks how well each of the choices describes a picture. The web app answers, without the service's envelope. */
export async function classifyImage(params: ClassifyParams): Promise<readonly ClassifierRow[]> {
  const response = await fetch(`${config.appUrl}/app-api/classify-image`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    credentials: 'include',
    body: JSON.stringify(params),
  });
  const answer: unknown = await response.json();
  if (!isRecord(answer) || answer.status !== 'ok' || !Array.isArray(answer.result)) {
    throw new Error('Invalid classify response');
  }
  return answer.result as ClassifierRow[];
}
