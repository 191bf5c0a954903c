import type { TextStyle } from 'react-native';

export interface Snapshot {
  name?: string;
  /** Begins with "/". One that begins with "/!" names a part of the frame around the screens. */
  path?: string;
}

/** Older screens have their last state under another name, or in a list. */
export interface ScreenEntry {
  id: number;
  published_screen_history_snapshot?: Snapshot;
  screen_history_snapshot?: Snapshot;
  screen_history_snapshots?: Snapshot[];
}

/** One component of a screen. The first of the list is the screen's root. */
export interface ScreenComponent {
  id: number | string;
  name: string;
  type: string;
  type_id?: number;
  version?: number;
  props?: Record<string, unknown>;
  /** Null at the top level. */
  parent_id: number | string | null;
}

/** What a screen is set to, such as its name in analytics. */
export interface ScreenValue {
  name: string;
  value: unknown;
}

export interface BuilderTheme {
  theme_colors: Array<{
    id?: number;
    name: string;
    theme_color_values: Array<{ color_palette: string; value: string }>;
  }>;
  theme_styles: Array<{
    id: number;
    name: string;
    value: TextStyle;
    theme_style_theme_colors: Array<{ attribute_name: string | null; theme_color_id: number }>;
  }>;
}

/** A service that the editors have connected with an app. */
export interface Integration {
  id: number;
  integration: {
    /** Names what the app talks to the service with. */
    value: string;
    name?: string;
    integration_version?: { web_bundle?: { link?: string } };
  };
  integration_setting_values: Array<{ integration_setting_option: { value: string }; value: unknown }>;
}
