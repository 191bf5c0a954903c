import { placingKey, splitByHost, splitInThree } from '@framework/components/style-helpers';

export { conditionalStyle, extractContainerStyles } from '@framework/components/style-helpers';

/** As in the kit, but `display` stays with the children. */
export const extractHostStyles = splitByHost(placingKey);
export const extractSandwichedStyles = splitInThree(extractHostStyles);
