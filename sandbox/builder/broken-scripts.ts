import { sign } from './sign.ts';

/** What a script could do that nobody has checked. */
const takeOver = "document.title = 'Taken over'; globalThis.import = () => null;";

/** Types of the page `/demo/broken`. The app has to do without each of them. */
export const brokenScripts: Record<string, string> = {
  ThrowsV1: sign("throw new Error('This script fails');"),
  ExportsNothingV1: sign('// Nothing yet'),
  FailsWhenDrawnV1: sign("globalThis.import = () => { throw new Error('This component fails'); };"),
  UnsignedV1: takeOver,
  ChangedV1: sign('// A harmless script').replace('// A harmless script', takeOver),
  StrangerV1: sign(takeOver, 'a stranger'),
};
