import type { ScreenButtons, ScreenComponent } from './route';

/** A route component that draws the given one and tells the router its top-bar buttons. */
export function makeScreen(
  Component: ScreenComponent,
  options: { buttons?: ScreenButtons },
): ScreenComponent {
  const Screen: ScreenComponent = (props) => <Component {...props} />;
  Screen.options = options;
  return Screen;
}
