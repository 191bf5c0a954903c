/** What a test may change about the services while they run. */
export interface Settings {
  /** Life of the session tokens that are given out from now on. */
  tokenMinutes: number;
}

const defaults: Settings = { tokenMinutes: 30 };

export const settings: Settings = { ...defaults };

export const resetSettings = () => Object.assign(settings, defaults);
