/**
 * Holds the fixed texts of the help pages, each a title with its paragraphs, by page name. The
 * storefront strips `.html` from the requested path and looks up the rest here: `/faq.html` finds
 * `faq`. It does so before it looks for a product, so a key added here hides a product whose id is
 * the same. A name found in neither place is answered with 404.
 */
interface HelpPage {
  /**
   * Shown twice by `page`: in the browser's title, before the name of the shop, and as the
   * heading. It is plain text that gets escaped on the way out, so an ampersand is written as
   * itself, as in `Click & Collect`, and not as an entity.
   */
  title: string;
  /**
   * Each entry becomes a `p` element of its own, in this order. They are escaped like the title,
   * so a tag or a link written here would appear as text.
   */
  paragraphs: readonly string[];
}

/** The pages of the help menu, by the name that stands before ".html". */
export const helpPages: Record<string, HelpPage> = {
  'about-us': {
    title: 'About Us',
    paragraphs: [
      'Solvane began with one pair of leggings that would not stay up, and a seamstress who had had enough.',
      'Today we make activewear for every body and every hour of the day, and we still test each piece in class first.',
    ],
  },
  accessibility: {
    title: 'Accessibility Statement',
    paragraphs: [
      'Everybody should be able to shop with us. We build our pages to work with screen readers, keyboards and large type.',
      'Does something get in your way? Write to care@solvane.example and we will put it right.',
    ],
  },
  'click-collect': {
    title: 'Click & Collect',
    paragraphs: [
      'Choose a store at checkout and pick up your order from four hours later, free of charge.',
      'Bring your order number. We keep your parcel for ten days.',
    ],
  },
  'contact-us': {
    title: 'Contact Us',
    paragraphs: [
      'Write to care@solvane.example or call us on weekdays from 9 am to 5 pm.',
      'With your order number at hand we can help you faster.',
    ],
  },
  faq: {
    title: 'FAQs',
    paragraphs: [
      'Where is my order? Follow the link in the e-mail that we sent when your parcel left.',
      'Can I change my order? Within the first hour, yes: call us.',
      'How do I find my size? Every product page has a size chart. Between two sizes, take the larger one.',
    ],
  },
  'privacy-policy': {
    title: 'Privacy Policy',
    paragraphs: [
      'We keep what we need to deliver your order and to remember your bag, and nothing else.',
      'You can delete your account, and everything in it, in the app at any time.',
    ],
  },
  'returns-exchanges': {
    title: 'Returns & Exchanges',
    paragraphs: [
      'Not quite right? Send it back within 30 days, unworn and with its tags.',
      'Exchanges are free. Refunds reach your card within five business days.',
    ],
  },
  'shipping-information': {
    title: 'Shipping Information',
    paragraphs: [
      'Standard delivery takes three to six business days, express delivery one to three.',
      'Larger orders travel for free: your bag tells you how much is missing.',
    ],
  },
  'social-influencer': {
    title: 'Social Influencer Program',
    paragraphs: ['You move, you post, people follow? Tell us about yourself and train in our newest pieces.'],
  },
  studentbeans: {
    title: 'Student Discount',
    paragraphs: ['Students save 10% all year. Confirm your student status to receive your code.'],
  },
  talvora: {
    title: 'Talvora Ambassador Program',
    paragraphs: [
      'Instructors and coaches get early access, their own discount and a say in what we make next.',
    ],
  },
  'terms-of-use': {
    title: 'Terms of Use',
    paragraphs: [
      'An order is a contract once we have sent you its confirmation.',
      'Prices include what the law of your country says they must.',
    ],
  },
};
