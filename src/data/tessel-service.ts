/** What the feed knows of its reader, to choose posts by. */
export const TesselService: { userAttributes: Record<string, string> } = { userAttributes: {} };
