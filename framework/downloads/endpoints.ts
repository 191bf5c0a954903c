/** An app in the hosted builder. */
export interface BuilderProperty {
  appId: string;
  /** Names a set of screens other than the published one, such as the drafts. */
  environmentId?: string;
}

type Id = string | number;

const path = (parts: TemplateStringsArray, ...values: Id[]) =>
  String.raw({ raw: parts }, ...values.map(encodeURIComponent));

const property = ({ appId }: BuilderProperty) => path`/properties/${appId}`;

const screens = ({ appId, environmentId }: BuilderProperty) =>
  environmentId
    ? path`/properties/${appId}/screen-status-options/${environmentId}`
    : path`/properties/${appId}`;

/** Where the builder's service keeps each of its documents. */
export const endpoints = {
  publishedScreens: (of: BuilderProperty) => `${screens(of)}/published-screens`,
  screen: (of: BuilderProperty, screenId: Id) =>
    `${screens(of)}/${of.environmentId ? 'screens' : 'published-screens'}${path`/${screenId}/components`}`,
  screenValues: (screenId: Id) => path`/screens/configOptionValues/${screenId}`,
  frameworks: (of: BuilderProperty, platform: string) => `${screens(of)}${path`/frameworks/${platform}`}`,
  component: (typeId: Id, platform: string) => path`/bundles/components/${typeId}/${platform}`,
  fonts: (of: BuilderProperty) => `${property(of)}/fonts`,
  theme: (of: BuilderProperty) => `${property(of)}/active-theme`,
  breakpoints: (of: BuilderProperty) => `${property(of)}/breakpoints`,
  integrations: (of: BuilderProperty) => `${property(of)}/integrations`,
};
