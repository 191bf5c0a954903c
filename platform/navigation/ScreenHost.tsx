import {
  createContext,
  useCallback,
  useContext,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { screenAppeared, screenDisappeared } from './commands';
import { useSettled } from './first-screen';
import { componentRegistered, findComponent } from './registry';
import { type ScreenNode, screensAbove, screensOf, visibleScreens } from './tree';
import { useFromTree } from './use-navigation-store';

/** Takes a hold on the appearance of the enclosing screen and gives the way to release it. */
const HoldContext = createContext<() => () => void>(() => () => {});

/**
 * Holds the did-appear event of the enclosing screen back for as long as the caller is mounted: a screen
 * that is still loading has no listener yet that could hear it.
 */
export function useHoldAppearance() {
  const hold = useContext(HoldContext);
  useEffect(() => hold(), [hold]);
}

const InViewContext = createContext(true);

/** Whether the enclosing screen is in view: another one may lie over it, or another tab be open. */
export const useIsInView = () => useContext(InViewContext);

/** Under so many others, a screen lets go of what it can draw again. */
const DEEP = 3;

const RestContext = createContext(false);

/** Whether the enclosing screen lies deep in its stack. */
export const useIsResting = () => useContext(RestContext);

export function RegisteredComponent({ screen }: { screen: ScreenNode }) {
  const find = () => findComponent(screen.name);
  const Component = useSyncExternalStore(componentRegistered.subscribe, find, find);
  return Component ? <Component {...screen.passProps} componentId={screen.id} /> : <NotYet />;
}

function NotYet() {
  useHoldAppearance();
  return null;
}

/** Whether to draw a screen: what a link has opened comes before the screens that lie covered below it. */
function useTurn(isVisible: boolean) {
  const isSettled = useSettled();
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible && !wasVisible) setWasVisible(true);
  return wasVisible || isSettled;
}

/** Draws one screen and tells when it comes into view and leaves it. */
export function ScreenHost({ id }: { id: string }) {
  const current = useFromTree((tree) => screensOf(tree).find((screen) => screen.id === id));
  // A closed screen is drawn until its animation is over.
  const [screen, setScreen] = useState(current);
  if (current && current !== screen) setScreen(current);
  const isClosedUnderneath = useFromTree((tree) =>
    tree.modals.some((modal) => modal.isClosed && modal.screens.some((one) => one.id === id)),
  );

  const holds = useRef(0);
  const [releases, setReleases] = useState(0);
  const hold = useCallback(() => {
    holds.current += 1;
    return () => {
      holds.current -= 1;
      setReleases((count) => count + 1);
    };
  }, []);

  const isVisible = useFromTree((tree) => visibleScreens(tree).includes(id));
  // What is drawn again under other screens holds up nobody.
  const isDeep = useDeferredValue(useFromTree((tree) => screensAbove(tree, id) >= DEEP));
  const describe = useEffectEvent(() => ({
    componentId: id,
    componentName: screen?.name ?? '',
    passProps: screen?.passProps ?? {},
  }));
  const isShown = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a release is what lets a held event out
  useEffect(() => {
    if (!isVisible || isShown.current || holds.current > 0) return;
    isShown.current = true;
    screenAppeared.emit(describe());
  }, [isVisible, releases]);
  useEffect(() => {
    if (!isVisible) return;
    return () => {
      if (!isShown.current) return;
      isShown.current = false;
      screenDisappeared.emit(describe());
    };
  }, [isVisible]);

  const isItsTurn = useTurn(isVisible);

  if (!screen || isClosedUnderneath || !isItsTurn) return null;
  return (
    <HoldContext value={hold}>
      <InViewContext value={isVisible}>
        <RestContext value={isDeep && !isVisible}>
          <RegisteredComponent screen={screen} />
        </RestContext>
      </InViewContext>
    </HoldContext>
  );
}
