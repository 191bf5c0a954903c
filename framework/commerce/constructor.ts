/** A class that a mixin may extend: `<Base extends Constructor<CommerceDataSource>>(base: Base) => class extends base …` */
// biome-ignore lint/suspicious/noExplicitAny: TypeScript takes no other parameters for the base of a mixin
export type Constructor<Instance = object> = new (...args: any[]) => Instance;
