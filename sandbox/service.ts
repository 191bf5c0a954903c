import type { Hono } from 'hono';

/** One outside service, played by a module of its own under `services/`. */
export interface Service {
  /** How the request log names it. */
  name: string;
  /** The paths that it answers, those below them included, or patterns of them. */
  paths: Array<string | RegExp>;
  app: Pick<Hono, 'fetch'>;
  /** Brings the seeded state back. */
  reset?: () => void;
}
