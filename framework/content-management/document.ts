import { developmentHost } from '@platform/development-host';

/** What a property has published, each for other readers. The number names the document. */
export enum ContentManagementSystemEnvironment {
  DEV = 1,
  UAT = 2,
  NONE = 3,
  PROD = 4,
}

export interface ContentPicture {
  path: string;
  /** In pixels, as the height. */
  width?: number;
  height?: number;
}

/** One entry of a slot, such as a banner. What its editor left empty is absent. */
export interface ContentInstance {
  Image?: ContentPicture;
  /** For dense screens. */
  'Retina-Image'?: ContentPicture;
  Link?: string;
  Title?: string;
  campaign?: unknown;
  /** Its campaign takes the place of all that stands before it. */
  overwrite?: boolean;
  startDate?: string;
  endDate?: string;
  /** Ids of the document's targets, which tell where and when it is shown. */
  targets?: string[];
}

export interface ContentSlot {
  /** Has several lists, each with an identifier. */
  instantiable?: boolean;
  instances?: ContentInstance[] | Record<string, ContentInstance[]>;
}

export type ContentGroup = Record<string, ContentSlot | undefined>;

export interface ContentTarget {
  id: string;
  kind: string;
  values: string[];
}

/** All content of a property, by the names of its groups, and beside them the targets. */
export type ContentDocument = Record<string, ContentGroup | undefined> & { _Targets?: ContentTarget[] };

export const contentHosts = {
  production: process.env.EXPO_PUBLIC_CMS_URL ?? developmentHost,
  development: process.env.EXPO_PUBLIC_CMS_DEVELOPMENT_URL ?? developmentHost,
};

export const propertyPath = (propertyId: string | number) => `/prod/property${propertyId}`;

/** Below the path of the property. */
export const documentPath = (environment: ContentManagementSystemEnvironment) => `/cms/${environment}.json`;
