import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import { logChanges } from './administration/changeLog';
import { Db } from './db';
import { conversations } from './messages/conversations';
import { channels } from './notifications/channels';
import { pictureSettings } from './pictures/pictureRoutes';
import { addExtras } from './profile/addExtras';
import { collaborators } from './profile/collaborators';
import { follows } from './profile/follows';
import { type Member, members } from './profile/members';
import { secondProfiles } from './profile/secondProfiles';
import { supportRequests } from './requests/supportRequests';
import { routes } from './routes';
import { type Answer, failure, Refusal } from './server/answers';
import { Call } from './server/call';
import { getPath, readRequest } from './server/readRequest';
import { createRouter, type Handler } from './server/router';
import { allowOrigin, sendAnswer, sendJson } from './server/send';
import { createSite } from './server/site';
import { type NextAnswer, Switches } from './server/switches';
import { logins } from './session/logins';
import { mails } from './session/mails';
import { works } from './work/works';

export interface ServiceOptions {
  /** 0 takes any free one. */
  readonly port?: number;
  /** Who is logged in on a browser that never logged in or out; null is a visitor. */
  readonly member?: string | null;
  /** Folder of the built web app, to be served from the same address. */
  readonly site?: string;
  /** How many more people there are, to see how searches take it. */
  readonly extras?: number;
  /** Sends the small prints in all sizes, and uploads as they came: drawing takes time, and nobody looks closely. */
  readonly hasSmallPictures?: boolean;
}

export type Service = Awaited<ReturnType<typeof createService>>;

const DEFAULT_MEMBER = 'mirelapetrosian';
const match = createRouter(routes);

/** Starts a service with a world of its own, which it remembers until it is closed. */
export async function createService(options: ServiceOptions = {}) {
  const { port = 0, member = DEFAULT_MEMBER, site, extras = 0, hasSmallPictures = false } = options;
  const db = new Db();
  // Nobody waits for the world later.
  for (const make of [works, follows, collaborators, conversations, secondProfiles, supportRequests])
    db.get<unknown>(make);
  addExtras(db, extras);
  db.get(pictureSettings).hasSmallPictures = hasSmallPictures;
  const switches = new Switches();
  const server = createServer((request, response) => void serve(request, response));
  await new Promise<void>((done, failed) => server.once('error', failed).listen(port, done));

  const { port: ownPort } = server.address() as AddressInfo;
  const url = `http://localhost:${ownPort}`;
  const cookieName = `session${ownPort}`; // a browser sends one host's cookies to all its ports
  const serveSite = site === undefined ? null : createSite(site, url);
  logIn(member);

  function findMember(slug: string): Member {
    const found = db.get(members).bySlug(slug);
    if (!found) throw new Error(`Nobody is called "${slug}"`);
    return found;
  }

  function logIn(slug: string | null) {
    db.get(logins).setDefault(slug === null ? null : findMember(slug));
  }

  async function serve(incoming: IncomingMessage, response: ServerResponse) {
    allowOrigin(incoming, response);
    if (incoming.method === 'OPTIONS') return void response.writeHead(204).end();

    try {
      const order = switches.take(getPath(incoming.url ?? '/'));
      if (order?.dropAfter !== undefined) return await cutConnection(incoming, order.dropAfter);

      const request = await readRequest(incoming);
      const { method, path } = request;
      switches.note(request);

      if (order?.delay) await wait(order.delay);
      if (order?.drop) return void incoming.socket.destroy();
      if (order?.status) response.statusCode = order.status;
      if (typeof order?.answer === 'string') return void response.end(order.answer);
      if (order?.answer !== undefined) return sendJson(response, order.answer);

      // The web app's own pages show in a frame only: elsewhere their addresses are the app's.
      const isFramed = !request.isApi && (incoming.headers['sec-fetch-dest'] === 'iframe' || !serveSite);
      const found = (isFramed && method === 'GET' && match('FRAME', path)) || match(method, path);
      if (!found && serveSite && method === 'GET' && !request.isApi) {
        return sendAnswer(response, await serveSite(path));
      }
      if (!found) throw new Refusal('notFound', 'We couldn’t find what you are looking for.');

      const known = db.get(logins);
      const cookie =
        readCookie(incoming, cookieName) ??
        readCookie(incoming, `${cookieName}framed`) ??
        known.getCookieOfForm(request.body.formToken);
      const login = known.open(cookie, request, (value) => {
        response.setHeader('Set-Cookie', [
          `${cookieName}=${value}; Path=/; HttpOnly; SameSite=Lax`,
          // The app's frames belong to no site, so their pages need one that goes along from anywhere.
          `${cookieName}framed=${value}; Path=/; HttpOnly; SameSite=None; Secure`,
        ]);
      });
      sendAnswer(response, await answer(found.handler, new Call(db, login, request, found.params)));
    } catch (error) {
      if (!incoming.complete) return; // the client hung up half-way
      if (!(error instanceof Refusal)) console.error(error);
      const refusal = error instanceof Refusal ? error : new Refusal('error', 'Something went wrong.');
      sendJson(response, failure(refusal));
    }
  }

  return {
    url,
    port: ownPort,
    db,
    /** From now on every browser is this member's, or a visitor's. */
    logIn,
    /** Bodies of the requests of this kind, the first one first. */
    received: (method: string, path: string) => switches.received(method, path),
    /** Delays, refuses or breaks the next answer of a path; gives a way to end that early. */
    next: (path: string, answer: NextAnswer) => switches.order(path, answer),
    /** What was mailed to an address, the newest first. */
    mails: (to: string) => db.get(mails).filter((mail) => mail.to === to),
    /** Sends a realtime notification to a member's open apps. */
    push: (slug: string, message: Record<string, unknown>) =>
      db.get(channels).send(findMember(slug).id, message),
    async close() {
      const closed = new Promise((done) => server.close(done));
      server.closeAllConnections();
      await closed;
    },
  };
}

async function answer(handler: Handler, call: Call): Promise<Answer> {
  try {
    return await handler(call);
  } catch (error) {
    const isForbidden = error instanceof Refusal && error.status === 'unauthorized';
    if (isForbidden && call.request.method !== 'GET') call.requireMember(); // a visitor may be somebody who may
    throw error;
  } finally {
    logChanges(call);
  }
}

async function cutConnection(incoming: IncomingMessage, afterBytes: number) {
  const { socket } = incoming;
  let received = 0;
  for await (const chunk of incoming) {
    received += (chunk as Buffer).length;
    if (received >= afterBytes) break;
  }
  socket.destroy();
}

function readCookie({ headers }: IncomingMessage, name: string) {
  const pairs = (headers.cookie ?? '').split('; ');
  return pairs.find((pair) => pair.startsWith(`${name}=`))?.slice(name.length + 1);
}
