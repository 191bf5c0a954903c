/** A service that the editors have connected with an app. */
export interface BuilderIntegration {
  readonly id: number | string;
  readonly integration: {
    /** Names what the app talks to the service with. */
    readonly value: string;
    readonly integration_type?: { readonly name: string };
  };
  readonly integration_setting_values: ReadonlyArray<{
    readonly integration_setting_option: { readonly value: string };
    readonly value: unknown;
  }>;
}

/** The domain that the service is for, as "product-domain" tells. Nothing for the data sources of older screens. */
export const domainNameOf = ({
  integration,
}: Pick<BuilderIntegration, 'integration'>): string | undefined => {
  const type = integration.integration_type?.name;
  return type?.includes('-domain') ? type.replace('-domain', '') : undefined;
};

/** What the editors have set. Of two values for one option the later counts. */
export const settingsOf = ({ integration_setting_values }: BuilderIntegration): Record<string, unknown> =>
  Object.fromEntries(
    integration_setting_values.map((setting) => [setting.integration_setting_option.value, setting.value]),
  );
