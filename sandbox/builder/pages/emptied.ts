import { field, mixed } from '../expressions.ts';
import { input } from '../form-parts.ts';
import { button, heading, member, notice, section, text, view } from '../members.ts';
import type { Page } from '../page.ts';
import { tile } from '../shop-parts.ts';

/** The triggers in the zone find the search by its name. */
const search = { searchComponentId: 'emptied' };

/** Editors leave null in the fields that they have emptied. */
export const page: Page = {
  path: '/demo/emptied',
  name: 'Left empty',
  about: 'Its editor has emptied many fields, and all of it still works.',
  root: null,
  parts: [
    view(
      { padding: 20, gap: 8 },
      text('headline', 'Left empty', heading),
      member(
        'EndpointZone',
        { url: '/demo-api/visits?page=emptied', requestOn: null, method: null, headers: null, body: null },
        text('text', 'Counting …', { slot: 'loading' }),
        text('text', mixed('You are visitor number ', field('data.visits'), '.'), { slot: 'success' }),
      ),
    ),
    member(
      'SerializableView',
      null,
      section(
        'Look for something',
        'As many letters as you like.',
        member(
          'FormZone',
          { style: { gap: 16 } },
          input('term', 'Search', {
            debounceMilliseconds: null,
            defaultValue: null,
            maxLength: null,
            numberOfLines: null,
            placeholder: null,
          }),
          member(
            'SearchZone',
            { ...search, term: null, fetchResults: null },
            notice('loading', 'One moment …'),
            notice('failure', 'We can’t look for it at the moment.'),
            member(
              'SerializableView',
              { slot: 'success', style: { gap: 16 } },
              button('SubmitSearchTrigger', 'Find it', {
                ...search,
                searchTerm: mixed(field('$(FormZone).values.term')),
                limit: 4,
                page: null,
                nextCursor: null,
              }),
              member(
                'SerializableView',
                { if: mixed(field('results')), style: { gap: 16 } },
                text('label', mixed(field('results.products.length'), ' of ', field('results.total'))),
                member(
                  'SerializableRepeater',
                  { type: 'grid', data: null, insertEveryValues: null, style: { marginHorizontal: -6 } },
                  tile(mixed('/demo/zones/product/', field('id'))),
                ),
              ),
            ),
          ),
        ),
      ),
    ),
  ],
};
