import type { IncomingMessage } from 'node:http';

import { Refusal } from './answers';

export interface ServiceRequest {
  readonly method: string;
  /** Without the "/api" that the service's own endpoints stand under. */
  readonly path: string;
  readonly isApi: boolean;
  readonly query: URLSearchParams;
  /** The service's own address, as this client knows it. */
  readonly origin: string;
  readonly userAgent: string;
  /** Fields sent as JSON or as a form; empty when a file came. */
  readonly body: Readonly<Record<string, unknown>>;
  readonly bytes: Buffer;
  readonly contentType: string;
}

export async function readRequest(request: IncomingMessage): Promise<ServiceRequest> {
  const address = request.url ?? '/';
  const contentType = request.headers['content-type'] ?? '';
  const bytes = await readBytes(request);
  return {
    method: request.method === 'HEAD' ? 'GET' : (request.method ?? 'GET'),
    path: getPath(address),
    isApi: address.startsWith('/api/'),
    query: new URLSearchParams(/\?([^#]*)/.exec(address)?.[1]),
    origin: `http://${request.headers.host ?? 'localhost'}`,
    userAgent: request.headers['user-agent'] ?? '',
    body: readBody(bytes, contentType),
    bytes,
    contentType,
  };
}

/** An endpoint's path, as the tests' switches and the routes name it. */
export function getPath(address: string): string {
  return address.replace(/[?#].*$/s, '').replace(/^\/api(?=\/)/, '');
}

async function readBytes(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

function readBody(bytes: Buffer, contentType: string): Readonly<Record<string, unknown>> {
  if (contentType.includes('urlencoded')) return Object.fromEntries(new URLSearchParams(bytes.toString()));
  if (!contentType.includes('json') || bytes.length === 0) return {};
  try {
    const body: unknown = JSON.parse(bytes.toString());
    return typeof body === 'object' && body !== null ? { ...body } : {};
  } catch {
    throw new Refusal('badRequest', 'We couldn’t read what your app sent.');
  }
}
