import { setTimeout as sleep } from 'node:timers/promises';
import type { LoggedRequest } from './request-log.ts';

/** A failure to play for the next requests that match. */
export interface Fault {
  /** Pattern over "METHOD /path?query". */
  match: string;
  status?: number;
  /** A text is sent as a page, anything else as a document. Without it the shop itself says no. */
  body?: unknown;
  /** Milliseconds before the request is handled. */
  delay?: number;
  /** "request": the service never sees it. "answer": it is carried out, but its answer is lost. */
  drop?: 'request' | 'answer';
  /**
   * The request arrives twice and is carried out twice; the client gets the second answer. So it goes when a
   * browser, whose answer was lost on a connection already in use, sends the request again by itself.
   */
  twice?: boolean;
  /** The same when the second answer is lost, too. */
  thrice?: boolean;
  /** The line breaks with it: nothing gets through from then on, until the faults are cleared. */
  outage?: boolean;
  times?: number;
}

/** How long every answer takes besides, in milliseconds: the journeys are to be passed on a slow line, too. */
const answerDelay = Number(process.env.ANSWER_DELAY ?? 0);

let faults: Array<Fault & { times: number }> = [];

export const addFault = (fault: Fault) => faults.push({ ...fault, times: fault.times ?? 1 });

export const clearFaults = () => {
  faults = [];
};

const take = (request: string): Fault | undefined => {
  const fault = faults.find((one) => one.times > 0 && new RegExp(one.match).test(request));
  if (fault) fault.times -= 1;
  if (fault?.outage) faults = [{ match: '', drop: 'request', times: Number.POSITIVE_INFINITY }];
  return fault;
};

const answerWith = (body: unknown, status: number) =>
  typeof body === 'string'
    ? new Response(body, { status, headers: { 'Content-Type': 'text/html' } })
    : Response.json(body ?? { fault: { type: 'Played' } }, { status });

/**
 * Plays a fault around the handling of a request, and notes in the log how long that takes; an answer of nothing means
 * a broken connection.
 */
export async function withFaults(
  request: string,
  handle: () => Response | Promise<Response>,
  entry?: LoggedRequest,
): Promise<Response | undefined> {
  const { delay = 0, drop, status, body, twice, thrice } = take(request) ?? {};
  if (entry && delay > 0) entry.delay = delay;
  if (delay + answerDelay > 0) await sleep(delay + answerDelay);
  if (drop === 'request') return undefined;
  if (status) return answerWith(body, status);
  if (twice || thrice) await handle();
  if (thrice) await handle();
  const response = await handle();
  return drop === 'answer' ? undefined : response;
}
