/** What a test may change about the services while they run. */
export interface Settings {
  /** Life of the session tokens that are given out from now on. */
  tokenMinutes: number;
  /** How many pieces there are now of a product, by its id, in place of the seeded number. */
  stock: Record<string, number>;
}

const defaults: Settings = { tokenMinutes: 30, stock: {} };

export const settings: Settings = { ...defaults };

export const resetSettings = () => Object.assign(settings, defaults);
