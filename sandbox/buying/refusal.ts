/** What the shop doesn't do, and why. Each backend tells it in its own form. */
export class Refusal extends Error {
  readonly reason: string;

  constructor(reason: string, message: string) {
    super(message);
    this.reason = reason;
  }
}

/** For a request about something that isn't there. */
export class Missing extends Refusal {}

/** The one of a list that a request is about; without it the request is refused. */
export function existing<One>(list: readonly One[], isWanted: (one: One) => boolean, kind: string): One {
  const one = list.find(isWanted);
  if (one) return one;
  throw new Missing(`${kind}NotFound`, `The ${kind} of this request does not exist.`);
}
