/*
 * Draws small host components around pieces of the kit, presses their buttons by label, and
 * compares the text drawn and the events noted. The hosts pass new objects and functions on each
 * render or keep handles in state, so a piece that reloads whenever an identity changes would note
 * too many events. Each host gets its note function from the table test at the end, which runs all
 * cases the same way.
 */
import type { CommerceProductIndex, ReviewSummary } from '@framework/commerce/records';
import { AbstractReviewDataSource, type ReviewQuery } from '@framework/commerce/review-data-source';
import type { FeedbackHandle } from '@framework/commerce-widgets/feedback/CMSFeedback';
import { TextButton } from '@framework/commerce-widgets/TextButton';
import type { CMSBannerProps } from '@framework/components/banners/CMSBanner';
import type { FormHandle } from '@framework/components/forms/Form';
import type { SelectorHandle } from '@framework/components/selector/Selector';
import type { ProductIndexGridProps } from '@framework/product-index/ProductIndexGrid';
import type { ProductIndexData } from '@framework/product-index/with-product-index-data';
import { press } from '@platform/in-tests';
import { render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { Text, View } from 'react-native';
import { appKit as kit } from './app';

// Parts of other retailers' apps. They hand in what the kit asks for and no more, made anew each time, keep what they
// get in their state, and note what they are asked and told.
interface HostProps {
  note: (event: string) => void;
}

/**
 * A function, so that each call gives a new array with equal content.
 */
const products = () => [{ id: 'tank', title: 'Tank' }];
const shop = {
  fetchProductIndex: async (): Promise<CommerceProductIndex> => ({ products: products() }),
};
/**
 * The ghost is a lone "…", which lets a case see in the drawn text that a listing is shown as
 * loading.
 */
const plain = { hideActionBar: true, productQuery: {}, renderGhost: () => <Text>…</Text> };

class Reviews extends AbstractReviewDataSource {
  constructor(private readonly note: HostProps['note']) {
    super();
  }
  /**
   * Notes each request and finds no reviews. The ids are written into the event, so a request for
   * the one product reads "reviews of tank".
   */
  fetchReviewSummary = async ({ ids }: ReviewQuery): Promise<ReviewSummary[]> => {
    this.note(`reviews of ${ids}`);
    return [];
  };
  fetchReviewDetails = jest.fn();
  fetchReviewStatistics = jest.fn();
  writeReview = jest.fn();
}

/** Draws the host anew, though not without end: the test would have none either. */
function useDrawings(): [times: number, drawAgain: () => void] {
  const [times, setTimes] = useState(0);
  // At 9 the state no longer changes, so React stops rendering again and a loop ends; the surplus
  // events it noted still fail the case.
  return [times, () => setTimes((before) => Math.min(before + 1, 9))];
}

/**
 * The first render has no review source, and every later one brings a new instance. Both the
 * finished load and the button cause renders, yet the case expects one request: the late source
 * must be asked, and its successors must not be asked again for the same product.
 */
function ReviewedListing({ note }: HostProps) {
  const [times, drawAgain] = useDrawings();
  return (
    <>
      <TextButton label="Again" onPress={drawAgain} />
      <kit.ProductIndex
        {...plain}
        commerceDataSource={shop}
        reviewDataSource={times > 0 ? new Reviews(note) : undefined}
        onLoadComplete={drawAgain}
      />
    </>
  );
}

/**
 * The provider loads the products, and the grid gets a fresh copy of them on each render. While
 * there is no data, undefined is passed on rather than an empty copy.
 */
const CopiedListing = kit.ProductIndexProvider(shop.fetchProductIndex)(
  ({ commerceData, ...props }: ProductIndexData & ProductIndexGridProps) => (
    <>
      <TextButton label="Refresh" onPress={() => props.commerceLoadData()} />
      <kit.ProductIndexGrid {...props} commerceData={commerceData && { ...commerceData }} />
    </>
  ),
);

function CopyingHost({ note }: HostProps) {
  const [, drawAgain] = useDrawings();
  // A new function on each render, which itself causes the next one. The case expects "loaded" two
  // times, for the first load and for Refresh, so neither the new function nor the copied data may
  // start a load.
  const onLoadComplete = () => {
    note('loaded');
    drawAgain();
  };
  return <CopiedListing {...plain} commerceDataSource={shop} onLoadComplete={onLoadComplete} />;
}

/**
 * Builds a host that owns the listing itself, for either of the unwrapped components. Its products
 * are a new object on each render.
 */
const ownListing = (Listing: typeof kit.UnwrappedProductIndex | typeof kit.UnwrappedProductIndexSearch) =>
  function OwnListing({ note }: HostProps) {
    const [keyword, search] = useState('');
    const [isThere, setThere] = useState(true);
    return (
      <>
        <TextButton label="Search" onPress={() => search('tank')} />
        <TextButton label="Take back" onPress={() => setThere(false)} />
        <Listing
          {...plain}
          productQuery={{ keyword }}
          commerceData={isThere ? { products: products() } : undefined}
          commerceLoadData={(listing) => note(listing ? 'told' : 'asked')}
        />
      </>
    );
  };

/**
 * The cast lets through a listing with no products field, which has to read as one without
 * matches.
 */
const EmptyListing = () => <kit.ProductIndexGrid {...plain} commerceData={{} as CommerceProductIndex} />;

/** Shows when the slot has come. */
const Arrival = kit.withCMSProvider(({ cmsData }: CMSBannerProps) => <Text>{cmsData && 'Arrived'}</Text>);

function EmptySlot() {
  const slot = {
    cmsProviderManagementConfig: {
      // The slot resolves to an empty object, which is truthy, so Arrival can show that the
      // content has come while the two banners have nothing to draw.
      contentForSlot: async () => ({}),
      contentForGroup: jest.fn(),
      identifiersForSlot: jest.fn(),
    },
    cmsProviderGroup: 'home',
    cmsProviderSlot: 'Top',
  };
  return (
    <>
      <kit.CMSBannerStacked {...slot} />
      <kit.CMSBannerCarousel {...slot} />
      <Arrival {...slot} />
    </>
  );
}

function SelectorHost({ note }: HostProps) {
  // The state setter serves as the callback ref, so receiving the handle renders the host again. A
  // handle made anew on each render would keep that going.
  const [selector, keep] = useState<SelectorHandle | null>(null);
  return (
    <>
      <TextButton label="Open" onPress={() => selector?.openModal()} />
      <TextButton label="Choose" onPress={() => selector?.chooseItem('l')()} />
      <kit.Selector ref={keep} title="Size" items={[{ value: 'm', label: 'M' }]} onValueChange={note} />
    </>
  );
}

/**
 * The buttons drive the handle in turn. The thanks come after the error, and the expected text
 * holds only the thanks.
 */
function FeedbackHost() {
  const [feedback, keep] = useState<FeedbackHandle | null>(null);
  return (
    <>
      <TextButton label="Open" onPress={() => feedback?.openModal()} />
      <TextButton label="Fail" onPress={() => feedback?.showError()} />
      <TextButton label="Thank" onPress={() => feedback?.showSuccess()} />
      <kit.CMSFeedback ref={keep} modalTitle="Report" />
    </>
  );
}

/**
 * Validating the empty form marks both fields. Forgive then clears the mark of the name through
 * its component, so "No city" is the one message left.
 */
function FormHost({ note }: HostProps) {
  const [form, keep] = useState<FormHandle | null>(null);
  return (
    <>
      <TextButton label="Check" onPress={() => note(`valid: ${form?.validate().isValid()}`)} />
      <TextButton label="Forgive" onPress={() => form?.getComponent('name').setState({ hasError: false })} />
      <kit.Form
        ref={keep}
        fieldsTypes={{ name: 'text', city: 'text' }}
        fieldsOptions={{ name: { error: 'No name' }, city: { error: 'No city' } }}
      />
    </>
  );
}

type Case = [
  piece: string,
  Host: ComponentType<HostProps>,
  presses: string[],
  drawn: string,
  events: string[],
];

// The drawn text includes the labels of the host's own buttons: "AgainTank" is the button "Again"
// followed by the product "Tank".
test.each<Case>([
  ['reviews that come late', ReviewedListing, ['Again'], 'AgainTank', ['reviews of tank']],
  ['a copy of a listing', CopyingHost, ['Refresh'], 'RefreshTank', ['loaded', 'loaded']],
  ...[kit.UnwrappedProductIndex, kit.UnwrappedProductIndexSearch]
    .map(ownListing)
    .flatMap((OwnListing): Case[] => [
      ['a listing, and what loads another', OwnListing, ['Search'], 'SearchTake backTank', ['asked']],
      ['a listing that it takes back', OwnListing, ['Take back'], 'SearchTake back…', []],
    ]),
  ['a listing without products', EmptyListing, [], 'Sorry, no items matched your search.', []],
  ['a slot without content', EmptySlot, [], 'Arrived', []],
  ['a reference to a selector', SelectorHost, ['Open', 'M', 'Choose'], 'OpenChooseSize', ['m', 'l']],
  [
    'a reference to a form for feedback',
    FeedbackHost,
    ['Open', 'Fail', 'Thank'],
    'OpenFailThankReportCloseThank you for your feedback.Report a Site Issue',
    [],
  ],
  ['a reference to a form', FormHost, ['Check', 'Forgive'], 'CheckForgiveNo city', ['valid: false']],
])('a host can hand in %s', async (_, Host, presses, drawn, events) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const note = jest.fn();
  await render(
    <View testID="host">
      <Host note={note} />
    </View>,
  );
  // One after the other, since a later press can need what an earlier one opened: "M" can be
  // pressed once "Open" has shown the items.
  for (const name of presses) await press(name);
  // Loads finish asynchronously, so both checks are repeated until they hold. Each note has one
  // argument, so the flattened calls are the events in order, and a surplus one fails the case.
  await waitFor(() => {
    expect(screen.getByTestId('host')).toHaveTextContent(drawn);
    expect(note.mock.calls.flat()).toEqual(events);
  });
});
