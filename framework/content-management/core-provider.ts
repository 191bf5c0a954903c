/*
 * Fetches the content document of a property and picks from it what may be shown now. A call for a
 * slot waits for the document, then drops instances by date, by campaigns that overwrite, and last
 * by the document's targets. The document is kept as a promise that calls on one provider share,
 * so a group is handed out as the kept object itself and must not be changed by its reader.
 * Failures are logged; calls for content pass them on, while the call for identifiers answers
 * null.
 */
import { type NetworkResponse, TLNetwork } from '@framework/network';
import { withoutNulls } from '@framework/null-as-absent';
import {
  type ContentDocument,
  type ContentGroup,
  type ContentInstance,
  ContentManagementSystemEnvironment,
  type ContentSlot,
  type ContentTarget,
  contentHosts,
  documentPath,
  propertyPath,
} from './document';
import {
  ContentManagementSystemProvider,
  type ContentProvider,
  type ContentProviderConfig,
  type SlotContent,
  type TargetingContext,
} from './provider';
import {
  targetInstancesByCity,
  targetInstancesByCountry,
  targetInstancesByDate,
  targetInstancesByPostalCode,
  targetInstancesByRegion,
  targetInstancesByState,
  targetInstancesByTimeOfDay,
  targetInstancesByTimeZone,
} from './targeting';

type DocumentResponse = NetworkResponse<ContentDocument | undefined>;

/** In milliseconds, from the request on. */
const FRESH = 15 * 60_000;

/**
 * An instance has to pass each of these. One that names no target of a kind passes the check of
 * that kind.
 */
const predicates = [
  targetInstancesByCity,
  targetInstancesByCountry,
  targetInstancesByPostalCode,
  targetInstancesByRegion,
  targetInstancesByState,
  targetInstancesByTimeOfDay,
  targetInstancesByTimeZone,
];

/** The first campaign that overwrites leaves nothing before it, and nothing of others after it. */
function withoutOverwritten(instances: ContentInstance[]) {
  // Without a campaign that overwrites this is -1, `first` is undefined and the list comes back
  // whole.
  const start = instances.findIndex(({ overwrite }) => overwrite);
  const first = instances[start];
  return first ? instances.slice(start).filter(({ campaign }) => campaign === first.campaign) : instances;
}

/** The lists of a slot that has several. */
const listsOf = ({ instantiable, instances }: ContentSlot) =>
  instantiable && !Array.isArray(instances) ? instances : undefined;

function fail(error: unknown): never {
  console.warn(`CoreContentManagementSystemProvider\nError: ${error}`);
  throw error;
}

/** Reads what editors have published for a property. All who share a provider share its request for a while. */
export class CoreContentManagementSystemProvider
  extends ContentManagementSystemProvider
  implements ContentProvider
{
  readonly productionBaseEndpoint = contentHosts.production;
  readonly developmentBaseEndpoint = contentHosts.development;
  readonly network: TLNetwork;
  /** By the path of the document. */
  private readonly cache = new Map<string, Promise<DocumentResponse>>();
  /** Until when what is kept may be used. */
  private maxAge = 0;

  constructor(config: ContentProviderConfig) {
    super(config);
    const isProduction = config.environment === ContentManagementSystemEnvironment.PROD;
    // UAT reads from the development host, as DEV does; the environment's number in the path tells
    // their documents apart.
    this.network = new TLNetwork({
      baseURL: isProduction ? this.productionBaseEndpoint : this.developmentBaseEndpoint,
    });
  }

  pullContent(): Promise<DocumentResponse> {
    const path = propertyPath(encodeURIComponent(this.propertyId)) + documentPath(this.environment);
    const kept = this.cache.get(path);
    if (kept && Date.now() <= this.maxAge) return kept;
    // The promise is kept before it settles, so calls made meanwhile wait for the same request. A
    // failure takes it out again, or calls until the deadline would get the old error.
    const request = this.network.get<ContentDocument | undefined>(path).catch((error) => {
      this.cache.delete(path);
      throw error;
    });
    this.cache.set(path, request);
    this.maxAge = Date.now() + FRESH;
    return request;
  }

  currentInstances(slot?: ContentSlot): ContentInstance[] {
    const instances = slot?.instances ?? [];
    const list = Array.isArray(instances) ? instances : Object.values(instances).flat();
    // Dates go before campaigns, or one that overwrites but is over would drop the others and then
    // vanish itself. Empty entries go first, as the date check takes fields from each entry and
    // would throw on null.
    return withoutOverwritten(targetInstancesByDate(list.filter(Boolean).map(withoutNulls)));
  }

  async targetInstances(
    instances: ContentInstance[],
    targets?: readonly ContentTarget[],
    context?: TargetingContext,
  ): Promise<ContentInstance[]> {
    if (!targets?.length) return instances;
    // Asked once for all instances; a locator that rejects fails the whole call. Without a context
    // the location is undefined, and no target by place fits.
    const location = await context?.locator.getCurrentLocation();
    return instances.filter((instance) => predicates.every((fits) => fits(instance, targets, location)));
  }

  async contentForSlot(
    group: string,
    name: string,
    identifier?: string,
    context?: TargetingContext,
  ): Promise<SlotContent | null> {
    try {
      const { data } = await this.pullContent();
      const slot = data?.[group]?.[name];
      if (!slot) return null;
      const lists = listsOf(slot);
      // The identifier counts just for a slot with several lists. One that the slot doesn't have
      // leads to an empty list, not to null.
      const current = this.currentInstances(lists && identifier ? { instances: lists[identifier] } : slot);
      // The new list goes into a copy, since the slot belongs to the kept document that later
      // calls read.
      return { ...slot, instances: await this.targetInstances(current, data._Targets, context) };
    } catch (error) {
      return fail(error);
    }
  }

  async contentForGroup(group: string): Promise<ContentGroup | undefined> {
    try {
      return (await this.pullContent()).data?.[group];
    } catch (error) {
      return fail(error);
    }
  }

  async identifiersForSlot(group: string, name: string): Promise<string[] | null> {
    try {
      const slot = (await this.pullContent()).data?.[group]?.[name];
      const lists = slot && listsOf(slot);
      return lists ? Object.keys(lists) : null;
    } catch (error) {
      console.warn(`Error getting identifiers for group ${group} slot ${name}`, error);
      return null;
    }
  }
}
