/** Intl's formatters are slow to make, and a list of products asks for the same one on every line. */
function remembered<Options, Formatter>(create: (locale: string, options?: Options) => Formatter) {
  const formatters = new Map<string, Formatter>();
  return (locale: string, options?: Options): Formatter => {
    const shape = JSON.stringify([locale, options]);
    const formatter = formatters.get(shape) ?? create(locale, options);
    formatters.set(shape, formatter);
    return formatter;
  };
}

export const numberFormatter = remembered(
  (locale, options?: Intl.NumberFormatOptions) => new Intl.NumberFormat(locale, options),
);

export const dateFormatter = remembered(
  (locale, options?: Intl.DateTimeFormatOptions) => new Intl.DateTimeFormat(locale, options),
);
