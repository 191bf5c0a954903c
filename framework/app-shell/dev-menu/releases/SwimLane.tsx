/*
 * Fetches the releases of one lane for the installed native version and lists them, or shows the
 * picked one in detail. List and pick are both kept here, so coming back from the detail needs no
 * new request.
 */
import { TouchableRow } from '@framework/app-shell/dev-menu/TouchableRow';
import { nativeVersion } from '@platform/device';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PageTitle } from './PageTitle';
import { ReleaseDetail } from './ReleaseDetail';
import { fetchReleases, type Lane, type Release } from './update-service';

/**
 * An origin with lane Beta and label v3 gives "Promoted from Beta v3 On", and the date follows in
 * the row.
 */
const describeOrigin = ({ origin }: Release) =>
  origin ? `Promoted from ${origin.lane} ${origin.label} On` : 'Released on';

interface SwimLaneProps {
  app: string;
  lane: Lane;
  gotoSwimLanes: () => void;
}

/** The releases of one lane. */
export function SwimLane({ app, lane, gotoSwimLanes }: SwimLaneProps) {
  const [releases, setReleases] = useState<Release[]>();
  const [release, viewRelease] = useState<Release>();
  // Depends on the name and not on the lane object, so an equal lane in a new object causes no
  // second request.
  useEffect(() => {
    fetchReleases(app, lane.name, nativeVersion).then(setReleases, (error) =>
      console.warn(`cannot get the releases of ${lane.name}`, error),
    );
  }, [app, lane.name]);

  // Undefined means that no list has arrived, also after a failed request; an empty list means
  // that the lane has nothing to offer.
  if (!releases) return <Text>Loading...</Text>;
  if (release) {
    return <ReleaseDetail lane={lane.name} release={release} gotoSwimLane={() => viewRelease(undefined)} />;
  }
  return (
    <>
      <PageTitle title={lane.name} onPress={gotoSwimLanes} />
      {releases.length === 0 && <Text>No release in this lane</Text>}
      {releases.map((one) => (
        <TouchableRow key={one.label} onPress={() => viewRelease(one)}>
          <Text style={styles.label}>{one.label}</Text>
          {describeOrigin(one)}
          {one.releasedAt.toLocaleString()}
        </TouchableRow>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ label: { fontWeight: 'bold' } });
