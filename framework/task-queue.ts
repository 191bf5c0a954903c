import { alone } from '@platform/device-lock';

/** Runs tasks one after another, in the order of the calls. A task that waits for a later one waits forever. */
export class TaskQueue {
  private last: Promise<unknown> = Promise.resolve();

  /** With a name, all windows of the app on a device share one queue. */
  constructor(private readonly name?: string) {}

  run = <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = this.last.then(() => (this.name ? alone(this.name, task) : task()));
    this.last = result.catch(() => {});
    return result;
  };
}
