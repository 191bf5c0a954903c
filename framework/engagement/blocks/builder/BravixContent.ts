import { lateComponent } from '@framework/components/late-component';
import { Injector } from '@framework/injector';
import { BRAVIX_CONTENT_TOKEN } from './token';

/** A screen of the hosted builder in a post. */
export const BravixContent = lateComponent(async () => Injector.require(BRAVIX_CONTENT_TOKEN)());
