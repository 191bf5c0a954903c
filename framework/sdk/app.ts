import { withDigitalWallet } from '@framework/commerce-widgets/payment/with-digital-wallet';
import { appEdition } from '@framework/components/edition';
import { LoginForm } from '@framework/components/forms/ready/LoginForm';
import { Alert } from '@framework/components/layers/Alert';
import { ShareButton } from '@framework/components/sharing/ShareButton';
import { kitOf } from './kit-of';

/**
 * The component kit as the app draws it, for the builder to hand on. The app itself imports single components from
 * their files, since this entry loads them all.
 */
export const appKit = { ...kitOf(appEdition), Alert, LoginForm, ShareButton, withDigitalWallet };
