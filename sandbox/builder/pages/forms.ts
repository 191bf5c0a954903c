/*
 * Puts the shop's forms on one page, each under a title and a line of text or inside a drawer that
 * opens. The open forms share `look`, which holds their fonts, colours and the address that
 * follows a submission. The drawers take just that address from here, along with whatever props
 * their caller adds.
 */
import type { Page, Part } from '../page.ts';
import { kit, signature, stack, words } from '../parts.ts';

/**
 * Shared by the normal and the failed state of a textbox, so a field keeps its font and size when
 * an error shows.
 */
const letters = { fontFamily: 'Gotham-Book', fontSize: 16 };
/**
 * Reaches the open forms through `look` and the drawers through `drawer`, where it comes before
 * the caller's props and can be replaced by them.
 */
const onSubmit = { open: '/demo/forms/complete' };

/** How forms look in this shop. */
const look = {
  fieldsStyleConfig: {
    textbox: { normal: letters, error: letters },
    errorBlock: { fontFamily: 'Gotham-Book', fontSize: 13, lineHeight: 18 },
  },
  submitButtonStyle: { backgroundColor: '#333132' },
  submitTextStyle: { ...letters, color: '#FFFFFF' },
  onSubmit,
};

/**
 * Takes a finished form, so the caller decides on its look.
 */
const section = (title: string, text: string, form: Part): Part =>
  stack(
    { paddingHorizontal: 20, paddingTop: 24, gap: 8 },
    words('Title', title, { isHeading: true }),
    words('Text', text, { style: { marginBottom: 12 } }),
    form,
  );

/** A form that opens by a press on its title. The forms for an account bring a look of their own. */
const drawer = (title: string, component: string, props: object = {}): Part =>
  kit(
    'Accordion',
    {
      title,
      titleTextStyle: { ...letters, fontFamily: 'Gotham-Medium' },
      paddingHorizontal: 20,
      padding: 20,
    },
    kit(component, { onSubmit, ...props }),
  );

/**
 * The key `postcode` has to be the same in `fieldsTypes` and `fieldsOptions`, as it joins the type
 * of the field to its texts. `CMSFeedback` takes only the button's style from `look`.
 */
export const page: Page = {
  path: '/demo/forms',
  name: 'A few lines from you',
  about: 'All the forms that a page can ask shoppers with.',
  parts: [
    stack(
      { padding: 20, gap: 8, backgroundColor: '#FFDFD7' },
      words('Headline', 'We only ask once', { isHeading: true }),
      words('Text', 'A postcode for a delivery day, a name for an account, and no more than we need.'),
    ),
    section(
      'By Friday?',
      'Your postcode tells us how long a parcel takes.',
      kit('SingleLineForm', {
        ...look,
        fieldsTypes: { postcode: 'number' },
        fieldsOptions: {
          postcode: { placeholder: 'Postcode', error: 'Please enter a postcode', keyboardType: 'number-pad' },
        },
        submitText: 'Check',
      }),
    ),
    section('Two letters a month', 'New colours first, and a story to run with.', kit('EmailForm', look)),
    section('A code from a friend?', 'It counts for your next order.', kit('PromoForm', look)),
    section(
      'Where to?',
      'We deliver to front doors, to neighbours and to post offices.',
      kit('AddressForm', look),
    ),
    stack(
      { marginTop: 32, paddingTop: 24, backgroundColor: '#F1EFFB' },
      words('Title', 'Your account', { isHeading: true, style: { marginHorizontal: 20 } }),
      drawer('Sign in', 'LoginForm', { submitButtonStyle: { backgroundColor: '#867CDD', borderRadius: 5 } }),
      drawer('Join us', 'RegistrationForm'),
      drawer('Choose a new password', 'ChangePassword'),
      drawer('Change your name or e-mail', 'UpdateNameOrEmail'),
    ),
    section(
      'Something is off?',
      'Tell us, and we look after it.',
      kit('CMSFeedback', { propertyId: 1, openButtonProps: { style: look.submitButtonStyle } }),
    ),
    signature,
  ],
};
