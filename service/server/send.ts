import type { IncomingMessage, ServerResponse } from 'node:http';

import { type Answer, OpenAnswer, PlainAnswer, success } from './answers';

/** The app's page comes from another port, so it needs leave to read answers and to send its cookies. */
export function allowOrigin({ headers }: IncomingMessage, response: ServerResponse) {
  if (!headers.origin) return;
  response.setHeader('Access-Control-Allow-Origin', headers.origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader('Access-Control-Allow-Headers', 'Pragma, Cache-Control, Content-Type');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE, OPTIONS');
  response.setHeader('Access-Control-Max-Age', '600');
  response.setHeader('Vary', 'Origin');
}

export function sendAnswer(response: ServerResponse, answer: Answer) {
  if (answer instanceof OpenAnswer) {
    answer.open(response);
  } else if (answer instanceof PlainAnswer) {
    // A test may have chosen another status already.
    const status = response.statusCode === 200 ? answer.status : response.statusCode;
    const length = { 'Content-Length': Buffer.byteLength(answer.body) };
    response.writeHead(status, { 'Content-Type': answer.contentType, ...length, ...answer.headers });
    response.end(answer.body);
  } else {
    sendJson(response, success(!answer ? [] : 'recordType' in answer ? [answer] : answer));
  }
}

export function sendJson(response: ServerResponse, value: unknown) {
  response.setHeader('Content-Type', 'application/json').end(toAscii(JSON.stringify(value)));
}

/** One accent makes a whole answer twice as long in the app's memory, and slower to read. */
const toAscii = (json: string) =>
  json.replace(/[\u0080-\uffff]/g, (char) => `\\u${char.charCodeAt(0).toString(16).padStart(4, '0')}`);
