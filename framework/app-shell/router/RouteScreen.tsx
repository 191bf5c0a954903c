import { ModalProvider } from '@framework/app-shell/modals';
import { FailureBoundary, type FailureProps } from '@framework/app-shell/modals/FailureBoundary';
import { mergeOptions, screenAppeared, useHoldAppearance } from '@platform/navigation';
import {
  type ComponentType,
  Fragment,
  type ReactNode,
  startTransition,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';
import { ActivatedRouteProvider, ButtonProvider, defaultActivatedRoute } from './contexts';
import type { History } from './history';
import type { ActivatedRoute, Route, ScreenComponent } from './route';
import { StandIn } from './StandIn';
import { screenSource } from './screen-source';
import { type ScreenViewSink, trackView } from './track-view';

export interface ScreenSettings {
  analytics?: ScreenViewSink;
  /** Put around every screen and every modal. */
  screenWrap?: ComponentType<{ children?: ReactNode }>;
  /** Put around the content of every screen, where it has the screen's own modals. */
  versionOverlay?: ComponentType<{ children?: ReactNode }>;
  /** Shown while the code of a screen loads. */
  loading?: ComponentType;
  /** Shown in place of a screen that couldn't be loaded or drawn, or of such a modal. */
  failure?: ComponentType<FailureProps>;
}

interface ScreenProps {
  route: Route;
  componentId: string;
  settings: ScreenSettings;
}

/** Most code is there sooner, and a loading view would only flicker. */
const PATIENCE_MS = 500;

function Loading({ settings: { loading: View }, ...screen }: ScreenProps) {
  useHoldAppearance();
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <StandIn {...screen}>{View && <View />}</StandIn>;
}

/** The component of the route, loaded when it is first shown. */
function LoadedScreen({ activated, ...props }: ScreenProps & { activated: ActivatedRoute }) {
  const { route, componentId } = props;
  const source = screenSource(route);
  const [screen, setScreen] = useState<{ component?: ScreenComponent; error?: unknown }>({
    component: source.loaded,
  });
  const { component: Screen, error } = screen;
  useEffect(() => {
    if (Screen) return;
    source.load(activated).then(
      // Else nothing could be touched until all of it is drawn.
      (component) => startTransition(() => setScreen({ component })),
      (reason) => setScreen({ error: reason }),
    );
  }, [Screen, source, activated]);
  const buttons = Screen?.options?.buttons;
  useLayoutEffect(() => {
    if (buttons) mergeOptions(componentId, { topBar: buttons });
  }, [buttons, componentId]);
  // For the boundary, which offers another try.
  if (error) throw error;
  return Screen ? <Screen componentId={componentId} /> : <Loading {...props} />;
}

interface RouteScreenProps extends ScreenProps {
  history: History;
  activated?: ActivatedRoute;
}

/** One shown screen of a route, with everything that the route's component finds around itself. */
export function RouteScreen({ history, activated: found, ...screen }: RouteScreenProps) {
  const { route, componentId, settings } = screen;
  const { screenWrap, versionOverlay: Overlay = Fragment, failure: Failure } = settings;
  // Read once: the router forgets it when the screen closes, which is before the screen has left.
  const [activated] = useState(found ?? defaultActivatedRoute);
  const [isLoading, setIsLoading] = useState(false);
  useEffect(() => history.observeLoading(setIsLoading), [history]);
  useEffect(
    () =>
      screenAppeared.subscribe((event) => {
        if (event.componentId === componentId) void trackView(settings.analytics, route, activated);
      }),
    [componentId, settings.analytics, route, activated],
  );
  return (
    <ActivatedRouteProvider {...activated} loading={isLoading}>
      <ModalProvider screenWrap={screenWrap} failure={Failure}>
        <ButtonProvider>
          <Overlay>
            <FailureBoundary
              renderFailure={(retry) => <StandIn {...screen}>{Failure && <Failure retry={retry} />}</StandIn>}
            >
              <LoadedScreen {...screen} activated={activated} />
            </FailureBoundary>
          </Overlay>
        </ButtonProvider>
      </ModalProvider>
    </ActivatedRouteProvider>
  );
}
