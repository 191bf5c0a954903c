import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/CTAButton';
import { DigitalPayment } from '@src/widgets/DigitalPayment';
import { BackArrow } from '@src/widgets/frame/BackArrow';
import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { IconButton } from '@src/widgets/IconButton';
import { Link } from '@src/widgets/Link';
import { MenuList } from '@src/widgets/MenuList';
import { OptionPicker } from '@src/widgets/OptionPicker';
import { Pill } from '@src/widgets/Pill';
import { CarouselHeader } from '@src/widgets/products/CarouselHeader';
import { CartItemGhost } from '@src/widgets/products/CartItemGhost';
import { Price } from '@src/widgets/products/Price';
import { SizeSelector } from '@src/widgets/products/SizeSelector';
import { SizeSelectorModal } from '@src/widgets/products/SizeSelectorModal';
import { ReviewsRefineActionBar } from '@src/widgets/reviews/ReviewsRefineActionBar';
import { ReviewsSortBy } from '@src/widgets/reviews/ReviewsSortBy';
import type { ReviewFilterOption } from '@src/widgets/reviews/review-filters';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { ConfirmHalfModal } from '@src/widgets/sheets/ConfirmHalfModal';
import { Notification, NotificationType } from '@src/widgets/sheets/Notification';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';
import { useHalfModal } from '@src/widgets/sheets/use-half-modal';
import { MiniWishListModal } from '@src/widgets/wishlist/MiniWishListModal';
import { type ReactNode, useState } from 'react';
import { type Exhibits, prices, sortings } from './samples';

const sizes = ['XS', 'S', 'M', 'L'].map((name) => ({ name, value: name, available: name !== 'S' }));

/** A button that opens a sheet. */
function Opener({
  text,
  sheet,
}: {
  text: string;
  sheet: (visible: boolean, close: () => void) => ReactNode;
}) {
  const { isOpen, open, close } = useHalfModal();
  return (
    <>
      <CTAButton type={CTAButtonTypes.secondary} text={text} handleOnPress={() => open()} />
      {sheet(isOpen, close)}
    </>
  );
}

function Sizes() {
  const [size, setSize] = useState('M');
  return <SizeSelector sizes={sizes} selectedSize={size} onSelectSize={({ value }) => setSize(value)} />;
}

function Delivery() {
  const [selected, setSelected] = useState('Standard');
  return (
    <OptionPicker
      options={['Standard', 'Express']}
      selected={selected}
      renderOptionContent={(option) => <BrandText>{option}</BrandText>}
      onSelect={setSelected}
    />
  );
}

function Payment() {
  const [active, setActive] = useState('card');
  return ['card', 'paypal', 'apple'].map((id) => (
    <DigitalPayment key={id} id={id} text={id} image={id} active={id === active} onPress={setActive} />
  ));
}

function Reviews() {
  const [filter, setFilter] = useState<ReviewFilterOption[]>();
  return (
    <ReviewsRefineActionBar
      sortItems={sortings}
      onSelect={noop}
      filterItems={filter}
      onFilter={setFilter}
      onClearFilterPress={() => setFilter([])}
      onRemoveFilterPress={(removed) => setFilter(filter?.filter(({ id }) => id !== removed))}
    />
  );
}

/** The shared widgets of the app's own screens. */
export const appWidgets: Exhibits = {
  CTAButton: {
    primary: <CTAButton text="Proceed to checkout" showLockIcon />,
    secondary: <CTAButton type={CTAButtonTypes.secondary} text="Load 24 more products" />,
    wishlist: <CTAButton type={CTAButtonTypes.wishlist} text="Add to wishlist" />,
    'Apple Pay': <CTAButton type={CTAButtonTypes.apple} accessibilityLabel="Apple Pay" />,
    PayPal: <CTAButton type={CTAButtonTypes.paypal} accessibilityLabel="PayPal" />,
    underlined: <CTAButton type={CTAButtonTypes.underline} text="Clear filters" />,
    'busy for two seconds': <CTAButton text="Save" enableLoading minLoading={2000} handleOnPress={noop} />,
    busy: <CTAButton text="Sign in" forceLoading />,
  },
  HeaderRow: {
    'with controls': (
      <HeaderRow
        left={<BackArrow goBack={noop} />}
        right={<IconButton icon="shareWish" aria-label="Share" iconProps={{ size: 20 }} />}
      >
        {TLi18n.string(keys.wishlist.tabTitle)}
      </HeaderRow>
    ),
  },
  ModalHeader: {
    'both ways out': <ModalHeader title="Filter" onBack={noop} onClose={noop} />,
    'title alone': <ModalHeader title="Size chart" />,
  },
  CarouselHeader: { 'with a link': <CarouselHeader text="Shop by category" onViewAllPress={noop} /> },
  MenuList: {
    'with icons': (
      <MenuList
        items={[
          { label: 'My orders', icon: assetsImages.orders },
          { label: 'Address book', icon: assetsImages.notebook },
        ]}
        onPress={noop}
      />
    ),
  },
  Link: {
    'with an arrow': (
      <Link title="Product description" closedIconImage={assetsImages.arrowRight} onPress={noop} />
    ),
  },
  DigitalPayment: { 'ways to pay': <Payment /> },
  OptionPicker: { delivery: <Delivery /> },
  SizeSelector: { 'one sold out': <Sizes /> },
  ReviewsRefineActionBar: { 'with filters': <Reviews /> },
  ReviewsSortBy: { 'as a field': <ReviewsSortBy sortItems={sortings} onSelected={noop} /> },
  'Price of the app': {
    plain: <Price price={prices.full} withCurrency />,
    reduced: <Price price={prices.reduced} originalPrice={prices.full} withCurrency />,
    'reduced by a promotion': <Price price={prices.reduced} originalPrice={prices.full} salesFromPromo />,
    range: <Price price={prices.reduced} rangePrice={{ min: prices.reduced, max: prices.full }} />,
  },
  Pill: { 'in a bag': <Pill text="Enjoy your free gift!" /> },
  Notification: {
    error: (
      <Notification type={NotificationType.ERROR} showCloseIcon onCloseHandler={noop}>
        {TLi18n.string(keys.errors.email)}
      </Notification>
    ),
    success: (
      <Notification type={NotificationType.SUCCESS}>{TLi18n.string(keys.button.addedToBag)}</Notification>
    ),
  },
  Toast: {
    'above the screen': (
      <CTAButton
        type={CTAButtonTypes.secondary}
        text="Show a toast"
        handleOnPress={() =>
          Toast.show((onClose) => toastMessage({ message: 'Here until it is closed', onClose }), {
            duration: null,
          })
        }
      />
    ),
    'above the tabs': (
      <CTAButton
        type={CTAButtonTypes.secondary}
        text="Show a toast at the bottom"
        handleOnPress={() =>
          Toast.show(
            (onClose) =>
              toastMessage({
                message: 'A notice that takes several lines on a small phone, and leaves none out of its bar',
                onClose,
              }),
            { duration: null, style: { bottom: 85 } },
          )
        }
      />
    ),
  },
  SuspenseView: {
    'over a line of the bag': (
      <SuspenseView loading>
        <CartItemGhost />
      </SuspenseView>
    ),
  },
  Sheets: {
    SizeSelectorModal: (
      <Opener
        text="Choose a size"
        sheet={(visible, close) => (
          <SizeSelectorModal visible={visible} sizes={sizes} onSelectSize={close} onClose={close} />
        )}
      />
    ),
    ConfirmHalfModal: (
      <Opener
        text="Delete a card"
        sheet={(visible, close) => (
          <ConfirmHalfModal visible={visible} onAcceptPress={close} onClose={close} />
        )}
      />
    ),
    MiniWishListModal: (
      <Opener
        text="Change the wishlist"
        sheet={(visible, close) => (
          <MiniWishListModal
            visible={visible}
            isInWishlist
            handleViewWishListPress={close}
            handleCloseModal={close}
          />
        )}
      />
    ),
  },
};
