import { Pressable, StyleSheet, Text } from 'react-native';

interface VersionBadgeProps {
  /** What runs, in one line or several. */
  version: string;
  onPress: () => void;
}

/** In the corner of a screen, over its content. It opens the developer menu. */
export const VersionBadge = ({ version, onPress }: VersionBadgeProps) => (
  <Pressable role="button" accessibilityLabel="development menu" style={styles.badge} onPress={onPress}>
    <Text style={styles.text}>{version}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: 0, bottom: 0, padding: 6, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  text: { color: 'white', fontSize: 11 },
});
