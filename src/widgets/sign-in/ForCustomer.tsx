import { useSignOutEffect } from '@framework/commerce/customer-changes';
import { accountPaths } from '@src/common/paths';
import { isAccountKnown } from '@src/store/account/selectors';
import { useKnownAccount } from '@src/store/account/use-known-account';
import { useSignedIn } from '@src/store/account/use-signed-in';
import { OpenInstead } from '@src/widgets/frame/OpenInstead';
import { ScreenAwaited } from '@src/widgets/frame/ScreenAwaited';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';

interface ForCustomerProps {
  /** Drawn once the customer's record is there. */
  children: ReactNode;
  /** What a guest sees instead. Without it they are led to where they can sign in. */
  guest?: ReactNode;
}

const leave = <OpenInstead path={accountPaths.root} />;

/** Keeps what is about a customer until it is known who the shopper is. */
export function ForCustomer({ children, guest }: ForCustomerProps) {
  const isKnown = useSelector(isAccountKnown);
  const { isSignedIn, hasFailed, retry } = useSignedIn();
  const [hasLeft, setHasLeft] = useState(false);
  useSignOutEffect(() => setHasLeft(true));
  // The next customer may be there already, for whom the screen was not opened.
  if (hasLeft && !guest) return leave;
  if (isKnown) return children;
  if (isSignedIn) return <UnknownCustomer />;
  if (isSignedIn === false) return guest ?? leave;
  return hasFailed ? <ScreenFailure retry={retry} /> : <ScreenAwaited />;
}

/** Stands there until the record has been read. */
function UnknownCustomer() {
  const { hasFailed, retry } = useKnownAccount();
  return hasFailed ? <ScreenFailure retry={retry} /> : <ScreenAwaited />;
}
