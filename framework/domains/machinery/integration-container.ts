/** What the editors of an app have set for one of its services. */
export interface DomainConfig {
  readonly id: string;
  /** Names the container that has what talks to the service. */
  readonly name: string;
  readonly configData: Readonly<Record<string, unknown>>;
  readonly options: {
    /** Data sources of other domains, by an id or the first. */
    readonly instanceGetters: Readonly<Record<string, (instanceId?: string | null) => unknown>>;
  };
}

/** Makes the data sources of the domains that it serves. */
export interface IntegrationContainer {
  readonly name: string;
  readonly domains: readonly string[];
  /** At once or later. Nothing, where there is no such source. */
  createInstance(domainName: string, config: DomainConfig): unknown;
}
