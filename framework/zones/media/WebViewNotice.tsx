/*
 * Fills the space of a web page with a centred message, which the notices for loading and for
 * errors share; the heading is left out when no title is given.
 */
import { StyleSheet, Text, View } from 'react-native';

/** Stands in place of a web page. */
export const WebViewNotice = ({ title, text }: { title?: string; text: string }) => (
  <View style={styles.page}>
    {title && <Text style={[styles.text, styles.title]}>{title}</Text>}
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center', padding: 12 },
  text: { lineHeight: 20, textAlign: 'center' },
  title: { marginBottom: 12, fontWeight: '500' },
});
