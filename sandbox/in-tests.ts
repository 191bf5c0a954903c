import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { configure } from '@testing-library/react-native';
import axios from 'axios';
import type { Fault } from './faults.ts';
import type { LoggedRequest } from './request-log.ts';
import type { Settings } from './settings.ts';

// Beside other work, an answer or the code of a screen can take long.
configure({ asyncUtilTimeout: 30_000 });

/**
 * A sandbox of its own for the tests of one file, in its seeded state before each of them. It runs in
 * another process, because the tests' one has the globals of a phone.
 */
export function startSandbox() {
  let url = '';
  let server: ChildProcess;
  const control = async (method: string, path: string, data?: unknown) =>
    (await axios.request({ method, url: `${url}/_sandbox/${path}`, data })).data;
  beforeAll(async () => {
    // Answers arrive when they do, not within what a test does.
    globalThis.IS_REACT_ACT_ENVIRONMENT = false;
    server = spawn(process.execPath, [join(__dirname, 'main.ts')], { stdio: ['ignore', 'pipe', 'inherit'] });
    const [line] = await once(server.stdout as NodeJS.EventEmitter, 'data');
    url = String(line).trim();
  });
  beforeEach(() => control('POST', 'reset'));
  afterAll(() => {
    server.kill();
  });
  return {
    get url() {
      return url;
    },
    requests: (): Promise<LoggedRequest[]> => control('GET', 'requests'),
    fault: (fault: Fault): Promise<void> => control('POST', 'faults', fault),
    clearFaults: (): Promise<void> => control('DELETE', 'faults'),
    set: (settings: Partial<Settings>): Promise<Settings> => control('POST', 'settings', settings),
  };
}
