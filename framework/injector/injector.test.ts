import { Injectable, InjectionToken, Injector } from './injector';

test('a class gets the services of its tokens and the plain values of its dependencies, and is made once', () => {
  const name = new InjectionToken<string>('NAME');
  const greeter = new InjectionToken<Greeter>('GREETER');
  class Greeter {
    constructor(
      readonly name: string,
      readonly mark: string,
    ) {}
  }
  Injector.provide({ provide: greeter, useClass: Greeter, deps: [name, '!'] });
  Injector.provide({ provide: name, useValue: 'Ada' });
  expect(Injector.require(greeter)).toEqual({ name: 'Ada', mark: '!' });
  expect(Injector.require(greeter)).toBe(Injector.get(greeter));
});

test('a token with an absent value has a provider, one without any has none', () => {
  const token = new InjectionToken('TOKEN');
  expect(Injector.get(token)).toBeUndefined();
  expect(() => Injector.require(token)).toThrow('TOKEN');
  Injector.provide({ provide: token, useValue: undefined });
  expect(Injector.require(token)).toBeUndefined();
  expect(Injector.keys()).toContain(token);
  Injector.remove(token);
  expect(Injector.has(token)).toBe(false);
});

test('providing again replaces, providing many collects in order', () => {
  const token = new InjectionToken<number>('TOKEN');
  const list = new InjectionToken<number>('LIST');
  for (const useValue of [1, 2]) {
    Injector.provide({ provide: token, useValue });
    Injector.provide({ provide: list, useValue, many: true });
  }
  expect(Injector.require(token)).toBe(2);
  expect(Injector.getMany(list)).toEqual([1, 2]);
});

test('a marked class serves its token', () => {
  const token = new InjectionToken<object>('MARKED');
  class Service {}
  Injectable(token)(Service);
  expect(Injector.require(token)).toBeInstanceOf(Service);
});
