import { TLNetwork } from '@framework/network';
import { developmentHost } from '@platform/development-host';

/** Opens the update service, so no build for shoppers may hold it. An empty one means that this build does without. */
export const appCenterToken =
  (process.env.EXPO_PUBLIC_SHOW_DEV_MENU === 'true' || process.env.EXPO_PUBLIC_GALLERY
    ? process.env.EXPO_PUBLIC_RELEASES_TOKEN
    : undefined) ?? 'sandbox';

const network = new TLNetwork({
  baseURL: process.env.EXPO_PUBLIC_RELEASES_URL ?? developmentHost,
  headers: { 'X-API-Token': appCenterToken },
});

/** Releases are sorted into lanes, such as those for testers and those for everybody. */
export interface Lane {
  name: string;
  key: string;
}

export interface Release {
  label: string;
  description: string;
  releasedAt: Date;
  isDisabled: boolean;
  isMandatory: boolean;
  /** Where it was released before, when it was promoted from another lane. */
  origin?: { lane: string; label: string };
  /** Where the update client finds it. */
  url: string;
  /** What there is to say instead of all this. */
  message?: string;
}

interface RawRelease {
  label: string;
  description: string;
  upload_time: number | string;
  is_disabled?: boolean;
  is_mandatory?: boolean;
  target_binary_range: string;
  original_deployment?: string;
  original_label?: string;
  blob_url: string;
  message?: string;
}

const mapRelease = ({ label, description, message, ...raw }: RawRelease): Release => ({
  label,
  description,
  message,
  releasedAt: new Date(raw.upload_time),
  isDisabled: Boolean(raw.is_disabled),
  isMandatory: Boolean(raw.is_mandatory),
  origin: raw.original_deployment
    ? { lane: raw.original_deployment, label: raw.original_label ?? '' }
    : undefined,
  url: raw.blob_url,
});

export const fetchLanes = async (app: string): Promise<Lane[]> =>
  (await network.get<Lane[]>(`/v0.1/apps/${app}/deployments`)).data;

/** What can be installed over this version of the app, the newest first. */
export async function fetchReleases(app: string, lane: string, version: string): Promise<Release[]> {
  const { data } = await network.get<RawRelease[]>(`/v0.1/apps/${app}/deployments/${lane}/releases`);
  return data
    .filter((raw) => raw.target_binary_range === version && raw.is_disabled === false)
    .map(mapRelease)
    .reverse();
}
