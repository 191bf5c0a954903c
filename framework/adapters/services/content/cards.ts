/*
 * Builds plain layout objects, each with an id, a type, props and perhaps children, from values
 * that have already been brought into one shape. The builders all go through `node`, which cleans
 * the style, and `card` wraps the cards that consist of several parts. They keep no state and
 * fetch nothing. The ids are fixed per kind of part, so they repeat from card to card and can't
 * serve to find one part among several cards.
 */
import type { LayoutBuilderObject, LayoutProps } from '@framework/builder/layout/layout-object';
import { pictureAddress } from '@framework/components/picture-address';
import { pictures } from '@framework/components/pictures';
import { withoutUndefined } from '@framework/without-undefined';

/**
 * The cards that editors can make in a content service. Each service names its fields differently; what a card looks
 * like, and how it looks where the editors have left a field out, is told here alone.
 */

export interface Picture {
  uri?: string;
  /**
   * Comes with the picture from the service. The size that editors ask for goes into the style
   * instead.
   */
  width?: number;
  height?: number;
}

interface Action {
  href?: string;
  title?: string;
}

interface Lettering {
  color?: string;
  fontSize?: number;
  letterSpacing?: number;
  lineHeight?: number;
}

interface PictureCard {
  picture?: Picture;
  pictureStyle: object;
  description?: string;
  action: Action;
  lettering: Lettering;
}

/** A style without what the editors have left out: said to be nothing, it would take away what is there by itself. */
const node = (
  id: string,
  type: string,
  { style, ...props }: LayoutProps & { style?: object },
  childObjects?: LayoutBuilderObject[],
): LayoutBuilderObject => ({
  id,
  type,
  props: style ? { ...props, style: withoutUndefined(style) } : props,
  childObjects,
});

const card = (...parts: LayoutBuilderObject[]) => node('View1', 'SerializableView', { style: {} }, parts);

/**
 * The panel starts at half the height of the card and is then moved up by half its own height, so
 * it stays centred however long the words are. Only the address of the picture is taken, because
 * its height is fixed at 450 here.
 */
export const heroBanner = ({
  uri,
  title,
  description,
  action,
}: {
  uri?: string;
  title?: string;
  description?: string;
  action: Action;
}): LayoutBuilderObject => {
  // Spread into the styles of both texts, so that title and description differ only in size and
  // margin.
  const words = { textAlign: 'center', color: '#333333' };
  return card(
    node('Image1', 'SerializableImage', { source: { uri, height: 450 }, style: { width: '100%' } }),
    node(
      'View2',
      'SerializableView',
      {
        style: {
          backgroundColor: 'rgba(255, 255, 255, 0.9)',
          top: '50%',
          transform: [{ translateY: '-50%' }],
          left: 20,
          right: 20,
          position: 'absolute',
          padding: 10,
        },
      },
      [
        node('Text1', 'SerializableText', { childText: title, style: { fontSize: 48, ...words } }),
        node('Text2', 'SerializableText', {
          childText: description,
          style: { fontSize: 14, marginVertical: 20, ...words },
        }),
        node('Button1', 'SerializableButton', {
          ...action,
          style: { borderWidth: 1, borderColor: '#565555', backgroundColor: '#FFFFFF' },
          titleStyle: {
            fontWeight: '500',
            fontSize: 18,
            lineHeight: 21,
            letterSpacing: 0.5,
            color: '#333132',
            textTransform: 'uppercase',
          },
        }),
      ],
    ),
  );
};

/**
 * The description isn't shown as text; it becomes the label for screen readers.
 */
const cardPicture = ({ picture, pictureStyle, description }: PictureCard) =>
  node('Image1', 'SerializableImage', {
    source: picture,
    style: pictureStyle,
    accessibilityLabel: description,
  });

/**
 * The button lies over the picture, 20 from the bottom and the sides. Colours fall back with `||`,
 * so an empty string gives the default too. Numbers fall back with `??`, so 0 is kept: a border
 * width of 0 means no border, and only a missing one gives 1. The radius has no default and drops
 * out of the style when it is missing.
 */
export const buttonCard = ({
  box,
  ...content
}: PictureCard & {
  box: { backgroundColor?: string; borderColor?: string; borderRadius?: number; borderWidth?: number };
}): LayoutBuilderObject =>
  card(
    cardPicture(content),
    node('Button1', 'SerializableButton', {
      ...content.action,
      style: {
        bottom: 20,
        left: 20,
        right: 20,
        position: 'absolute',
        backgroundColor: box.backgroundColor || '#FFFFFF',
        borderColor: box.borderColor || '#565555',
        borderRadius: box.borderRadius,
        borderWidth: box.borderWidth ?? 1,
      },
      titleStyle: {
        fontWeight: '500',
        color: content.lettering.color || '#333132',
        fontSize: content.lettering.fontSize ?? 18,
        letterSpacing: content.lettering.letterSpacing ?? 0.5,
        lineHeight: content.lettering.lineHeight ?? 21,
      },
    }),
  );

/**
 * The button follows the picture instead of covering it. `node` cleans only `style`, so a missing
 * line height stays in `titleStyle` as undefined. An empty icon address gives the arrow, just as a
 * missing one does.
 */
export const linkCard = ({ icon, ...content }: PictureCard & { icon?: string }): LayoutBuilderObject =>
  card(
    cardPicture(content),
    node('Button1', 'SerializableButton', {
      ...content.action,
      style: {
        marginTop: 15,
        borderWidth: 0,
        backgroundColor: 'transparent',
        alignItems: 'flex-start',
        paddingLeft: 0,
        paddingRight: 0,
      },
      titleStyle: {
        fontWeight: 'normal',
        color: content.lettering.color || '#333132',
        fontSize: content.lettering.fontSize ?? 19,
        letterSpacing: content.lettering.letterSpacing ?? 0.5,
        lineHeight: content.lettering.lineHeight,
      },
      viewStyle: { flexDirection: 'row-reverse' },
      icon: { uri: icon || pictureAddress(pictures.arrow) },
      iconStyle: {
        tintColor: '#000000',
        resizeMode: 'contain',
        width: 15,
        height: 15,
        marginLeft: 10,
        marginRight: 0,
      },
    }),
  );

/**
 * The style is left to the caller, since each service sizes its pictures in its own way.
 */
interface LinkedPicture {
  picture?: Picture;
  style: object;
  href?: string;
  description?: string;
}

export const imageLink = ({ picture, style, href, description }: LinkedPicture): LayoutBuilderObject =>
  node('Image1', 'SerializableImage', { source: picture, style, href, accessibilityLabel: description });

/**
 * Without slides the children stay undefined instead of becoming an empty list. The slides all get
 * the id `Image1`, as they come from the same builder.
 */
export const imageCarousel = ({
  slides,
  ...props
}: {
  height?: number;
  loop?: boolean;
  showsPagination?: boolean;
  pageIndicatorColor?: string;
  currentPageIndicatorColor?: string;
  slides?: LinkedPicture[];
}): LayoutBuilderObject => node('Carousel1', 'Carousel', props, slides?.map(imageLink));

/**
 * Whatever is passed besides the text ends up in the style, so callers must hand over lettering
 * and nothing else.
 */
export const textBlock = ({
  text,
  ...style
}: Lettering & { text?: string; fontWeight?: string }): LayoutBuilderObject =>
  node('Text1', 'SerializableText', { childText: text, style });
