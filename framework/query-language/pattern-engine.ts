/** What only patterns need: it is larger than all the rest of the language. */
export { RE2JS } from 're2js';
export { toParts } from './pattern-parts';
