import { ModalProvider } from '@framework/app-shell/modals';
import { reportError } from '@platform/crash-reporter';
import { mergeOptions, screenAppeared, useHoldAppearance } from '@platform/navigation';
import { Component, type ComponentType, type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { ActivatedRouteProvider, ButtonProvider, defaultActivatedRoute } from './contexts';
import type { History } from './history';
import type { ActivatedRoute, Route, ScreenComponent } from './route';
import { screenSource } from './screen-source';
import { type ScreenViewSink, trackView } from './track-view';

export interface FailureProps {
  retry: () => void;
}

export interface ScreenSettings {
  analytics?: ScreenViewSink;
  /** Put around every screen and every modal. */
  screenWrap?: ComponentType<{ children?: ReactNode }>;
  /** Shown while the code of a screen loads. */
  loading?: ComponentType;
  /** Shown in place of a screen that couldn't be loaded or drawn. */
  failure?: ComponentType<FailureProps>;
}

/** Keeps a screen that fails from taking the whole app along. */
class ScreenBoundary extends Component<
  { children: ReactNode; failure?: ComponentType<FailureProps> },
  { hasFailed: boolean }
> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    const { children, failure: Failure } = this.props;
    if (!this.state.hasFailed) return children;
    return Failure ? <Failure retry={() => this.setState({ hasFailed: false })} /> : null;
  }
}

function Loading({ view: View }: { view?: ComponentType }) {
  useHoldAppearance();
  return View ? <View /> : null;
}

interface LoadedScreenProps {
  route: Route;
  activated: ActivatedRoute;
  componentId: string;
  settings: ScreenSettings;
}

/** The component of the route, loaded when it is first shown. */
function LoadedScreen({ route, activated, componentId, settings }: LoadedScreenProps) {
  const source = screenSource(route);
  const [screen, setScreen] = useState<{ component?: ScreenComponent; error?: unknown }>({
    component: source.loaded,
  });
  const { component: Screen, error } = screen;
  useEffect(() => {
    if (Screen) return;
    source.load(activated).then(
      (component) => setScreen({ component }),
      (reason) => setScreen({ error: reason }),
    );
  }, [Screen, source, activated]);
  const buttons = Screen?.options?.buttons;
  useLayoutEffect(() => {
    if (buttons) mergeOptions(componentId, { topBar: buttons });
  }, [buttons, componentId]);
  // For the boundary, which offers another try.
  if (error) throw error;
  return Screen ? <Screen componentId={componentId} /> : <Loading view={settings.loading} />;
}

interface RouteScreenProps {
  route: Route;
  componentId: string;
  history: History;
  settings: ScreenSettings;
  activated?: ActivatedRoute;
}

/** One shown screen of a route, with everything that the route's component finds around itself. */
export function RouteScreen({ route, componentId, history, settings, ...found }: RouteScreenProps) {
  // Read once: the router forgets it when the screen closes, which is before the screen has left.
  const [activated] = useState(found.activated ?? defaultActivatedRoute);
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
      <ModalProvider screenWrap={settings.screenWrap}>
        <ButtonProvider>
          <ScreenBoundary failure={settings.failure}>
            <LoadedScreen route={route} activated={activated} componentId={componentId} settings={settings} />
          </ScreenBoundary>
        </ButtonProvider>
      </ModalProvider>
    </ActivatedRouteProvider>
  );
}
