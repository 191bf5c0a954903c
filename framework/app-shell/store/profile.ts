/*
 * Keeps the profile attributes as one slice of the store, and merges each update in front of what
 * the slice already holds.
 */
import type { Action } from 'redux';
import { mapReducersArray } from './reducers';

export const PROFILE_UPDATE = 'PROFILE_UPDATE';

/** One attribute of the shopper's engagement profile; the value is a JSON text. */
export interface ProfileAttribute {
  key: string;
  value: string;
  type: string;
}

export interface ProfileState {
  attributes: ProfileAttribute[];
}

const update = (state: ProfileState, { value }: Action & { value: ProfileAttribute[] }): ProfileState => {
  const seen = new Set<string>();
  // The filter keeps the first entry of a key, so new values must precede the old ones to win.
  const attributes = [...value, ...state.attributes].filter(({ key }) => {
    const isNew = !seen.has(key);
    seen.add(key);
    return isNew;
  });
  return { attributes };
};

export const profileReducer = {
  profile: mapReducersArray<ProfileState>([[PROFILE_UPDATE, update]], { attributes: [] }),
};
