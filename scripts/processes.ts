import { type ChildProcess, spawn } from 'node:child_process';
import { constants, setPriority } from 'node:os';

/** Many times what the longest step takes on a slow machine. */
const LIMIT_MINUTES = 15;

const isWindows = process.platform === 'win32';
const running = new Set<ChildProcess>();

/** With a command goes what it has started itself: elsewhere than on Windows it leads a group of its own. */
function end(child: ChildProcess): void {
  if (isWindows || !child.pid) child.kill();
  else process.kill(-child.pid);
}

process.on('exit', () => running.forEach(end));

/** Without a listener a signal ends this process before it can end its commands. */
function exitOnSignals(): void {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    if (process.listenerCount(signal) === 0) process.on(signal, () => process.exit(1));
  }
}

interface RunOptions {
  folder?: string;
  /** It takes what others leave of the machine. */
  isPatient?: boolean;
}

/** Runs a command to its end; when it fails or hangs, the error carries what it printed. */
export function run(
  command: string,
  options: string[],
  { folder = '.', isPatient }: RunOptions = {},
): Promise<string> {
  exitOnSignals();
  return new Promise((resolve, reject) => {
    // On Windows the commands are scripts of the shell, which takes all as one text.
    const child = isWindows
      ? spawn([command, ...options.map((option) => `"${option}"`)].join(' '), { cwd: folder, shell: true })
      : spawn(command, options, { cwd: folder, detached: true });
    running.add(child);
    let hasHung = false;
    const limit = setTimeout(() => {
      hasHung = true;
      end(child);
    }, LIMIT_MINUTES * 60_000).unref();
    if (isPatient && child.pid) setPriority(child.pid, constants.priority.PRIORITY_LOW);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (part) => {
        output += part;
      });
    }
    child.on('error', reject);
    child.on('exit', (code) => {
      clearTimeout(limit);
      running.delete(child);
      if (code === 0) resolve(output);
      else if (hasHung) reject(new Error(`${output}\n${command} took more than ${LIMIT_MINUTES} minutes`));
      else reject(new Error(output || `${command} ended with ${code}`));
    });
  });
}

/** Ends this process when the one that started it is gone, so that ending `npm` frees the port. */
export function endWithParent(): void {
  const parent = process.ppid;
  setInterval(() => {
    if (process.ppid !== parent) process.exit();
  }, 500).unref();
}
