import { noop } from '@src/common/views';
import { CustomReviews, ReviewType } from '@src/widgets/reviews/CustomReviews';
import { ReviewsMention } from '@src/widgets/reviews/ReviewsMention';
import { useState } from 'react';
import { type Exhibits, reviews } from './samples';

const rated = { reviews, reviewsCount: 12, reviewsRating: 3.75 };

function Mentioned() {
  const [mention, setMention] = useState<string>();
  return (
    <>
      <ReviewsMention onSelectItem={({ value }) => setMention(value)} />
      <CustomReviews type={ReviewType.normal} mention={mention} reviews={reviews} />
    </>
  );
}

/** What stands beside a product of its reviews. */
export const reviewWidgets: Exhibits = {
  CustomReviews: {
    title: <CustomReviews type={ReviewType.title} {...rated} />,
    'title without reviews': <CustomReviews type={ReviewType.title} />,
    link: <CustomReviews type={ReviewType.link} {...rated} onPress={noop} />,
    accordion: <CustomReviews type={ReviewType.accordion} {...rated} />,
  },
  ReviewsMention: { 'above the reviews': <Mentioned /> },
};
