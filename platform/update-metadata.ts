import type { Manifest } from 'expo-updates';

export interface UpdateMetadata {
  label: string;
  /** Of the lane that the update was released in. */
  deploymentKey: string;
}

/** What the update service has written into an update about itself. */
export function readMetadata(manifest: Partial<Manifest>): UpdateMetadata {
  const metadata: Partial<UpdateMetadata> = 'metadata' in manifest ? (manifest.metadata ?? {}) : {};
  return { label: metadata.label ?? '', deploymentKey: metadata.deploymentKey ?? '' };
}
