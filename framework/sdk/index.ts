import { builderEdition } from '@framework/components/builder-edition';
import { kitOf } from './kit-of';

/** The component kit as the builder draws it. */
export const builderKit = kitOf(builderEdition);
