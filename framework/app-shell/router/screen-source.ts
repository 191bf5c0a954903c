import type { ActivatedRoute, Route, ScreenComponent } from './route';

/** The code of a route's screen, loaded on its first showing. */
class ScreenSource {
  loaded?: ScreenComponent;
  private loading?: Promise<ScreenComponent>;

  constructor(private readonly route: Route) {
    this.loaded = route.component;
  }

  /** A load that failed is not kept: the next showing tries again. */
  load(activated: ActivatedRoute): Promise<ScreenComponent> {
    this.loading ??= this.fetch(activated).catch((error) => {
      this.loading = undefined;
      throw error;
    });
    return this.loading;
  }

  private async fetch(activated: ActivatedRoute) {
    const component = this.loaded ?? (await this.route.loadComponent?.(activated));
    if (!component) throw new Error(`The screen of ${activated.path} has no component`);
    this.loaded = component;
    return component;
  }
}

const sources = new WeakMap<Route, ScreenSource>();

export function screenSource(route: Route): ScreenSource {
  const source = sources.get(route) ?? new ScreenSource(route);
  sources.set(route, source);
  return source;
}
