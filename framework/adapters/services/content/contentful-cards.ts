/*
 * Turns Contentful entries into arguments for the shared card builders. The table at the end gives
 * the normalizer for a content type; it takes the entry's `fields`, renames them and calls its
 * builder. Linked assets and slides are read in place, so they must be resolved before an entry
 * gets here. Defaults for colours and lettering are left to the builders, while image sizes and
 * opacity are settled here.
 */
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import * as cards from './cards';
import type { Normalizers } from './normalizers';

/**
 * Any level may be absent, and an asset without a file or address then reads as no picture.
 */
interface Asset {
  fields?: { file?: { url?: string; details?: { image?: { width: number; height: number } } } };
}

/** What it links to has come with it. */
interface Entry<Fields> {
  fields: Fields;
}

/** Where a picture lies, and how large it is. The service leaves the protocol out. */
export function getImageSource(image?: Asset): cards.Picture | undefined {
  const { url, details } = image?.fields?.file ?? {};
  if (!url) return undefined;
  // Without measurements the picture is still returned, with an undefined width and height.
  const { width, height } = details?.image ?? {};
  return { uri: url.startsWith('http') ? url : `https:${url}`, width, height };
}

interface HeroBannerFields {
  image?: Asset;
  title?: string;
  description?: string;
  callToActionLink?: string;
  callToActionText?: string;
}

const heroBanner = ({ fields }: Entry<HeroBannerFields>) =>
  cards.heroBanner({
    uri: getImageSource(fields.image)?.uri,
    title: fields.title,
    description: fields.description,
    action: { href: fields.callToActionLink, title: fields.callToActionText },
  });

interface LinkCardFields {
  image?: Asset;
  /**
   * The size on the screen, not that of the picture file.
   */
  width?: number;
  height?: number;
  description?: string;
  ctaHref?: string;
  ctaText?: string;
  ctaTextColor?: string;
  ctaTextFontSize?: number;
  ctaLetterSpacing?: number;
  ctaTextLineHeight?: number;
}

/**
 * Shared by link and button cards. Sizes that editors left out are undefined here and disappear
 * when the builder cleans the style.
 */
const pictureCard = ({ image, width, height, ...fields }: LinkCardFields) => ({
  picture: getImageSource(image),
  pictureStyle: { width, height, resizeMode: 'contain' },
  description: fields.description,
  action: { href: fields.ctaHref, title: fields.ctaText },
  lettering: {
    color: fields.ctaTextColor,
    fontSize: fields.ctaTextFontSize,
    letterSpacing: fields.ctaLetterSpacing,
    lineHeight: fields.ctaTextLineHeight,
  },
});

const LinkCard = ({ fields }: Entry<LinkCardFields>) => cards.linkCard(pictureCard(fields));

interface ButtonCardFields extends LinkCardFields {
  ctaButtonBackground?: string;
  ctaButtonBorderColor?: string;
  ctaButtonBorderRadius?: number;
  ctaButtonBorderWidth?: number;
}

/**
 * `picture` has to follow the spread to override it: without an address this card gets an empty
 * source, where the link card gets undefined.
 */
const ButtonCard = ({ fields }: Entry<ButtonCardFields>) =>
  cards.buttonCard({
    ...pictureCard(fields),
    picture: getImageSource(fields.image) ?? {},
    box: {
      backgroundColor: fields.ctaButtonBackground,
      borderColor: fields.ctaButtonBorderColor,
      borderRadius: fields.ctaButtonBorderRadius,
      borderWidth: fields.ctaButtonBorderWidth,
    },
  });

interface ImageLinkFields {
  image?: Asset;
  link?: string;
  description?: string;
  width?: number;
  height?: number;
  borderColor?: string;
  borderRadius?: number;
  borderWidth?: number;
  /** In percent. */
  opacity?: number;
}

/**
 * A width of 0 or none gives the full width. Opacity is compared with null, so that 0 remains a
 * real value: 50 becomes 0.5, 0 becomes 0, and a missing one sets nothing.
 */
const linkedPicture = ({ image, link, description, width, opacity, ...fields }: ImageLinkFields) => ({
  picture: getImageSource(image),
  href: link,
  description,
  style: {
    width: width || '100%',
    height: fields.height,
    borderColor: fields.borderColor,
    borderRadius: fields.borderRadius,
    borderWidth: fields.borderWidth,
    opacity: opacity == null ? undefined : opacity / 100,
  },
});

const ImageLink = ({ fields }: Entry<ImageLinkFields>) => cards.imageLink(linkedPicture(fields));

interface ImageCarouselFields {
  height?: number;
  loop?: boolean;
  showsPagination?: boolean;
  items?: Entry<ImageLinkFields>[];
}

/**
 * A slide's own height wins unless it is missing or 0; then it takes that of the carousel, so in a
 * carousel of 300 such a slide is 300 high. Items that are null give no slides.
 */
const ImageCarousel = ({ fields: { height, loop, showsPagination, items } }: Entry<ImageCarouselFields>) =>
  cards.imageCarousel({
    height,
    loop,
    showsPagination,
    slides: items?.map(({ fields }) => linkedPicture({ ...fields, height: fields.height || height })),
  });

type TextFields = Parameters<typeof cards.textBlock>[0];

/**
 * The fields are named one by one because `textBlock` would put any other field of the entry into
 * the style.
 */
const Text = ({ fields }: Entry<TextFields>) =>
  cards.textBlock({
    text: fields.text,
    color: fields.color,
    fontSize: fields.fontSize,
    fontWeight: fields.fontWeight,
    lineHeight: fields.lineHeight,
    letterSpacing: fields.letterSpacing,
  });

/** By the id of the content type. */
export const normalizers: Normalizers<LayoutBuilderObject> = {
  heroBanner,
  buttonCard: ButtonCard,
  imageCarousel: ImageCarousel,
  imageLink: ImageLink,
  linkCard: LinkCard,
  text: Text,
};
