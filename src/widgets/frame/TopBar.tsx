import { palette } from '@src/theme';
import { StyleSheet } from 'react-native';
import { HeaderRow } from './HeaderRow';
import { ScreenBackArrow } from './ScreenBackArrow';

interface TopBarProps {
  /** The title. */
  children?: string;
  /** In place of closing the screen. */
  onBack?: () => void;
}

export const TopBar = ({ children, onBack }: TopBarProps) => (
  <HeaderRow style={styles.line} left={<ScreenBackArrow goBack={onBack} />}>
    {children}
  </HeaderRow>
);

const styles = StyleSheet.create({
  line: { borderBottomColor: palette.separatorPrimary },
});
