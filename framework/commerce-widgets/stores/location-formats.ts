/** An icon beside the store's details; that to navigate can tell the distance below it. */
export type LocationIconName = 'navigate' | 'navigateWithDistance' | 'phone';

interface LocationFormat {
  /** The store's details tell the distance. */
  tellsDistance?: boolean;
  hasImage?: boolean;
  /** Below the details. */
  link?: 'phone' | 'button';
  icons: readonly LocationIconName[];
  /** How two icons stand; one stands at the end of its row. */
  iconsStyle?: 'twoIconsContainer' | 'twoIconsContainerVertical' | 'twoIconsContainerVerticalTall';
  /** Below the row. */
  hasButton?: boolean;
}

const callable: LocationFormat = { link: 'phone', icons: ['navigateWithDistance'] };
const sideBySide: LocationFormat = {
  tellsDistance: true,
  icons: ['phone', 'navigate'],
  iconsStyle: 'twoIconsContainer',
};
const pictured: LocationFormat = {
  tellsDistance: true,
  hasImage: true,
  icons: ['navigate', 'phone'],
  iconsStyle: 'twoIconsContainerVertical',
};

const formats = new Map<unknown, LocationFormat>([
  ['2', { ...callable, hasButton: true }],
  ['3', { icons: ['navigateWithDistance'], hasButton: true }],
  ['4', { icons: ['phone'], hasButton: true }],
  ['5', sideBySide],
  ['6', { ...sideBySide, hasButton: true }],
  ['7', pictured],
  ['8', { ...pictured, hasButton: true }],
  ['9', { tellsDistance: true, hasImage: true, icons: ['navigate'], hasButton: true }],
  ['10', { tellsDistance: true, hasImage: true, icons: ['phone'], hasButton: true }],
  [
    '11',
    {
      tellsDistance: true,
      link: 'button',
      icons: ['navigateWithDistance', 'phone'],
      iconsStyle: 'twoIconsContainerVerticalTall',
    },
  ],
]);

/** What a store's row holds in the format "1" to "11". Any other is the first. */
export const locationFormat = (format: unknown): LocationFormat => formats.get(format) ?? callable;
