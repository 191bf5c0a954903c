/*
 * Draws the mark beside a password rule: a filled circle with a white check when the rule is met,
 * an outlined one otherwise.
 */
import { palette } from '@src/theme';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';

interface SmartValidationCheckMarkProps {
  meetsCriteria: boolean;
}

export const SmartValidationCheckMark = ({ meetsCriteria }: SmartValidationCheckMarkProps) => (
  <View style={[styles.circle, meetsCriteria && styles.met]}>
    <Icon icon={meetsCriteria ? 'whiteCheck' : 'check'} size={10} />
  </View>
);

/**
 * The radius of 9 is half of 18, which makes the box round; change them together.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: palette.iconInactive,
  },
  met: { borderColor: palette.iconSuccess, backgroundColor: palette.iconSuccess },
});
