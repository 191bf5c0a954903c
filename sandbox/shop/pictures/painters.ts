import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';

export type Picture = Uint8Array<ArrayBuffer>;

interface Answer {
  job: number;
  picture?: Picture;
}

let jobs = 0;
const waiting = new Map<number, (picture?: Picture) => void>();

const painters: Worker[] = [];
const mostPainters = Math.max(1, Math.min(3, availableParallelism() - 1));

function hirePainter(): Worker {
  const painter = new Worker(new URL('./painter.ts', import.meta.url));
  painter.on('message', ({ job, picture }: Answer) => {
    waiting.get(job)?.(picture);
    waiting.delete(job);
    // Without work they don't keep the server from ending.
    if (waiting.size === 0) for (const one of painters) one.unref();
  });
  painters.push(painter);
  return painter;
}

/** Who paints a style paints all its colours, and has its negatives at hand for them. */
const painterOfStyle = new Map<string, Worker>();

function painterFor(address: string): Worker {
  const [style = ''] = address.split('_');
  const next = painters.length < mostPainters ? undefined : painters[painterOfStyle.size % painters.length];
  const painter = painterOfStyle.get(style) ?? next ?? hirePainter();
  painterOfStyle.set(style, painter);
  return painter;
}

/** Has the picture at an address taken, on another core than the server's. */
export function paint(address: string, pixels: number): Promise<Picture | undefined> {
  jobs += 1;
  const job = jobs;
  const painter = painterFor(address);
  painter.ref();
  painter.postMessage({ job, address, pixels });
  return new Promise((resolve) => waiting.set(job, resolve));
}
