interface LeanplumConfig {
  appId: string;
  prodKey: string;
  devKey: string;
}

/** Whether the settings are complete enough to start the marketing SDK. */
export const isLeanplumConfig = (config?: Partial<LeanplumConfig>): config is LeanplumConfig =>
  Boolean(config?.appId && config.prodKey && config.devKey);
