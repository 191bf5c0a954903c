import type { Hono } from 'hono';

/** One outside service, played by a module of its own under `services/`. */
export interface Service {
  /** How the request log names it. */
  name: string;
  /** The beginnings of the paths that it answers. */
  paths: string[];
  app: Hono;
  /** Brings the seeded state back. */
  reset?: () => void;
}
