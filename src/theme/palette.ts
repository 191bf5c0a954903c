/** Every colour of the app's screens, by the part that it plays. */
export const lightMode = {
  systemBackgroundPrimary: '#FFFFFF',
  systemBackgroundSecondary: '#E8E8E8',
  systemBackgroundHover: '#F9F9F9',
  systemBackgroundSelected: '#F7FAFD',
  systemBackgroundPopover: '#333132',
  systemBackgroundBanner: '#FFDFD7',
  systemBackgroundHeader: '#FFFFFF',
  systemBackgroundError: '#BF3A41',
  systemBackgroundBannerLM: '#FFDFD7',
  backgroundCarouselItem: 'rgba(255, 255, 255, 0.3)',
  backgroundModal: 'rgba(000, 000, 000, 0.4)',
  backgroundCarouselTitle: '#292929',
  textPrimary: '#333132',
  textSecondary: '#565555',
  textButtonLabelPrimary: '#FFFFFF',
  textButtonLabelSecondary: '#565555',
  textLinkPrimary: '#141414',
  textLinkPrimaryHover: '#FA0CFF',
  textError: '#BF3A41',
  textSuccess: '#36827A',
  textBanner: '#333132',
  textNotification: '#FFFFFF',
  topBarTextColor: '#141414',
  preferredText: '#000000',
  textInactive: 'rgba(86, 85, 85, 0.5)',
  iconActive: '#006FEA',
  iconPrimaryHover: '#0255B0',
  iconPrimary: '#333132',
  iconSecondary: '#565555',
  iconError: '#BF3A41',
  iconSuccess: '#36827A',
  iconTertiary: '#777777',
  iconStrokeSelected: '#333132',
  iconBanner: '#333132',
  iconInactive: '#949494',
  iconButton: '#FFFFFF',
  fieldBackground: '#FFFFFF',
  fieldActiveStroke: '#565555',
  buttonPrimary: '#333132',
  buttonPrimaryHover: '#0255B0',
  buttonSecondary: '#FFFFFF',
  buttonBorderSecondary: '#565555',
  buttonSecondaryHover: '#F9F9F9',
  buttonInactive: '#E6E6E6',
  buttonTertiary: '#EFEFEF',
  buttonError: '#BF3A41',
  separatorPrimary: '#DBDBDB',
  separatorSecondary: '#ADADAD',
  bordersPrimary: '#141414',
  borderLight: '#CCCCCC',
  bordersInactive: '#767474',
  almond: '#E4C5A6',
  sand: '#ECE6DD',
  black: '#000000',
  offWhite: '#F9F7F7',
  almostBlack: '#151515',
  afterpay: '#B2FCE4',
  accessoryBlue: '#3478F6',
  white: '#ffffff',
};

/**
 * Taken from the light palette, so a new role begins there. A row below for a role that
 * `lightMode` doesn't have fails to compile.
 */
type ColorRole = keyof typeof lightMode;
/**
 * Every mode has a colour for every role, so code that draws needs no fallback. The colours are
 * read-only to the compiler alone; nothing is frozen at run time.
 */
type Palette = Readonly<Record<ColorRole, string>>;

/** What the other modes draw in another colour: light with high contrast, dark, dark with high contrast. */
const otherModes: Partial<Record<ColorRole, readonly [string, string, string]>> = {
  systemBackgroundPrimary: ['#FFFFFF', '#141313', '#141313'],
  systemBackgroundSecondary: ['#F6F6F6', '#333132', '#282727'],
  systemBackgroundHover: ['#FA0CFF', '#FA0CFF', '#FA0CFF'],
  systemBackgroundSelected: ['#FA0CFF', '#FA0CFF', '#FA0CFF'],
  systemBackgroundPopover: ['#111010', '#EFEFEF', '#FFFFFF'],
  systemBackgroundBanner: ['#F6F6F6', '#5A5A5A', '#414040'],
  systemBackgroundHeader: ['#FFFFFF', '#3D3B3C', '#333132'],
  systemBackgroundError: ['#CC0000', '#CC0000', '#CC0000'],
  textPrimary: ['#111010', '#F2F2F2', '#FFFFFF'],
  textSecondary: ['#434343', '#AEAEAE', '#D2D2D2'],
  textButtonLabelSecondary: ['#434343', '#AEAEAE', '#D2D2D2'],
  textLinkPrimary: ['#111010', '#F2F2F2', '#FFFFFF'],
  textError: ['#912C31', '#CD666C', '#E2A5A8'],
  textSuccess: ['#2D6E66', '#479E94', '#7FC0B8'],
  textBanner: ['#111010', '#FFFFFF', '#FFFFFF'],
  textNotification: ['#FFFFFF', '#111010', '#111010'],
  iconActive: ['#0056B5', '#4F9CF0', '#94C2F6'],
  iconPrimaryHover: ['#004694', '#94C2F6', '#BEDBFA'],
  iconPrimary: ['#111010', '#F2F2F2', '#FFFFFF'],
  iconSecondary: ['#434343', '#AEAEAE', '#D2D2D2'],
  iconError: ['#912C31', '#CD666C', '#E2A5A8'],
  iconTertiary: ['#434343', '#777777', '#ADADAD'],
  iconStrokeSelected: ['#111010', '#FFFFFF', '#FFFFFF'],
  iconBanner: ['#111010', '#FFFFFF', '#FFFFFF'],
  iconInactive: ['#707070', '#777777', '#ADADAD'],
  fieldBackground: ['#FFFFFF', '#424141', '#333132'],
  fieldActiveStroke: ['', '', ''],
  buttonPrimary: ['#111010', '#F2F2F2', '#FFFFFF'],
  buttonPrimaryHover: ['#004694', '#94C2F6', '#BEDBFA'],
  buttonSecondary: ['#FFFFFF', '#3D3B3C', '#333132'],
  buttonBorderSecondary: ['#434343', '#AEAEAE', '#D2D2D2'],
  buttonSecondaryHover: ['#F2F2F2', '#FA0CFF', '#FA0CFF'],
  buttonInactive: ['#E6E6E6', '#5C5C5C', '#999999'],
  buttonTertiary: ['', '', ''],
  separatorPrimary: ['#ADADAD', '#5C5C5C', '#999999'],
  separatorSecondary: ['#777777', '#777777', '#777777'],
};

/**
 * Builds a whole palette from the light one and a single column of `otherModes`. The number is the
 * place in each row of three, so the order within the rows and the numbers passed below have to
 * change together. For example, `derive(1)` gives `textPrimary` the second colour of its row,
 * `#F2F2F2`, while `sand`, which has no row, stays `#ECE6DD`.
 */
const derive = (mode: 0 | 1 | 2): Palette => {
  // Turns each row into a pair of role and colour, as `Object.fromEntries` needs them: for mode 1,
  // the row of `iconError` becomes `['iconError', '#CD666C']`.
  const differences = Object.entries(otherModes).map(([role, colors]) => [role, colors[mode]]);
  // The light colours go first, so that those of the mode replace them. The other way round, light
  // would win for every role and all modes would look the same. The result is a new object, which
  // leaves `lightMode` untouched.
  return { ...lightMode, ...Object.fromEntries(differences) };
};

/**
 * A row is needed as soon as one of the modes differs, so some repeat the light colour in this
 * column: `textNotification` is `#FFFFFF` in both.
 */
export const lightModeHighContrast = derive(0);
/**
 * A role without a row keeps its light colour here as well, so one that has to differ in the dark
 * needs a row of its own.
 */
export const darkMode = derive(1);
/**
 * Starts from the light palette too, not from `darkMode`. A colour that both dark modes share
 * therefore stands twice in its row, like the `#141313` of `systemBackgroundPrimary`; changing it
 * for both means changing both places.
 */
export const darkModeHighContrast = derive(2);

/** Of what holds the place of something that is still loading. */
export const ghostColors = {
  backgroundColor: lightMode.systemBackgroundSecondary,
  foregroundColor: lightMode.systemBackgroundHover,
};

/** The mode that the app is drawn in, whatever the device prefers. */
export default lightMode;
