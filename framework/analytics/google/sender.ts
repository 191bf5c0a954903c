import type { TLNetwork } from '@framework/network';
import { TaskQueue } from '@framework/task-queue';
import { developmentHost } from '@platform/development-host';
import isEqual from 'lodash/isEqual';
import { stringify } from 'qs';
import { type Hit, type HitParameters, Hits } from './hits';
import { numbered, type Subject } from './numbered';

const hitsHost = process.env.EXPO_PUBLIC_HITS_URL ?? developmentHost;

interface Load {
  entries: readonly Hit[];
  /** What was done to all of them. */
  action?: HitParameters;
}

/** Sends hits to Google Analytics, and with them what has happened to products and promotions since the last one. */
export class Analytics {
  private readonly pending = new Map<Subject, Load>();
  /** The service makes visits of the hits, in the order of their arrival. */
  private readonly queue = new TaskQueue();

  /** The visitor is who sends the hits, as parameters of every one. */
  constructor(
    private readonly network: TLNetwork,
    private readonly visitor: HitParameters,
  ) {}

  /**
   * Keeps something for the next hit. A hit tells one action of all its products, and those that were only looked at
   * would count as bought. So what waits leaves before another action, on a hit that doesn't count as the shopper's.
   */
  add(subject: Subject, entries: readonly Hit[], { properties: action }: Partial<Hit> = {}): void {
    const waiting = this.pending.get(subject);
    if (waiting && !isEqual(waiting.action, action)) {
      this.send(new Hits.Event('ecommerce', subject).set({ ni: 1 }));
    }
    const earlier = this.pending.get(subject)?.entries ?? [];
    this.pending.set(subject, { action, entries: [...earlier, ...entries] });
  }

  send({ properties }: Hit): void {
    const carried = [...this.pending].flatMap(([subject, { action, entries }]) => [
      action,
      ...numbered[subject](entries),
    ]);
    this.pending.clear();
    const hit: HitParameters = Object.assign({ v: 1 }, this.visitor, properties, ...carried);
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    this.queue
      .run(() => this.network.post(`${hitsHost}/collect`, stringify(hit), { headers }))
      .catch((error) => console.warn('Google Analytics missed a hit', error));
  }
}
