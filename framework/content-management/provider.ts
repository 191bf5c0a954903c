import type {
  ContentGroup,
  ContentInstance,
  ContentManagementSystemEnvironment,
  ContentSlot,
} from './document';
import type { ContentLocation } from './targeting';

/** A slot with the instances that may be shown now. */
export interface SlotContent extends ContentSlot {
  instances?: ContentInstance[];
}

export interface TargetingContext {
  locator: { getCurrentLocation: () => Promise<ContentLocation> };
}

/** Where widgets have their content from. */
export interface ContentProvider {
  /** Of a slot with several lists that of the identifier, without one all of them. */
  contentForSlot(
    group: string,
    slot: string,
    identifier?: string,
    context?: TargetingContext,
  ): Promise<SlotContent | null>;
  /** The group as it was published, with all that isn't shown now. */
  contentForGroup(group: string): Promise<ContentGroup | undefined>;
  identifiersForSlot(group: string, slot: string): Promise<string[] | null>;
}

export interface ContentProviderConfig {
  propertyId: string | number;
  environment: ContentManagementSystemEnvironment;
}

export class ContentManagementSystemProvider {
  readonly propertyId: string | number;
  readonly environment: ContentManagementSystemEnvironment;

  constructor({ propertyId, environment }: ContentProviderConfig) {
    this.propertyId = propertyId;
    this.environment = environment;
  }
}
