import { storesAround } from '../../shop/stores.ts';
import { icon } from '../icon.ts';
import type { Page, Part } from '../page.ts';
import { kit, signature, stack, words } from '../parts.ts';

const INK = '#333132';
const text = { fontFamily: 'Gotham-Book', fontSize: 14, lineHeight: 21, color: INK };
const title = { ...text, fontFamily: 'Gotham-Medium' };
const buttonTitle = { fontFamily: 'Gotham-Medium', fontSize: 14 };

const section = (name: string, ...parts: Part[]) =>
  stack(
    { padding: 20, gap: 16 },
    words('Headline', name, { isHeading: true, style: { fontSize: 32 } }),
    ...parts,
  );

const photos = ['front', 'back', 'detail', 'outfit'].map((view, index) => {
  const address = `/images/products/LG402_SGE_${index + 1}_${view}.jpg`;
  return { src: { uri: `${address}?sw=600` }, zoomSrc: { uri: `${address}?sw=1000` } };
});

const sizes = ['XS', 'S', 'M', 'L', 'XL'].map((size) => ({ label: `Size ${size}`, value: size }));

const steps = ['Choose', 'Try on', 'Take home'].map((name, index) => ({ id: index + 1, name }));
const stepStyles = { defaultTextStyle: text, currentTextStyle: title, completedTextStyle: text };

const paypal = (theme: string, props: object = {}) =>
  kit('PayPalCheckoutButton', {
    theme,
    size: 'large',
    onPress: { open: '/cart' },
    tagLineStyle: text,
    ...props,
  });

const city = { latitude: -33.87, longitude: 151.2 };
const days = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const icons = { navIcon: await icon('navigation'), phoneIcon: await icon('phone') };

/** The shop's stores, nearest first, each in another format of the eleven. */
const stores = Array.from({ length: 11 }, (_, index): Part => {
  const all = storesAround('SVAU', city);
  const store = all[index % all.length];
  if (!store) throw new Error('There are no stores');
  const details = { open: `/account/store-locator/${store.id}` };
  return kit('LocationItem', {
    ...icons,
    format: String(index + 1),
    locationName: store.name,
    address: { address1: store.address, city: store.city },
    distance: { value: Math.round(store.distance * 10) / 10, unit: 'km' },
    hours: store.hours.flatMap((line) => {
      const [day = '', open, close] = line.split(/: | to /);
      return close ? { dayOfWeek: days.indexOf(day), open, close } : [];
    }),
    phone: store.phone,
    storeImage: { uri: '/images/stories/contour.jpg?sw=200' },
    onNavButtonPress: details,
    onPhoneButtonPress: details,
    buttonTitle: 'Set aside here',
    onButtonPress: details,
    style: { borderTopWidth: 1, borderTopColor: '#DBDBDB', paddingHorizontal: 0 },
    titleStyle: title,
    textStyle: text,
    linkTitleStyle: { ...text, textDecorationLine: 'underline' },
    buttonStyle: { minHeight: 44, backgroundColor: INK },
    buttonTitleStyle: buttonTitle,
  });
});

export const page: Page = {
  path: '/demo/controls',
  name: 'Try it on first',
  about: 'Look closely, choose a size, and have it set aside in a store.',
  parts: [
    kit('ZoomCarousel', { images: photos, showArrow: true, showThumbnails: true }),
    section(
      'Halo 7/8 Leggings',
      words('Text', 'Not sure about the size? We keep two of them for you until tomorrow evening.'),
      {
        type: 'KeptV1',
        props: {
          component: 'Selector',
          value: 'selectedValue',
          onChange: 'onValueChange',
          props: {
            items: sizes,
            title: 'Your size',
            placeholder: 'Your size',
            labelStyle: text,
            itemTextStyle: text,
          },
        },
      },
      {
        type: 'KeptV1',
        props: {
          component: 'StatelessStepper',
          value: 'count',
          start: 1,
          onChange: 'onChange',
          props: { countUpperLimit: 3, counterStyle: { ...title, marginHorizontal: 20 } },
        },
      },
      {
        type: 'OneOfV1',
        props: {
          texts: ['I come by', 'Send them to me'],
          props: { styleContainer: { paddingHorizontal: 0, paddingVertical: 12 }, styleText: text },
        },
      },
    ),
    section(
      'How it works',
      kit('StepIndicator', { line: true, stepTitles: steps, currentStep: 1, ...stepStyles }),
      {
        type: 'KeptV1',
        props: {
          component: 'StepIndicator',
          value: 'currentStep',
          start: 2,
          onChange: 'onStepPressed',
          props: { stepTitles: steps, ...stepStyles },
        },
      },
    ),
    section(
      'Pay as you like',
      paypal('gold'),
      paypal('blue', { shape: 'pill', title: 'Pay now' }),
      paypal('silver'),
      paypal('black', { tagLine: 'In four instalments' }),
      {
        type: 'WalletV1',
        props: {
          readyText: 'Apple Pay is ready on this device.',
          textStyle: text,
          button: {
            title: 'Set up Apple Pay',
            size: 'large',
            light: true,
            palette: { primary: INK },
            titleStyle: buttonTitle,
          },
        },
      },
    ),
    section('Where to try it on', stack({}, ...stores)),
    signature,
  ],
};
