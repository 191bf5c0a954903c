/*
 * Takes a rating, a title and a text for a product and sends them to the review service as one
 * submission. The service's record of that submission feeds RecordState, which shows progress and
 * failure; the note of success is drawn here, since RecordState draws nothing for a success that
 * isn't empty.
 */
import { useGlobalActionCreator } from '@framework/cellary';
import { Button } from '@framework/components/buttons/Button';
import { Form } from '@framework/components/forms/Form';
import { useReviewInstance } from '@framework/domains/review';
import { textStyles } from '@src/theme/styles';
import { Text } from 'react-native';
import { RecordState } from './RecordState';

/**
 * One digit passes: '4' does, while '', '0', '6' and '10' do not, so Number turns a passing text
 * into a whole number from 1 to 5. Title and body may be left out; onSubmit defaults them to '',
 * because String(undefined) would send the word 'undefined'.
 */
const fieldsTypes = {
  rating: { passes: (text: string) => /^[1-5]$/.test(text) },
  title: 'optionalText',
  body: 'optionalText',
} as const;

const fieldsOptions = {
  rating: { label: 'Stars', error: 'From 1 to 5', keyboardType: 'number-pad' },
  title: { label: 'Title' },
  body: { label: 'Review', multiline: true },
} as const;

/** The service judges what is missing. */
export function ReviewForm({ productId }: { productId: string }) {
  const service = useReviewInstance({});
  // Called even without a service, then with undefined, since a hook can't stand behind a
  // condition.
  const submit = useGlobalActionCreator(service?.actionCreators.submitReview);
  const submission = service?.submitReviewData;
  return (
    <>
      <Form
        fieldsTypes={fieldsTypes}
        fieldsOptions={fieldsOptions}
        onSubmit={({ rating, title = '', body = '' }) =>
          submit({ listId: productId, rating: Number(rating), title: String(title), body: String(body) })
        }
      >
        {(send) => <Button title="Send" onPress={send} />}
      </Form>
      <RecordState record={submission} />
      {submission?.status === 'success' && (
        <Text role="status" style={textStyles.common}>
          Your review has been sent
        </Text>
      )}
    </>
  );
}
