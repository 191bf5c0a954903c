import { benchLanguage } from './bench-language.ts';
import { benchLine } from './bench-line.ts';
import { benchListing } from './bench-listing.ts';
import { benchLot } from './bench-lot.ts';
import { benchMapping } from './bench-mapping.ts';
import { benchStart } from './bench-start.ts';

/** Of some parts, one row can be taken by a piece of its name. */
type Part = (rows: readonly string[]) => Promise<void>;

const parts: Record<string, Part> = {
  start: benchStart,
  line: benchLine,
  lot: benchLot,
  mapping: benchMapping,
  language: benchLanguage,
  listing: benchListing,
};

/** `npm run bench -- line heart` takes one part, and of its rows those with such a name. */
const [wanted, ...rows] = process.argv.slice(2);
if (wanted && !parts[wanted]) throw new Error(`There is no ${wanted}, but ${Object.keys(parts).join(', ')}`);
for (const [name, part] of Object.entries(parts)) {
  if (!wanted || name === wanted) await part(rows);
}
