/** Runs tasks one after another, in the order of the calls. A task that waits for a later one waits forever. */
export class TaskQueue {
  private last: Promise<unknown> = Promise.resolve();

  run = <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = this.last.then(task);
    this.last = result.catch(() => {});
    return result;
  };
}
