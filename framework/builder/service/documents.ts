import type { BuilderIntegration } from '@framework/domains/integrations/builder-integration';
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
  id: number | string | null;
  name: string;
  type: string;
  type_id?: number | null;
  version?: number;
  /** Null where nothing is set. */
  props?: Record<string, unknown> | null;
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

/** What the editors have connected, with the script that talks to it if it has one. */
export interface Integration extends BuilderIntegration {
  integration: BuilderIntegration['integration'] & {
    name?: string;
    integration_version?: { web_bundle?: { link?: string } };
  };
}
