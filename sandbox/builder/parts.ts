import type { Part } from './page.ts';

export const words = (
  look: 'Headline' | 'Title' | 'Text' | 'Quiet',
  text: string,
  props: object = {},
): Part => ({
  type: 'WordsV1',
  props: { look, text, ...props },
});

/** Components one below the other, or as its style tells. */
export const stack = (style: object, ...parts: Part[]): Part => ({
  type: 'StackV1',
  props: { style },
  parts,
});

export const link = (href: string, style: object, ...parts: Part[]): Part => ({
  type: 'LinkV1',
  props: { href, style },
  parts,
});

export const picture = (address: string, description: string, props: object = {}): Part => ({
  type: 'PictureV1',
  props: { source: `/images/${address}.jpg?sw=800`, description, ...props },
});

/** A component of the app's own kit. What is pressed to open a page has {"open": path} for its callback. */
export const kit = (component: string, props: object, ...parts: Part[]): Part => ({
  type: 'KitV1',
  props: { component, props },
  parts,
});

/** The kit's button in the colours and the face of the shop. */
export const button = (title: string, props: object): Part =>
  kit('Button', {
    title,
    size: 'large',
    palette: { primary: '#333132', onPrimary: '#FFFFFF' },
    titleStyle: { fontFamily: 'Gotham-Medium', fontSize: 14 },
    ...props,
  });

/** A quiet button for what the app around the page can do. */
export const ask = (title: string, actionName: string): Part => ({
  type: 'AskV1',
  props: {
    title,
    actionName,
    link: true,
    palette: { primary: '#333132' },
    titleStyle: { fontFamily: 'Gotham-Medium', fontSize: 14 },
  },
});

/** Another page, by its id. */
export const screen = (fixedID: string): Part => ({
  type: 'ScreenV1',
  props: { layoutDataSource: { selectedSource: 'tesselBuilder', fixedID } },
});

export const signature: Part = {
  type: 'SignatureV1',
  props: { text: 'Put together by our editors, without a new version of the app.' },
};
