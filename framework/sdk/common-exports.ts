/** What both entries of the kit export alike. */

export { CartItemGhost } from '@framework/commerce-widgets/bag/CartItemGhost';
export { Total } from '@framework/commerce-widgets/bag/Total';
export { Totals } from '@framework/commerce-widgets/bag/Totals';
export { CategoryBox } from '@framework/commerce-widgets/category/CategoryBox';
export { CategoryLine } from '@framework/commerce-widgets/category/CategoryLine';
export { FilterList } from '@framework/commerce-widgets/filters/FilterList';
export { SelectableRow } from '@framework/commerce-widgets/filters/SelectableRow';
export { ApplePay } from '@framework/commerce-widgets/payment/ApplePay';
export { PayPalCheckoutButton } from '@framework/commerce-widgets/payment/PayPalCheckoutButton';
export { Price } from '@framework/commerce-widgets/products/Price';
export { RecommendationDisplayTypes } from '@framework/commerce-widgets/reviews/ReviewItem';
export { SearchBar } from '@framework/commerce-widgets/search/SearchBar';
export { animatedScrollTo } from '@framework/commerce-widgets/stores/animated-scroll-to';
export { LocationItem } from '@framework/commerce-widgets/stores/LocationItem';
export { Accordion } from '@framework/components/Accordion';
export { applyDefaults } from '@framework/components/apply-defaults';
export { Breadcrumbs } from '@framework/components/Breadcrumbs';
export { CMSBanner } from '@framework/components/banners/CMSBanner';
export { CMSBannerCarousel } from '@framework/components/banners/CMSBannerCarousel';
export { CMSBannerStacked } from '@framework/components/banners/CMSBannerStacked';
export { Shelf } from '@framework/components/banners/Shelf';
export { withCMSProvider } from '@framework/components/banners/with-cms-provider';
export { ActionBar } from '@framework/components/buttons/ActionBar';
export { Button } from '@framework/components/buttons/Button';
export {
  TouchableHighlightLink,
  TouchableOpacityLink,
  TouchableWithoutFeedbackLink,
} from '@framework/components/buttons/link-touchables';
export { NestingButtons } from '@framework/components/buttons/NestingButtons';
export { TouchableDelay } from '@framework/components/buttons/TouchableDelay';
export { MultiCarousel, MultiCarousel as Carousel } from '@framework/components/carousel/MultiCarousel';
export { NavArrow } from '@framework/components/carousel/NavArrow';
export { PageIndicator } from '@framework/components/carousel/PageIndicator';
export { FadeInImage } from '@framework/components/FadeInImage';
export { Form, FormLabelPosition } from '@framework/components/forms/Form';
export { AddressForm } from '@framework/components/forms/ready/AddressForm';
export { ChangePassword } from '@framework/components/forms/ready/ChangePassword';
export { EmailForm } from '@framework/components/forms/ready/EmailForm';
export { PromoForm } from '@framework/components/forms/ready/PromoForm';
export { RegistrationForm } from '@framework/components/forms/ready/RegistrationForm';
export { SingleLineForm } from '@framework/components/forms/ready/SingleLineForm';
export { UpdateNameOrEmail } from '@framework/components/forms/ready/UpdateNameOrEmail';
export { ImageWithOverlay } from '@framework/components/ImageWithOverlay';
export { Loading } from '@framework/components/Loading';
export { Modal } from '@framework/components/layers/Modal';
export { ModalHalfScreen, ModalHalfScreenPosition } from '@framework/components/layers/ModalHalfScreen';
export { TooltipDisplay } from '@framework/components/layers/TooltipDisplay';
export { MoreText } from '@framework/components/MoreText';
export { Grid } from '@framework/components/scrolling/Grid';
export { RadioButtonLine } from '@framework/components/selector/RadioButtonLine';
export { Selector } from '@framework/components/selector/Selector';
export { SelectorList } from '@framework/components/selector/SelectorList';
export { StatelessStepper } from '@framework/components/steppers/StatelessStepper';
export { Stepper } from '@framework/components/steppers/Stepper';
export { Step } from '@framework/components/steps/Step';
export { StepIndicator } from '@framework/components/steps/StepIndicator';
export {
  conditionalStyle,
  extractContainerStyles,
  extractFont,
  extractHostStyles,
  extractSandwichedStyles,
} from '@framework/components/style-helpers';
export { Swatch } from '@framework/components/swatches/Swatch';
export { Swatches } from '@framework/components/swatches/Swatches';
export { TabbedContainer } from '@framework/components/TabbedContainer';
export { ToggleButton } from '@framework/components/ToggleButton';
export { darken, lighten } from '@framework/components/theme';
export { ZoomCarousel } from '@framework/components/zoom/ZoomCarousel';
export { ProductIndexGhost } from '@framework/product-index/ProductIndexGhost';
export { ProductIndexStyles } from '@framework/product-index/ProductIndexStyles';
export { ProductList } from '@framework/product-index/ProductList';
export { ProductTileGhost } from '@framework/product-index/ProductTileGhost';
export { withProductIndexData as ProductIndexProvider } from '@framework/product-index/with-product-index-data';
export * from './styles';
