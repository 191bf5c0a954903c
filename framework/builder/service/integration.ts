/** A service that the editors have connected with an app. */
export interface Integration {
  id: number;
  integration: {
    value: string;
    name?: string;
    integration_version?: { web_bundle?: { link?: string } };
  };
  integration_setting_values: Array<{ integration_setting_option: { value: string }; value: unknown }>;
}
