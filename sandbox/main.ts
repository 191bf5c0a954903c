import { startServer } from './server.ts';

/** Runs the sandbox alone and prints its address. */
const { url } = await startServer({ port: Number(process.env.PORT ?? 0) });
console.log(url);
