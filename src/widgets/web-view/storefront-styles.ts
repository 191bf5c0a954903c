type StyleTable = Record<string, readonly string[]>;

export const displayNone = ['display: none !important'];

/** Leaves of a storefront page in a web view only what the shopper came for. */
export const commonStylesData: StyleTable = {
  '.page-title': displayNone,
  'div.modal.site-selector-modal.show': displayNone,
  '.cookies-banner': displayNone,
  '#wps_popup': displayNone,
  header: displayNone,
  '.sticky-header': displayNone,
  '.cms-menu': displayNone,
  '.nav-desktop.nav': displayNone,
  '#footercontent': displayNone,
  '#_hjRemoteVarsFrame': displayNone,
  '#inside_liveChatTab': displayNone,
  '#returns > div:nth-child(1)': displayNone,
  '.tab-content': ['padding: 0 20px !important'],
  '#returns  div.card-body': ['padding: 0 !important'],
  '#returns div > a > button': ['width: 100% !important'],
};

/** Script lines that add the rules to the style sheet `style` of the script around them. */
export const getStyles = (table: StyleTable) =>
  Object.entries(table)
    .map(([selector, declarations]) => ` style.insertRule('${selector} { ${declarations.join('; ')} } ');\n`)
    .join('');

/** A whole script that adds the rules to the first style sheet in a page's body. */
export const injectStyles = (table: StyleTable) => `(function () {
 var style = document.body.getElementsByTagName('style')[0].sheet;
${getStyles(table)}})();`;

export const commonStyles = injectStyles(commonStylesData);
