import type { ComponentType } from 'react';
import { Card } from './cards/Card';
import { CustomCarouselBlock } from './carousels/CustomCarouselBlock';
import { ImageCarouselBlock } from './carousels/ImageCarouselBlock';
import { ImageCarouselV2 } from './carousels/ImageCarouselV2';
import { StackedImageCarousel } from './carousels/StackedImageCarousel';
import { ImageGrid } from './grids/ImageGrid';
import type { BlockKey } from './keys';
import { ComponentRow } from './layout/ComponentRow';
import { Container } from './layout/Container';
import { FlexView } from './layout/FlexView';
import type { Block, Blocks } from './nesting/nested';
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

  // Products
  ProductCarousel: ProductCarouselBlock,
  GridWall: GridWallBlock,
  RecipeList: RecipeBlock,
  ShopIngredients: ShopIngredientsBlock,

  // Cards
  Card,

  // Around the items of a list
  InboxWrapper,
  WhiteInboxWrapper,
  story: Story,
};

export const blocks: Blocks = new Map(Object.entries(blocksByKey as Record<string, Block>));
