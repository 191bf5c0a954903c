/** How the magazine sets its texts. */
export const eyebrow = {
  fontFamily: 'Gotham-Medium',
  fontSize: 12,
  letterSpacing: 1.5,
  textTransform: 'uppercase',
  color: '#333132',
};
export const headline = { fontFamily: 'BebasNeue-Regular', fontSize: 44, lineHeight: 44, color: '#333132' };
export const text = { fontFamily: 'Gotham-Book', fontSize: 16, lineHeight: 25, color: '#333132' };

/** A filled button, as wide as it may be. */
export const button = {
  containerStyle: { marginTop: 24 },
  buttonStyle: { flex: 1, alignItems: 'center', paddingVertical: 16, backgroundColor: '#333132' },
  textStyle: { fontFamily: 'Gotham-Medium', fontSize: 14, letterSpacing: 1, color: '#fff' },
};

/** One among several. */
export const quietButton = {
  ...button,
  buttonStyle: { ...button.buttonStyle, backgroundColor: '#fff', borderWidth: 1, borderColor: '#333132' },
  textStyle: { ...button.textStyle, color: '#333132' },
};

/** A button that looks like a link, with room for a finger. */
export const arrowLink = {
  icon: { type: 'rightArrow', iconStyle: { tintColor: '#333132' } },
  buttonStyle: { paddingVertical: 12 },
  textStyle: eyebrow,
};

export const aside = { paddingLeft: 20, paddingRight: 20 };

export const link = { ...text, textDecorationLine: 'underline' };

/** Below the slides of a carousel. */
export const dots = {
  dotColor: '#333132',
  inactiveDotColor: '#C9C4C4',
  dotSize: 8,
  dotSpacing: 5,
  position: 'default',
  positionOffset: 8,
};
