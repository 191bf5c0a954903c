/** The name of a component without the version that editors see, as in "ProductZoneV12" or "ProductZoneVNext". */
export const baseType = (type: string): string => type.replace(/V(\d+|Next)$/, '');
