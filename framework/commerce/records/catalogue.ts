import type { CommerceCurrency } from './money';
import type { ReviewDetails } from './reviews';

export interface CommerceImage {
  uri: string;
  alt?: string;
  width?: number;
  height?: number;
  /** Pixel density of a swatch. */
  scale?: number;
}

export interface CommerceInventory {
  orderable?: boolean;
  backorderable?: boolean;
  preorderable?: boolean;
  /** Units in stock. */
  stock?: number;
}

export interface CommerceOptionValue {
  /** What the shopper reads. */
  name: string;
  /** What the shop knows the value by. */
  value: string;
  available?: boolean;
  /** A colour, the address of a picture, or a picture (without an address where the variant has none). */
  swatch?: string | Partial<CommerceImage>;
  /** Pictures of the product in this colour. */
  images?: CommerceImage[];
}

export interface CommerceOption {
  /** "color" and "size" in the retailer's shop. */
  id: string;
  name: string;
  values: CommerceOptionValue[];
}

/** One orderable form of a product, such as the red one in size M. */
export interface CommerceVariant {
  id: string;
  title?: string;
  price?: CommerceCurrency;
  originalPrice?: CommerceCurrency;
  available?: boolean;
  images?: CommerceImage[];
  /** `name` is the id of an option, `value` one of its values. */
  optionValues: { name: string; value: string }[];
}

/** The shop's own colour attribute, each value with what the colour picker needs. */
export interface CommerceColorVariations {
  id: string;
  name?: string;
  values?: {
    /** The product's style code, "_" and the colour's value. */
    id: string;
    name?: string;
    value: string;
    orderable?: boolean;
    hexColor?: string;
  }[];
}

export interface CommerceProduct {
  id: string;
  title: string;
  handle?: string;
  brand?: string;
  /** Plain text or an HTML fragment, as the shop has it. */
  description?: string;
  images?: CommerceImage[];
  price?: CommerceCurrency;
  /** The price before a reduction. */
  originalPrice?: CommerceCurrency;
  /** Lowest and highest price. Where it is set, it is shown in place of the other two. */
  rangePrice?: { min: CommerceCurrency; max: CommerceCurrency };
  options?: CommerceOption[];
  variants?: CommerceVariant[];
  available?: boolean;
  inventory?: CommerceInventory;
  minOrderQuantity?: number;
  /** Call-out texts. */
  promotions?: string[];
  primaryCategoryId?: string;
  categoryLabel?: string;
  master?: { id: string; orderable?: boolean; price?: CommerceCurrency };
  isSetProduct?: boolean;
  specification?: unknown;
  review?: Partial<ReviewDetails>;

  // A shop may sell each colour of a style as a product of its own, a colour group.
  colorCode?: string;
  /** Id of this product's colour group. */
  productIdColor?: string;
  /** Ids of all colour groups of the style, this one included. */
  variationGroupIds?: string[];
  /** The product itself and its other colours, once a screen has fetched them. */
  variations?: CommerceProduct[];
  colorVariations?: CommerceColorVariations;
}

export interface CommerceCategory {
  /** "root" for the whole catalogue. */
  id: string;
  title: string;
  handle?: string;
  categories?: CommerceCategory[];
  parentId?: string;
  pageTitle?: string;
  pageDescription?: string;
  image?: CommerceImage;
  /** The kind of source, where it marks its categories. */
  dataSourceType?: string;
}

export interface CommercePromotion {
  id: string;
  name: string;
  calloutMessage?: string;
  details?: string;
  startDate?: Date;
  endDate?: Date;
  /** Address of the picture. */
  image?: string;
  customProperties?: Record<string, unknown>;
  employeePromo?: unknown;
  loyaltyOfferTerms?: unknown;
}

/** A piece of text that editors keep in the shop. */
export interface CommerceContentResource {
  id: string;
  name: string;
  description: string;
  pageTitle: string;
  pageDescription: string;
  pageKeywords: string;
  customProperties: Record<string, unknown>;
}
