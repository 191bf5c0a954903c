import { isEmbeddedLaunch, isEnabled, manifest } from 'expo-updates';

export interface RunningUpdate {
  label: string;
}

/** The over-the-air update that is running, or nothing when it is the code that was installed. */
export async function getRunningUpdate(): Promise<RunningUpdate | undefined> {
  if (!isEnabled || isEmbeddedLaunch) return undefined;
  const metadata: { label?: string } = 'metadata' in manifest ? (manifest.metadata ?? {}) : {};
  return { label: metadata.label ?? '' };
}
