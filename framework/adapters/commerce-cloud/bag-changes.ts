import { storedEntry } from '@framework/adapters/stored-entry';
import { sessionStorage } from './session-storage';

const isString = (value: unknown): value is string => typeof value === 'string';

const lastChange = storedEntry(sessionStorage, 'last-bag-change', isString);

/** By this, each window of the app on a device learns that the bag has been changed in another one. */
export class BagChanges {
  private known?: string;

  /** Best told before the change is sent: the window may be closed before there is an answer. */
  tell = (): Promise<void> => {
    this.known = String(Math.random());
    return lastChange.write(this.known);
  };

  /** Whether another window has told of any since this was asked the last time. */
  haveHappenedElsewhere = async (): Promise<boolean> => {
    const known = this.known;
    this.known = await lastChange.read();
    return this.known !== known;
  };
}
