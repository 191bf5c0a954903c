import { storedEntry } from '@framework/adapters/stored-entry';
import { sessionStorage } from './session-storage';

const isString = (value: unknown): value is string => typeof value === 'string';

const lastChange = storedEntry(sessionStorage, 'last-bag-change', isString);

/** In milliseconds. So long a change may be on its way, on a slow line. */
const ON_ITS_WAY = 30_000;

/** By this, each window of the app on a device learns that the bag has been changed in another one. */
export class BagChanges {
  private known?: string;

  /** Best told before the change is sent: the window may be closed before there is an answer. */
  tell = (): Promise<void> => {
    // The fraction tells changes of the same moment apart.
    this.known = String(Date.now() + Math.random());
    return lastChange.write(this.known);
  };

  /** Whether the latest may not have arrived yet. Who asks after a reload can't know. */
  mayBeOnTheirWay = async (): Promise<boolean> => Date.now() - Number(await lastChange.read()) < ON_ITS_WAY;

  /** Whether another window has told of any since this was asked the last time. */
  haveHappenedElsewhere = async (): Promise<boolean> => {
    const known = this.known;
    this.known = await lastChange.read();
    return this.known !== known;
  };
}
