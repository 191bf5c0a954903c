import { useNavigator } from '@framework/app-shell/router';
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

export function TopBar({ children, onBack }: TopBarProps) {
  const navigator = useNavigator();
  return (
    <HeaderRow style={styles.line} left={<ScreenBackArrow goBack={onBack ?? (() => navigator.pop())} />}>
      {children}
    </HeaderRow>
  );
}

const styles = StyleSheet.create({
  line: { borderBottomColor: palette.separatorPrimary },
});
