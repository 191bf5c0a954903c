/*
 * Shows the facts of one release as rows of name and value, and installs it on request. A release
 * that carries a message shows that text instead of its facts and its button.
 */
import { Button } from '@framework/components/buttons/Button';
import { StyleSheet, Text, View } from 'react-native';
import { installRelease } from './install-release';
import { PageTitle } from './PageTitle';
import type { Release } from './update-service';

const yesOrNo = (flag: boolean) => (flag ? 'Yes' : 'No');

/**
 * The origin is taken apart from the rest because it may be undefined, and spreading undefined
 * adds nothing. A release without one gives four rows, a promoted one six.
 */
const factsOf = ({ origin, ...release }: Release) => ({
  'Release Date': release.releasedAt.toLocaleTimeString(),
  Description: release.description,
  Disabled: yesOrNo(release.isDisabled),
  Mandatory: yesOrNo(release.isMandatory),
  ...(origin && { 'Original Label': origin.label, 'Original SwimLane': origin.lane }),
});

interface ReleaseDetailProps {
  lane: string;
  release: Release;
  gotoSwimLane: () => void;
}

export function ReleaseDetail({ lane, release, gotoSwimLane }: ReleaseDetailProps) {
  if (release.message) return <Text>{release.message}</Text>;
  // installRelease catches and logs its own errors, so the button can leave its promise alone.
  return (
    <View style={styles.page}>
      <PageTitle title={`${lane} - ${release.label}`} onPress={gotoSwimLane} />
      {Object.entries(factsOf(release)).map(([name, value]) => (
        <View key={name} style={styles.fact}>
          <Text style={styles.column}>{name}</Text>
          <Text style={styles.column}>{value}</Text>
        </View>
      ))}
      <Button
        color="secondary"
        title="Use this release"
        style={styles.button}
        onPress={() => installRelease(release)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 8 },
  fact: { flexDirection: 'row' },
  column: { flex: 1 },
  button: { marginTop: 24 },
});
