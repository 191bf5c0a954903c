/*
 * Turns Contentstack entries into arguments for the shared card builders. The table at the end
 * gives the normalizer for a content type, which receives the fields directly, many of them nested
 * in groups. Groups typed as required are read without a check, so an entry that lacks one throws,
 * while the optional styling groups yield undefined values that the builders replace or drop.
 */
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import * as cards from './cards';
import type { Normalizers } from './normalizers';

interface Asset {
  url?: string;
  dimension?: { width?: number; height?: number };
}

interface Action {
  href?: string;
  title?: string;
}

/** The groups that aren't optional here are in every entry of the type. */
interface HeroBannerFields {
  image?: Asset;
  title?: string;
  description?: string;
  call_to_action: Action;
}

/**
 * Gives an object even when there is no image, with all three values undefined, so callers needn't
 * handle a missing picture.
 */
const sourceOf = (image?: Asset): cards.Picture => ({
  uri: image?.url,
  width: image?.dimension?.width,
  height: image?.dimension?.height,
});

/**
 * Only the address of the picture goes on, as the builder fixes the size of the banner itself.
 */
const heroBanner = ({ image, title, description, call_to_action }: HeroBannerFields) =>
  cards.heroBanner({
    uri: image?.url,
    title,
    description,
    action: { href: call_to_action.href, title: call_to_action.title },
  });

interface LinkCardFields {
  image?: Asset;
  /**
   * The size on the screen; the picture's own size is in its `dimension`.
   */
  image_styling?: { width?: number; height?: number };
  description?: string;
  call_to_action: Action;
  call_to_action_text_styling?: {
    color?: string;
    font_size?: number;
    letter_spacing?: number;
    line_height?: number;
  };
  call_to_action_icon?: Asset;
}

/**
 * Shared by link and button cards. The rest holds the styling groups, of which only that of the
 * text is used here; the icon and the button's look are added by the callers.
 */
const pictureCard = ({ image, image_styling, description, call_to_action, ...fields }: LinkCardFields) => ({
  picture: sourceOf(image),
  pictureStyle: { height: image_styling?.height, width: image_styling?.width },
  description,
  action: { href: call_to_action.href, title: call_to_action.title },
  lettering: {
    color: fields.call_to_action_text_styling?.color,
    fontSize: fields.call_to_action_text_styling?.font_size,
    letterSpacing: fields.call_to_action_text_styling?.letter_spacing,
    lineHeight: fields.call_to_action_text_styling?.line_height,
  },
});

/**
 * An icon without an address is left to `linkCard`, which then shows its arrow.
 */
const LinkCard = (fields: LinkCardFields) =>
  cards.linkCard({ ...pictureCard(fields), icon: fields.call_to_action_icon?.url });

interface ButtonCardFields extends LinkCardFields {
  call_to_action_button_styling?: {
    background_color?: string;
    border_color?: string;
    border_radius?: number;
    border_width?: number;
  };
}

/**
 * The button's look is taken out first, and what it leaves undefined is filled in by `buttonCard`.
 * A `border_width` of 0 passes through as 0 and so removes the border.
 */
const ButtonCard = ({ call_to_action_button_styling: look, ...fields }: ButtonCardFields) =>
  cards.buttonCard({
    ...pictureCard(fields),
    box: {
      backgroundColor: look?.background_color,
      borderColor: look?.border_color,
      borderRadius: look?.border_radius,
      borderWidth: look?.border_width,
    },
  });

interface ImageLinkFields {
  image?: Asset;
  /**
   * Must be there even when the picture links nowhere; it is then an empty group.
   */
  link: { href?: string };
  description?: string;
  width?: number;
  height?: number;
  border_color?: string;
  border_radius?: number;
  border_width?: number;
  /** In percent. */
  opacity?: number;
}

/**
 * Opacity is tested for truth, so 0 counts as not set: 50 becomes 0.5, while 0 and a missing value
 * both give 1. Width and height have no default and vanish from the style when editors leave them
 * out.
 */
const ImageLink = ({ image, link, description, opacity, ...fields }: ImageLinkFields) =>
  cards.imageLink({
    picture: sourceOf(image),
    href: link.href,
    description,
    style: {
      resizeMode: 'contain',
      borderColor: fields.border_color,
      borderRadius: fields.border_radius,
      borderWidth: fields.border_width,
      width: fields.width,
      height: fields.height,
      opacity: opacity ? opacity / 100 : 1,
    },
  });

interface ImageCarouselFields {
  height?: number;
  loop?: boolean;
  pagination_indicators?: {
    show_pagination_dots?: boolean;
    use_custom_colors?: boolean;
    inactive_color?: string;
    active_color?: string;
  };
  /**
   * Slides have no size or border of their own, because the carousel styles them all alike.
   */
  items?: Pick<ImageLinkFields, 'image' | 'link' | 'description'>[];
}

/**
 * An entry can hold colours while the switch for them is off, so the switch is asked first: with
 * `use_custom_colors` false, an `active_color` of red is passed on as undefined. Each slide fills
 * the width and is kept from growing taller than its container.
 */
const ImageCarousel = ({ height, loop, pagination_indicators: dots, items }: ImageCarouselFields) =>
  cards.imageCarousel({
    height,
    loop,
    showsPagination: dots?.show_pagination_dots,
    pageIndicatorColor: dots?.use_custom_colors ? dots.inactive_color : undefined,
    currentPageIndicatorColor: dots?.use_custom_colors ? dots.active_color : undefined,
    slides: items?.map(({ image, link, description }) => ({
      picture: sourceOf(image),
      href: link.href,
      description,
      style: { width: '100%', maxHeight: '100%' },
    })),
  });

interface TextFields {
  text?: string;
  color?: string;
  font_size?: number;
  font_weight?: string;
  line_height?: number;
  letter_spacing?: number;
}

/**
 * Maps each field by name, since `textBlock` expects camel case and treats everything except the
 * text as style.
 */
const Text = (fields: TextFields) =>
  cards.textBlock({
    text: fields.text,
    color: fields.color,
    fontSize: fields.font_size,
    fontWeight: fields.font_weight,
    lineHeight: fields.line_height,
    letterSpacing: fields.letter_spacing,
  });

/** By the uid of the content type. */
export const normalizers: Normalizers<LayoutBuilderObject> = {
  hero_banner: heroBanner,
  image_link: ImageLink,
  button_card: ButtonCard,
  link_card: LinkCard,
  image_carousel: ImageCarousel,
  text_block: Text,
};
