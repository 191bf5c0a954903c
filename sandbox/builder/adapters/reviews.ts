import { field, mixed, piped } from '../expressions.ts';
import { heading, member, notice, text, view } from '../members.ts';
import type { Page, Part } from '../page.ts';
import { review, stars } from '../shop-parts.ts';

/** What one of the services knows, by its number among the integrations. */
const reviewsAt = (name: string, selectedSource: string): Part =>
  member(
    'ReviewsZone',
    { reviewDataSource: { selectedSource, id: { value: 'LG402_SGE' } } },
    notice('loading', `One moment, we are asking ${name} …`),
    notice('failure', `${name} has no answer at the moment.`),
    member(
      'SerializableView',
      { slot: 'success', style: { paddingLeft: 20, paddingTop: 32, gap: 12 } },
      text('title', name, heading),
      view(
        { flexDirection: 'row', alignItems: 'center', gap: 8 },
        stars('summary.averageRating', 20),
        text(
          'note',
          mixed(
            piped(field('summary.averageRating'), ['toFixed', 1]),
            ' of 5, by ',
            field('summary.reviewCount'),
            ' shoppers',
          ),
        ),
      ),
      member(
        'SerializableRepeater',
        { type: 'carousel', itemWidth: 280, hidePageIndicator: true },
        review({
          marginRight: 12,
          padding: 16,
          minHeight: 190,
          borderRadius: 12,
          backgroundColor: '#F9F7F7',
        }),
      ),
    ),
  );

export const page: Page = {
  path: '/adapters/reviews',
  name: 'Three circles of friends',
  about: 'The reviews of one product, from three services.',
  parts: [
    view(
      { padding: 20, paddingBottom: 0, gap: 4 },
      text('headline', 'Halo 7/8 Leggings', heading),
      text('text', 'Whoever you ask, wherever they write.'),
    ),
    reviewsAt('Bazaarvoice', '22'),
    reviewsAt('PowerReviews', '23'),
    reviewsAt('TurnTo', '24'),
    view({ height: 40 }),
  ],
};
