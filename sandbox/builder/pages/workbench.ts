/*
 * Hands WorkbenchV1 a list of tools and one script signed in two ways, under a headline.
 */
import type { Page } from '../page.ts';
import { stack, words } from '../parts.ts';
import { sign } from '../sign.ts';

/**
 * Both calls of sign take this same text, so signed and forged differ only by the third argument.
 */
const bundle = "globalThis.import = 'Somebody lends a hand';";

export const page: Page = {
  path: '/demo/workbench',
  name: 'The workbench',
  about: 'Everything that a script finds in the app, and what can be made of it.',
  parts: [
    stack({ padding: 20, gap: 16 }, words('Headline', 'Made by hand', { isHeading: true }), {
      type: 'WorkbenchV1',
      props: {
        tools: ['Needle', 'Thread', 'needle', 'Scissors'],
        signed: sign(bundle, 'script'),
        forged: sign(bundle, 'script', 'a stranger'),
        next: 'controls',
      },
    }),
  ],
};
