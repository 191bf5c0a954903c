let tokens = 0;

/** Names one service. Two tokens are never the same, even when their names are. */
export class InjectionToken<Value = unknown> {
  /** Tells the token apart in texts. */
  readonly uniqueKey: string;
  /** Never set: it keeps the kind of value in the type of the token. */
  readonly value?: Value;

  /** Further arguments say how other platforms share a service; here every service is made once. */
  constructor(
    readonly name: string,
    ..._sharing: unknown[]
  ) {
    tokens += 1;
    this.uniqueKey = `${name}#${tokens}`;
  }
}

type Class<Value> = new (...deps: never[]) => Value;

export type Provider<Value> = {
  provide: InjectionToken<Value>;
  /** Adds to the list of the token instead of taking its place. */
  many?: boolean;
} & (
  | { useValue: Value | undefined }
  /** Of the dependencies, a token stands for its service; everything else is passed as it is. */
  | { useClass: Class<Value>; deps?: readonly unknown[] }
);

type Source = () => unknown;

const once = (make: Source): Source => {
  let made: { value: unknown } | undefined;
  return () => {
    made ??= { value: make() };
    return made.value;
  };
};

class InjectorRegistry {
  private readonly single = new Map<InjectionToken, Source>();
  private readonly lists = new Map<InjectionToken, Source[]>();

  provide = <Value>(provider: Provider<Value>): void => {
    const source =
      'useClass' in provider
        ? once(() => new provider.useClass(...((provider.deps ?? []).map(this.resolve) as never[])))
        : () => provider.useValue;
    if (provider.many)
      this.lists.set(provider.provide, [...(this.lists.get(provider.provide) ?? []), source]);
    else this.single.set(provider.provide, source);
  };

  require = <Value>(token: InjectionToken<Value>): Value => {
    const source = this.single.get(token);
    if (!source) throw new Error(`Nothing is provided for ${token.name}`);
    return source() as Value;
  };

  get = <Value>(token: InjectionToken<Value>): Value | undefined =>
    this.single.get(token)?.() as Value | undefined;

  getMany = <Value>(token: InjectionToken<Value>): Value[] =>
    (this.lists.get(token) ?? []).map((source) => source() as Value);

  has = (token: InjectionToken): boolean => this.single.has(token) || this.lists.has(token);

  remove = (token: InjectionToken): void => {
    this.single.delete(token);
    this.lists.delete(token);
  };

  keys = (): InjectionToken[] => [...new Set([...this.single.keys(), ...this.lists.keys()])];

  private resolve = (dependency: unknown) =>
    dependency instanceof InjectionToken ? this.require(dependency) : dependency;
}

/** Through which the objects of the framework find each other. There is one for the whole app. */
export const Injector = new InjectorRegistry();

/** Class decorator: the class serves the token. */
export const Injectable =
  <Value>(token: InjectionToken<Value>) =>
  <Made extends new () => Value>(useClass: Made): Made => {
    Injector.provide({ provide: token, useClass });
    return useClass;
  };
