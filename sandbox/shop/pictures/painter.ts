import { parentPort } from 'node:worker_threads';
import { shotFor } from './gallery.ts';
import { shoot } from './studio.ts';

/** Takes pictures beside the server, which goes on answering meanwhile. */
parentPort?.on(
  'message',
  async ({ job, address, pixels }: { job: number; address: string; pixels: number }) => {
    const shot = shotFor(address);
    parentPort?.postMessage({ job, picture: shot && (await shoot(shot, pixels)) });
  },
);
