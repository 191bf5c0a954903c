import { failingWith } from './failures';

/** What callers are told when there is nothing to change, and when a change fails. Without the latter they get the failure itself. */
export interface WriteTexts {
  missing: string;
  failure?: string;
}

interface VersionedWrite<Current, Result> extends WriteTexts {
  read(): Promise<Current | undefined>;
  send(current: Current): Promise<Result>;
}

/** The shop takes a change only from those who know the latest version of what they change. */
export async function versionedWrite<Current, Result>({
  missing,
  failure,
  read,
  send,
}: VersionedWrite<Current, Result>): Promise<Result> {
  const current = await read();
  if (!current) throw new Error(missing);
  return failure ? failingWith(failure, () => send(current)) : send(current);
}
