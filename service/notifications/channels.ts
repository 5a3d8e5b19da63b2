import type { ServerResponse } from 'node:http';

import type { Db } from '../db';

/** Event name of every message that tells a member something new. */
const EVENT = 'in-app-notification';
const HEARTBEAT = 25_000;

export const getChannelName = (id: number) => `private-profile-${id}`;

/** The members' private channels, and the apps that listen to them. */
export class Channels {
  private readonly listeners = new Map<string, Set<ServerResponse>>();

  open(channel: string, response: ServerResponse) {
    const open = this.listeners.get(channel) ?? new Set();
    this.listeners.set(channel, open.add(response));

    response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
    response.write(':\n\n');
    const timer = setInterval(() => response.write(':\n\n'), HEARTBEAT);
    response.on('close', () => {
      clearInterval(timer);
      open.delete(response);
    });
  }

  /** Whether the member has the app open. */
  isListening(id: number): boolean {
    return (this.listeners.get(getChannelName(id))?.size ?? 0) > 0;
  }

  send(id: number, message: Readonly<Record<string, unknown>>) {
    const text = JSON.stringify(message);
    for (const listener of this.listeners.get(getChannelName(id)) ?? []) {
      listener.write(`event: ${EVENT}\ndata: ${text}\n\n`);
    }
  }
}

export const channels = (_db: Db) => new Channels();
