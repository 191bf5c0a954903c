import type { CommerceCustomerAccount } from '@framework/commerce/records';
import { TesselService } from '@src/data/tessel-service';
import { describeReader, getGreeting, getKnownName } from './reader';

export const greet = (firstName = '') => {
  TesselService.localDynamicData = { firstName, greeting: getGreeting() };
};

/** Tells the feed who reads it: it chooses its posts for them, and greets them. */
export async function introduceReader(account: Partial<CommerceCustomerAccount> | undefined, isNew: boolean) {
  greet(account ? account.firstName : await getKnownName());
  TesselService.userAttributes = await describeReader(account, isNew);
}

export const isReaderKnown = () => 'locale' in TesselService.userAttributes;
