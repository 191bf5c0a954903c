import { Loading } from '@framework/components/Loading';
import { StyleSheet, View } from 'react-native';

/** As high as the first row of products will be, so that what lies below stays where it is. */
export const LoadingProducts = ({ height }: { height: number }) => (
  <View style={[styles.box, { height }]}>
    <Loading color="rgba(0,0,0,0.5)" />
  </View>
);

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
