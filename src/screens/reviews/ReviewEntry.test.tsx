/*
 * Renders single reviews and checks that coded answers turn into text, and that missing ones leave
 * no trace.
 */
import { render, screen } from '@testing-library/react-native';
import { ReviewEntry } from './ReviewEntry';

// The review is created at the time of the run, which keeps its age at "less than a minute ago".
test('the answers of a reviewer become readable', async () => {
  await render(
    <ReviewEntry
      id="1"
      rating={4}
      user={{ name: 'Mia', isVerifiedBuyer: true }}
      created={new Date().toISOString()}
      pros={['Soft', 'Warm']}
      context={[
        { id: 'FrequencyofwearfrequencyOfWear', value: 'SeveralTimesAWeek' },
        { id: 'SpecificActivity', value: 'Yoga' },
      ]}
      isRecommended={false}
      dimensions={[{ id: 'Quality', value: 4, maxLabel: 5 }]}
    />,
  );
  for (const text of [
    'Mia - less than a minute ago',
    'Verified Purchaser',
    'Pros: Soft, Warm',
    'Frequency of wear: Several times a week',
    'What do you wear it for: Yoga',
    'Recommends this product: ✘ No',
    'Quality:',
  ]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

// Every label ends in a colon, so finding none proves that null, an empty list and absent fields
// are all left out.
test('what a reviewer left out has no label', async () => {
  await render(<ReviewEntry id="1" rating={4} isRecommended={null} pros={[]} />);
  expect(screen.queryByText(/:/)).toBeNull();
});
