interface Snapshot {
  name?: string;
  /** Begins with "/". One that begins with "/!" names a part of the frame around the screens. */
  path?: string;
}

export interface PublishedScreen extends Snapshot {
  id: number;
}

/** Older screens have their last state under another name, or in a list. */
export interface ScreenEntry {
  id: number;
  published_screen_history_snapshot?: Snapshot;
  screen_history_snapshot?: Snapshot;
  screen_history_snapshots?: Snapshot[];
}

export function toPublishedScreen(entry: ScreenEntry): PublishedScreen {
  const { id, published_screen_history_snapshot: published, screen_history_snapshots: snapshots } = entry;
  if (published) return { ...published, id };
  if (!snapshots) return { ...entry.screen_history_snapshot, id };
  const [latest] = snapshots;
  if (!latest) throw new Error(`Failed to load screen${id}, no snapshot`);
  return { ...latest, id };
}
