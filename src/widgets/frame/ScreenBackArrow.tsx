import { useNavigator } from '@framework/app-shell/router';
import { useTopBarPress } from '@platform/navigation';
import { BackArrow } from './BackArrow';

interface ScreenBackArrowProps {
  /** In place of closing the screen. */
  goBack?: () => void;
}

/** The way back from a screen, which a double click doesn't take twice. */
export function ScreenBackArrow({ goBack }: ScreenBackArrowProps) {
  const navigator = useNavigator();
  const press = useTopBarPress();
  return <BackArrow goBack={() => press(goBack ?? (() => navigator.pop()))} />;
}
