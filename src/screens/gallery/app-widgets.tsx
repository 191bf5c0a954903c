import { useModals } from '@framework/app-shell/modals';
import type { CommerceOptionValue } from '@framework/commerce/records';
import { TOOLTIP_DURATION } from '@src/common/constants';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { Description } from '@src/screens/product/description/Description';
import { assetsImages, background } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CartItemGhost } from '@src/widgets/bag/CartItemGhost';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { IconButton } from '@src/widgets/buttons/IconButton';
import { Link } from '@src/widgets/buttons/Link';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { ShopByCollection } from '@src/widgets/categories/ShopByCollection';
import { DigitalPayment } from '@src/widgets/choices/DigitalPayment';
import { OptionPicker } from '@src/widgets/choices/OptionPicker';
import { ToggleSwitch } from '@src/widgets/choices/ToggleSwitch';
import { EmptyList } from '@src/widgets/EmptyList';
import { EmptyNotice } from '@src/widgets/EmptyNotice';
import { BackArrow } from '@src/widgets/frame/BackArrow';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { MenuList } from '@src/widgets/MenuList';
import { PopupMessage } from '@src/widgets/onboarding/PopupMessage';
import { Pill } from '@src/widgets/Pill';
import { GallerySelector } from '@src/widgets/photos/GallerySelector';
import { AfterpayPrice } from '@src/widgets/products/AfterpayPrice';
import { ColorOption } from '@src/widgets/products/ColorOption';
import { ColorSwatchesInner } from '@src/widgets/products/ColorSwatchesInner';
import { InfoButton } from '@src/widgets/products/InfoButton';
import { OptionHeader } from '@src/widgets/products/OptionHeader';
import { Price } from '@src/widgets/products/Price';
import { PaginationType, ResponsiveCarousel } from '@src/widgets/products/pictures/ResponsiveCarousel';
import { SizeOption } from '@src/widgets/products/SizeOption';
import { SizeSelector } from '@src/widgets/products/SizeSelector';
import { SizeSelectorModal } from '@src/widgets/products/SizeSelectorModal';
import { ReviewIndicator } from '@src/widgets/reviews/ReviewIndicator';
import { ReviewsRefineActionBar } from '@src/widgets/reviews/ReviewsRefineActionBar';
import { ReviewsSortBy } from '@src/widgets/reviews/ReviewsSortBy';
import type { ReviewFilterOption } from '@src/widgets/reviews/review-filters';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { ConfirmHalfModal } from '@src/widgets/sheets/ConfirmHalfModal';
import { Notification, NotificationType } from '@src/widgets/sheets/Notification';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';
import { useHalfModal } from '@src/widgets/sheets/use-half-modal';
import { AsyncStepper } from '@src/widgets/steppers/AsyncStepper';
import { Stepper } from '@src/widgets/steppers/Stepper';
import { TextWithInfo } from '@src/widgets/tooltips/TextWithInfo';
import { MiniWishListModal } from '@src/widgets/wishlist/MiniWishListModal';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { type Exhibits, picture, prices, sortings } from './samples';

const sizes = ['XS', 'S', 'M', 'L'].map((name) => ({ name, value: name, available: name !== 'S' }));

const colours: CommerceOptionValue[] = [
  { name: 'Navy', value: 'navy', swatch: '#1f2a44', available: true },
  { name: 'Rose', value: 'rose', swatch: '#e9a08e', available: false },
  { name: 'White', value: 'white', swatch: '#ffffff', available: true },
  { name: 'Print', value: 'print', swatch: { uri: picture }, available: true },
];

const options = {
  color: { id: 'color', name: 'Color', values: colours },
  size: { id: 'size', name: 'Size', values: sizes },
};

/** Back on the first step, it lets the browser's way back lead out of the gallery. */
function SteppedHeader() {
  const [hasStep, setHasStep] = useState(true);
  return <ModalHeader title="Filter" onBack={hasStep ? () => setHasStep(false) : undefined} onClose={noop} />;
}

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

function Colours() {
  const [colour, setColour] = useState(colours[0]);
  return <ColorOption option={options.color} chosen={colour} onChoose={setColour} />;
}

function Quantity() {
  const [quantity, setQuantity] = useState(1);
  return <Stepper disableDelete qty={quantity} minQty={1} maxQty={3} onChange={setQuantity} />;
}

function BagQuantity() {
  const [quantity, setQuantity] = useState(1);
  return <AsyncStepper qty={quantity} onChange={setQuantity} />;
}

function Photos() {
  const [images] = useState(() => sizes.map(({ name }) => ({ url: `${picture}#${name}`, caption: '' })));
  const [chosen, setChosen] = useState(images.slice(0, 1));
  return <GallerySelector images={images} selectedImages={chosen} onPress={(image) => setChosen([image])} />;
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

function Deletion() {
  const { showModal } = useModals();
  return (
    <CTAButton
      type={CTAButtonTypes.secondary}
      text="Delete a card"
      handleOnPress={() => showModal(ConfirmHalfModal).catch(noop)}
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
    'both ways out': <SteppedHeader />,
    'title alone': <ModalHeader title="Size chart" />,
  },
  CarouselHeader: { 'with a link': <CarouselHeader text="Shop by category" onViewAllPress={noop} /> },
  ShopByCollection: { clothing: <ShopByCollection isShopCategories category="clothing" /> },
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
  TextButton: {
    alone: <TextButton text="View Wishlist" onPress={noop} />,
    'after other words': <TextButton before="Use " text="Current Location" onPress={noop} />,
  },
  EmptyNotice: {
    'no cards yet': (
      <EmptyNotice
        title={TLi18n.string(keys.accountPayment.thereAreNoSaved)}
        text={TLi18n.string(keys.accountPayment.youCanAdd)}
      />
    ),
  },
  DigitalPayment: { 'ways to pay': <Payment /> },
  OptionPicker: { delivery: <Delivery /> },
  SizeSelector: { 'one sold out': <Sizes /> },
  SizeOption: {
    'one chosen': (
      <SizeOption option={options.size} chosen={sizes[2]} onChoose={noop} onSizeChartPress={noop} />
    ),
    'none chosen yet': <SizeOption option={options.size} isMissing onChoose={noop} onSizeChartPress={noop} />,
  },
  GallerySelector: { 'one ticked': <Photos /> },
  ColorOption: { 'one sold out': <Colours /> },
  ResponsiveCarousel: {
    'with numbers': (
      <ResponsiveCarousel
        paginationType={PaginationType.Numbers}
        items={['Front', 'Back', 'Detail'].map((alt) => ({ uri: picture, alt }))}
      />
    ),
  },
  Description: {
    'with a link': (
      <Description description='<span>Features</span><ul><li>High rise</li></ul><a href="/faq.html">Questions?</a>' />
    ),
  },
  ColorSwatchesInner: {
    'small, in one line': (
      <ColorSwatchesInner
        showStockAlert
        data={colours}
        selectedColor="rose"
        swatchLimit={2}
        buttonSizes={{ width: 24, height: 24 }}
        onClickPlus={noop}
      />
    ),
  },
  OptionHeader: { 'sold out': <OptionHeader unavailable>{options.size.name}</OptionHeader> },
  AfterpayPrice: {
    'below a price': <AfterpayPrice price={prices.full} />,
    'in a bag with a gift card': <AfterpayPrice price={prices.full} hasGiftCertificateItem />,
  },
  InfoButton: {
    returns: (
      <InfoButton
        title={TLi18n.string(keys.pdp.returns.title)}
        subTitle={TLi18n.string(keys.pdp.returns.subTitle)}
        path="/returns-exchanges.html"
        icon="returns"
      />
    ),
  },
  'Stepper of the app': { 'on a product page': <Quantity />, 'in a bag': <BagQuantity /> },
  ToggleSwitch: {
    'on and off': (
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <ToggleSwitch state accessibilityLabel="Updates by e-mail" />
        <ToggleSwitch accessibilityLabel="Updates by post" />
      </View>
    ),
  },
  TextWithInfo: {
    'hides by itself': (
      <TextWithInfo
        text={TLi18n.string(keys.cart.shipping)}
        tooltip={TLi18n.string(keys.cart.shippingTooltip)}
        timeout={TOOLTIP_DURATION}
        tooltipStyle={{ padding: 20 }}
        tooltipAnchorStyle={{ marginLeft: 6 }}
      />
    ),
  },
  'ReviewIndicator of the app': {
    'on a product page': <ReviewIndicator value={3.6} count={12} itemSize={14} />,
    'with outlines': <ReviewIndicator value={2.5} count={0} emptyStar />,
  },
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
  EmptyList: {
    orders: (
      <EmptyList
        text={TLi18n.string(keys.myOrders.emptyTitle)}
        buttonText={TLi18n.string(keys.myOrders.startShopping)}
        picture={background.account}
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
    ConfirmHalfModal: <Deletion />,
    PopupMessage: (
      <Opener
        text="Explain something"
        sheet={(visible, close) =>
          visible && (
            <PopupMessage
              title="Nearly there"
              body="One more thing has to be said."
              ctaText="Go on"
              onCTAPress={close}
              onClose={close}
            />
          )
        }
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
