/** What both entries of the kit export alike. */
export { CategoryBox } from '../commerce-widgets/CategoryBox';
export { CategoryLine } from '../commerce-widgets/CategoryLine';
export { FilterList } from '../commerce-widgets/FilterList';
export { Price } from '../commerce-widgets/Price';
export { RecommendationDisplayTypes } from '../commerce-widgets/ReviewItem';
export { SearchBar } from '../commerce-widgets/SearchBar';
export { SelectableRow } from '../commerce-widgets/SelectableRow';
export { Total } from '../commerce-widgets/Total';
export { Totals } from '../commerce-widgets/Totals';
export { Accordion } from './Accordion';
export { ActionBar } from './ActionBar';
export { applyDefaults } from './apply-defaults';
export { Breadcrumbs } from './Breadcrumbs';
export { Button } from './Button';
export { FadeInImage } from './FadeInImage';
export { Grid } from './Grid';
export { ImageWithOverlay } from './ImageWithOverlay';
export { Loading } from './Loading';
export {
  TouchableHighlightLink,
  TouchableOpacityLink,
  TouchableWithoutFeedbackLink,
} from './link-touchables';
export { Modal } from './Modal';
export { ModalHalfScreen, ModalHalfScreenPosition } from './ModalHalfScreen';
export { MoreText } from './MoreText';
export { MultiCarousel, MultiCarousel as Carousel } from './MultiCarousel';
export { NavArrow } from './NavArrow';
export { NestingButtons } from './NestingButtons';
export { PageIndicator } from './PageIndicator';
export { Stepper } from './Stepper';
export { Swatch } from './Swatch';
export { Swatches } from './Swatches';
export {
  conditionalStyle,
  extractContainerStyles,
  extractFont,
  extractHostStyles,
  extractSandwichedStyles,
} from './style-helpers';
export * from './styles';
export { TabbedContainer } from './TabbedContainer';
export { ToggleButton } from './ToggleButton';
export { TooltipDisplay } from './TooltipDisplay';
export { TouchableDelay } from './TouchableDelay';
export { darken, lighten } from './theme';
