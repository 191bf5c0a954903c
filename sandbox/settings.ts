/** What a test may change about the services while they run. */
export interface Settings {
  /** Life of the session tokens that are given out from now on. */
  tokenMinutes: number;
  /** How many pieces there are now of a product, by its id, in place of the seeded number. */
  stock: Record<string, number>;
  /** How many reviews there are now of a style, by its id, in place of the seeded number. */
  reviews: Record<string, number>;
  /** Sets of pages that editors have published beside the first ones, by their folders in `builder/sets`. */
  published: string[];
  /** Whether the retailer's screens also take data from shops on other platforms. */
  adapters: boolean;
}

const defaults: Settings = { tokenMinutes: 30, stock: {}, reviews: {}, published: [], adapters: false };

export const settings: Settings = { ...defaults };

export const resetSettings = () => Object.assign(settings, defaults);
