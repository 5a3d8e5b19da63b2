import type { ServerResponse } from 'node:http';

import type { Db } from '../db';
import type { Login } from '../session/logins';

/** Event name of every message that tells a member something new. */
const EVENT = 'in-app-notification';
const HEARTBEAT = 25_000;

export const getChannelName = (id: number) => `private-profile-${id}`;

/** The apps that listen to their member's private channel. */
export class Channels {
  /** With the login that each came with: who is logged out meanwhile hears no more. */
  private readonly listeners = new Map<ServerResponse, Login>();

  open(login: Login, response: ServerResponse) {
    this.listeners.set(response, login);
    response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    response.write(':\n\n');
    const timer = setInterval(() => response.write(':\n\n'), HEARTBEAT);
    response.on('close', () => {
      clearInterval(timer);
      this.listeners.delete(response);
    });
  }

  /** Whether the member has the app open. */
  isListening(id: number): boolean {
    return this.of(id).length > 0;
  }

  /** `by` is the login that it is about: the app there knows. */
  send(id: number, message: Readonly<Record<string, unknown>>, by?: Login) {
    const text = JSON.stringify(message);
    for (const [response, { session }] of this.of(id))
      if (!by || session !== by.session) response.write(`event: ${EVENT}\ndata: ${text}\n\n`);
  }

  private of(id: number) {
    return [...this.listeners].filter(([, login]) => login.member?.id === id);
  }
}

export const channels = (_db: Db) => new Channels();
