import { field, mixed } from '../expressions.ts';
import { heading, looks, member, notice, pill, text, view } from '../members.ts';
import type { Page } from '../page.ts';

const story = member(
  'ContentModelZone',
  { layoutDataSource: { selectedSource: '25', fixedID: 'card-banner' } },
  notice('loading', 'One moment, we are turning the page …'),
  notice('failure', 'This story can’t be had at the moment.'),
  member(
    'SerializableView',
    { slot: 'success' },
    member('SerializableImage', {
      source: mixed(field('image.fields.file.url')),
      alt: '',
      style: { width: '100%', aspectRatio: 4 / 5 },
    }),
    view(
      { padding: 20, gap: 12, alignItems: 'flex-start' },
      text('headline', mixed(field('title')), heading),
      text('text', mixed(field('description'))),
      member(
        'LinkTrigger',
        { href: mixed(field('callToActionLink')), style: pill },
        text('label', mixed(field('callToActionText')), { style: looks.label }),
      ),
    ),
  ),
);

export const page: Page = {
  path: '/adapters/content',
  name: 'A story from elsewhere',
  about: 'What editors write in a service of their own, laid out here.',
  parts: [story],
};
