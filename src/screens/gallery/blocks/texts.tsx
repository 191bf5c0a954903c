/*
 * Describes blocks made of texts, buttons and small pictures, and renders each in both editions.
 * The parts lie in contents under names such as Text or CTA, and the name tells the block where a
 * part goes, so the parts have no private_type. The two IconText examples share one picture and
 * differ in alignment and in how many parts they fill.
 */
import { type Exhibits, longText, picture } from '@src/screens/gallery/samples';
import { inBothEditions } from './in-both-editions';

/**
 * The label also makes the link, in lower case: 'Tops' leads to '/tops'. With flex: 1, buttons
 * that lie side by side in the same parent share its free width evenly, while in a column they
 * would share its height.
 */
const button = (text: string) => ({
  text,
  buttonStyle: { flex: 1, alignItems: 'center', padding: 12, borderWidth: 1 },
  actions: { type: 'deep-link', value: `/${text.toLowerCase()}` },
});
/**
 * Carries enabled next to its text, as the TextLink does; the plain texts here have no such
 * switch.
 */
const eyebrow = { enabled: true, text: 'NEW' };
/**
 * Goes under Image, not under Icon, which the first IconText leaves as an empty object.
 */
const icon = { source: { uri: picture }, ratio: 0.8, iconWidth: 48, iconSpacing: 16 };

/** Blocks that arrange texts and buttons. */
export const textBlocks: Exhibits = {
  'TextBanner block': inBothEditions({
    private_type: 'TextBanner',
    contents: { Eyebrow: eyebrow, Text: { text: 'Summer is here' }, CTA: button('Tops') },
  }),
  'TextWithButton block': inBothEditions({
    private_type: 'TextWithButton',
    textFlex: 2,
    contents: { Text: { text: longText }, CTA: button('Tops') },
  }),
  'TitleWithLink block': inBothEditions({
    private_type: 'TitleWithLink',
    contents: { Text: { text: 'New in' }, TextLink: { enabled: true, text: 'See all', link: '/new' } },
  }),
  'TwinCTA block': inBothEditions({
    private_type: 'TwinCTA',
    buttonSpacing: { marginLeft: 10 },
    contents: { leftCTA: button('Tops'), rightCTA: button('Tights') },
  }),
  'StackedButtons block': inBothEditions({
    private_type: 'StackedButtons',
    buttonSpacing: { marginBottom: 10 },
    contents: { topCTA: button('Tops'), bottomCTA: button('Tights') },
  }),
  'IconText block': inBothEditions(
    {
      private_type: 'IconText',
      link: '/summer',
      contents: {
        Image: icon,
        Icon: {},
        Eyebrow: eyebrow,
        Text: { text: 'Summer is here' },
        Divider: { containerStyle: { marginVertical: 12 }, options: { thickness: 1, color: '#ccc' } },
      },
    },
    {
      private_type: 'IconText',
      imageAlignment: 'right',
      verticalAlignment: 'top',
      contents: { Image: icon, Text: { text: longText } },
    },
  ),
  'TextWithIcon block': inBothEditions({
    private_type: 'TextWithIcon',
    contents: { Image: icon, Title: { text: 'Summer is here' }, Subtitle: { text: longText } },
  }),
  'Divider block': inBothEditions({ private_type: 'Divider', options: { thickness: 2, color: '#ccc' } }),
};
