import { loadOnce } from '@framework/load-once';
import { TLNetwork } from '@framework/network';

interface GlobalAppSetting {
  settingKey: string;
  settingValue: string;
  dataType?: string;
}

/** A setting comes as a text. One that can't be read as what it should be stays a text. */
export function dataTypeConverter(value: string, dataType?: string): unknown {
  if (dataType === 'number') return Number(value);
  if (dataType !== 'boolean') return value;
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

/** What the editors have settled for the whole app. */
export class GlobalAppSettingsService {
  private readonly network: TLNetwork;
  private settings = new Map<string, unknown>();

  constructor(
    private readonly appId: string | undefined,
    apiUrl: string,
  ) {
    this.network = new TLNetwork({ baseURL: apiUrl });
  }

  getGlobalAppSettings = loadOnce(async () => {
    const path = `/App/${this.appId}/getGlobalAppSettings`;
    const { data } = await this.network.get<GlobalAppSetting[]>(path);
    this.settings = new Map(
      data.map(({ settingKey, settingValue, dataType }) => [
        settingKey,
        dataTypeConverter(settingValue, dataType),
      ]),
    );
  });

  /** Nothing until they have come. */
  globalAppSettingGetter = (key: string): unknown => this.settings.get(key);
}
