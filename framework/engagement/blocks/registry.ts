/*
 * Ties the type names found in records to the components that draw them. The table is written as
 * an object, grouped by kind, so that its keys are checked against BlockKey; it is then turned
 * into the Map that gets exported. Adding a block takes an import and an entry here, and a key
 * that BlockKey knows. Several entries are shorthand, so there the name of the import is the key
 * itself: if such a component gets a new name, the old key has to be written out, or records of
 * that type no longer find it.
 */
import type { ComponentType } from 'react';
import { BravixContent } from './builder/BravixContent';
import { Card } from './cards/Card';
import { EventCard } from './cards/EventCard';
import { FeaturedTopCard } from './cards/FeaturedTopCard';
import { FullScreenImageCard } from './cards/FullScreenImageCard';
import { ImageCard } from './cards/ImageCard';
import { SimpleCard } from './cards/SimpleCard';
import { CustomCarouselBlock } from './carousels/CustomCarouselBlock';
import { ImageCarouselBlock } from './carousels/ImageCarouselBlock';
import { ImageCarouselV2 } from './carousels/ImageCarouselV2';
import { StackedImageCarousel } from './carousels/StackedImageCarousel';
import { ImageGrid } from './grids/ImageGrid';
import { InteractiveCountdown } from './interactive/InteractiveCountdown';
import { InteractiveLike } from './interactive/InteractiveLike';
import { InteractivePoll } from './interactive/InteractivePoll';
import { InteractiveQuiz } from './interactive/InteractiveQuiz';
import { InteractiveShare } from './interactive/InteractiveShare';
import type { BlockKey } from './keys';
import { ComponentRow } from './layout/ComponentRow';
import { Container } from './layout/Container';
import { FlexView } from './layout/FlexView';
import type { Block, Blocks } from './nesting/nested';
import { DismissibleBanner } from './notices/DismissibleBanner';
import { EventBlock } from './notices/EventBlock';
import { ShareBlock } from './notices/ShareBlock';
import { ImageBlock } from './pictures/ImageBlock';
import { ImageWithOverlay } from './pictures/ImageWithOverlay';
import { ImageWithTextBlock } from './pictures/ImageWithTextBlock';
import { SideBySideImages } from './pictures/SideBySideImages';
import { GridWallBlock } from './products/GridWallBlock';
import { ProductCarouselBlock } from './products/ProductCarouselBlock';
import { RecipeBlock } from './recipes/RecipeBlock';
import { ShopIngredientsBlock } from './recipes/ShopIngredientsBlock';
import { CTABlock } from './texts/CTABlock';
import { CTARow } from './texts/CTARow';
import { DividerBlock } from './texts/DividerBlock';
import { IconTextBlock } from './texts/IconTextBlock';
import { StackedButtons } from './texts/StackedButtons';
import { TextBannerBlock } from './texts/TextBannerBlock';
import { TextBlock } from './texts/TextBlock';
import { TextWithButton } from './texts/TextWithButton';
import { TextWithIconBlock } from './texts/TextWithIconBlock';
import { TitleWithLink } from './texts/TitleWithLink';
import { TwinCTABlock } from './texts/TwinCTABlock';
import { VideoBlock } from './videos/VideoBlock';
import { VideoCarousel } from './videos/VideoCarousel';
import { InboxWrapper } from './wrappers/InboxWrapper';
import { Story } from './wrappers/Story';
import { WhiteInboxWrapper } from './wrappers/WhiteInboxWrapper';

/** What draws each type of record. A type without an entry is left out of the content. */
const blocksByKey: Partial<Record<BlockKey, ComponentType<never>>> = {
  // Texts and buttons
  Text: TextBlock,
  CTA: CTABlock,
  CTARow,
  TwinCTA: TwinCTABlock,
  StackedButtons,
  TextBanner: TextBannerBlock,
  TextWithButton,
  TitleWithLink,
  TextWithIcon: TextWithIconBlock,
  IconText: IconTextBlock,
  Divider: DividerBlock,

  // Pictures
  Image: ImageBlock,
  ImageWithOverlay,
  ImageWithText: ImageWithTextBlock,
  SideBySideImages,
  ImageGrid,

  // Layout
  Container,
  ComponentRow,
  FlexView,

  // Carousels
  CustomCarousel: CustomCarouselBlock,
  ImageCarousel: ImageCarouselBlock,
  ImageCarouselV2,
  StackedImageCarousel,

  // Films
  Video: VideoBlock,
  VideoCarousel,

  // Notices
  DismissibleBanner,
  Event: EventBlock,
  Share: ShareBlock,

  // Products
  ProductCarousel: ProductCarouselBlock,
  GridWall: GridWallBlock,
  RecipeList: RecipeBlock,
  ShopIngredients: ShopIngredientsBlock,

  // Cards
  Card,
  // What is in these two is told by their records alone.
  ImageCard,
  VideoCard: ImageCard,
  FeaturedTopCard,
  EventCard,
  SimpleCard,
  FullScreenImageCard,

  // Parts of the app
  BravixContent,

  // Answered by shoppers
  InteractiveCountdown,
  InteractivePoll,
  InteractiveQuiz,
  InteractiveLike,
  InteractiveShare,

  // Around the items of a list
  InboxWrapper,
  WhiteInboxWrapper,
  story: Story,
};

/**
 * Built once, when the module loads, from the entries above. A Map finds exact keys alone: 'story'
 * is in lower case unlike its neighbours, and a name such as 'constructor' finds nothing, where a
 * plain object would give what it inherits. The components take different props, which
 * ComponentType<never> allows in one table; the cast then gives them the common type Block. From
 * there on the compiler can't tell whether a record fits its component, so each component has to
 * cope with missing fields. The key 'RecipeList' also stands in shoppingLink, which looks for it
 * by that word.
 */
export const blocks: Blocks = new Map(Object.entries(blocksByKey as Record<string, Block>));
