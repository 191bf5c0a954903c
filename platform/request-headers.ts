/** The headers of a request that the device lets the app set: all of them on phones. */
export const allowedHeaders = (headers: Record<string, string>): Record<string, string> => headers;
