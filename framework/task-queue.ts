import { alone } from '@platform/device-lock';

interface Line {
  last: Promise<unknown>;
}

const newLine = (): Line => ({ last: Promise.resolve() });

const lines = new Map<string, Line>();

function lineOf(name: string): Line {
  const line = lines.get(name) ?? newLine();
  lines.set(name, line);
  return line;
}

/** Runs tasks one after another, in the order of the calls. A task that waits for a later one waits forever. */
export class TaskQueue {
  private readonly line: Line;

  /** All queues of one name are one, in all windows of the app on a device. */
  constructor(private readonly name?: string) {
    this.line = name ? lineOf(name) : newLine();
  }

  run = <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = this.line.last.then(() => (this.name ? alone(this.name, task) : task()));
    this.line.last = result.catch(() => {});
    return result;
  };
}
