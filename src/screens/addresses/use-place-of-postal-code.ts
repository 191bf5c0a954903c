import { noop } from '@src/common/views';
import { geocode } from '@src/data/geocode';
import { getCurrentRegion } from '@src/environment/regions';
import { postalCodeIsValid } from '@src/widgets/forms/postal-codes';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { canHaveState } from './countries';

interface Place {
  city: string;
  stateCode: string;
}

interface PlaceForm {
  values: Place & { postalCode: string; countryCode: string };
  setFieldValue: (name: string, value: string) => unknown;
}

const isComplete = (code: string) => postalCodeIsValid(code, getCurrentRegion());

/**
 * Fills in the city and the state of a postal code. Several suburbs may share one, so what was saved, found by
 * the lookup or typed in the meantime stays.
 */
export function usePlaceOfPostalCode({ values, setFieldValue }: PlaceForm) {
  /** The code to look for, and what its place may replace: at first only what is empty. */
  const [search, setSearch] = useState({
    code: isComplete(values.postalCode) ? values.postalCode : '',
    city: '',
    stateCode: '',
  });
  const fillIn = useEffectEvent((place: Partial<Place> = {}) => {
    // Several countries may have the code, and the first answer be in another one.
    if (place.stateCode && !canHaveState(values.countryCode, place.stateCode)) return;
    for (const name of ['city', 'stateCode'] as const) {
      const found = place[name];
      if (found && values[name] === search[name]) setFieldValue(name, found);
    }
  });
  useEffect(() => {
    if (!search.code) return;
    let isCurrent = true;
    geocode({ query: search.code }).then(({ addresses }) => isCurrent && fillIn(addresses?.[0]), noop);
    return () => {
      isCurrent = false;
    };
  }, [search]);

  const isTyped = useRef(false);
  const find = (code: string) => {
    isTyped.current = false;
    setSearch({ code, city: values.city, stateCode: values.stateCode });
  };
  /** For the field of the postal code. */
  return {
    setFormikField: (name: string, code: string) => {
      setFieldValue(name, code);
      isTyped.current = true;
      if (isComplete(code)) find(code);
    },
    onBlur: () => {
      // A code of another country may have any length.
      if (isTyped.current) find(values.postalCode);
    },
  };
}
