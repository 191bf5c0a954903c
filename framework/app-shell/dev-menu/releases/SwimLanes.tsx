/*
 * Lists the lanes of an app, opens the picked one in place of the list, and tells below it which
 * release and native version run. The lanes and the running update are asked for side by side. The
 * page waits for the lanes alone, so the current release may be filled in later.
 */
import type { ReleaseConfig } from '@framework/app-shell/dev-menu/host';
import { TouchableRow } from '@framework/app-shell/dev-menu/TouchableRow';
import { nativeVersion } from '@platform/device';
import type { UpdateMetadata } from '@platform/update-metadata';
import { getRunningUpdate } from '@platform/updates';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PageTitle } from './PageTitle';
import { SwimLane } from './SwimLane';
import { fetchLanes, type Lane } from './update-service';

/**
 * An update carries the key of its lane and not the name, so the lane is looked up. With a lane
 * Beta of key k1, an update of key k1 and label v4 reads "Beta v4"; a key that is not listed gives
 * an empty text.
 */
function describeUpdate(lanes: readonly Lane[], update: UpdateMetadata | undefined): string {
  if (!update) return 'Bundled';
  const lane = lanes.find(({ key }) => key === update.deploymentKey);
  return lane ? `${lane.name} ${update.label}` : '';
}

/** The lanes of the app, and what runs now. */
export function SwimLanes({ config: { name, deploymentKey } }: { config: ReleaseConfig }) {
  const [swimLanes, setSwimLanes] = useState<Lane[]>();
  const [swimLane, viewLane] = useState<Lane>();
  const [currentVersion, setCurrentVersion] = useState<UpdateMetadata>();
  // Each request has its own failure handler, so either can fail without holding up the other.
  useEffect(() => {
    fetchLanes(name).then(setSwimLanes, (error) => console.warn(`cannot get the lanes of ${name}`, error));
    getRunningUpdate().then(setCurrentVersion, (error) => console.warn('cannot tell what runs', error));
  }, [name]);

  if (!swimLanes) return <Text>Loading...</Text>;
  // This component stays mounted under the opened lane, so going back shows the lanes already
  // fetched.
  if (swimLane) return <SwimLane app={name} lane={swimLane} gotoSwimLanes={() => viewLane(undefined)} />;
  return (
    <>
      <PageTitle title="Select A Lane" />
      {swimLanes.length === 0 && <Text>No lanes setup for app</Text>}
      {swimLanes.map((lane) => (
        <TouchableRow key={lane.key} onPress={() => viewLane(lane)}>
          <Text style={lane.key === deploymentKey && styles.ownLane}>{lane.name}</Text>
        </TouchableRow>
      ))}
      <PageTitle title="Current Release" />
      <Text style={styles.fact}>{describeUpdate(swimLanes, currentVersion)}</Text>
      <PageTitle title="Native App" />
      <Text style={styles.fact}>{nativeVersion}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  ownLane: { fontWeight: 'bold' },
  fact: { textAlign: 'center' },
});
