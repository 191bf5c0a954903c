/*
 * Reduces the platform's location permission to yes or no, as it stands or after a request.
 */
import { getPermission, type LocationPermission, requestPermission } from '@platform/location';

/**
 * Compares the beginning alone, so longer names that start this way count too.
 */
const isGranted = (permission: LocationPermission) => permission.startsWith('GRANTED');

export const isGeolocationAllowed = async (): Promise<boolean> => isGranted(await getPermission());

export const requestGeolocationPermission = async (): Promise<boolean> =>
  isGranted(await requestPermission());
