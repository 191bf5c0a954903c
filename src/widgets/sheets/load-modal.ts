import { logError } from '@src/common/log-error';
import { showFailure } from './show-failure';
import { whileBusy } from './while-busy';

/** Gets the code of a modal, which comes when the shopper first wants to see it. */
export async function loadModal<Code>(code: Promise<Code>): Promise<Code> {
  try {
    return await whileBusy(code);
  } catch (error) {
    logError(error);
    showFailure();
    throw error;
  }
}
