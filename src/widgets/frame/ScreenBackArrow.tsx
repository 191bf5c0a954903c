import { useTopBarPress } from '@platform/navigation';
import { BackArrow } from './BackArrow';

/** Closes a screen, but not with a double click the one below as well. */
export function ScreenBackArrow({ goBack }: { goBack: () => void }) {
  const press = useTopBarPress();
  return <BackArrow goBack={() => press(goBack)} />;
}
