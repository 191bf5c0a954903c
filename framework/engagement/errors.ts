/** What a host hears of a failure. Its shoppers see what was there before. */
export const TesselError = {
  NO_APP_ID: 'NO_APP_ID',
  INVALID_APP_ID: 'INVALID_APP_ID',
  EMPTY_FEED: 'EMPTY_FEED',
  FETCH_FEED_ERROR: 'FETCH_FEED_ERROR',
  INVALID_POST_ID: 'INVALID_POST_ID',
} as const;

export type TesselError = keyof typeof TesselError;

export type ErrorHandler = (code: TesselError) => void;

/** What alerts tell of a failure. */
export const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));
