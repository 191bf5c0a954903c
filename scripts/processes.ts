import { spawn } from 'node:child_process';

/** Many times what the longest step takes on a slow machine. */
const LIMIT_MINUTES = 15;

/** Runs a command to its end; when it fails or hangs, the error carries what it printed. */
export function run(command: string, options: string[], folder = '.'): Promise<string> {
  return new Promise((resolve, reject) => {
    const child = spawn(command, options, {
      cwd: folder,
      shell: process.platform === 'win32',
      timeout: LIMIT_MINUTES * 60_000,
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (part) => {
        output += part;
      });
    }
    child.on('error', reject);
    child.on('exit', (code) => {
      if (code === 0) resolve(output);
      else if (child.killed)
        reject(new Error(`${output}\n${command} took more than ${LIMIT_MINUTES} minutes`));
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
