import { sign } from './sign.ts';

/** What a script could do that nobody has checked. */
const takeOver = "document.title = 'Taken over'; globalThis.import = () => null;";

/** Types of the page `/demo/broken`. The app has to do without each of them. */
export const brokenScripts: Record<string, string> = {
  ThrowsV1: sign("throw new Error('This script fails');", 'component ThrowsV1'),
  ExportsNothingV1: sign('// Nothing yet', 'component ExportsNothingV1'),
  FailsWhenDrawnV1: sign(
    "globalThis.import = () => { throw new Error('This component fails'); };",
    'component FailsWhenDrawnV1',
  ),
  UnsignedV1: takeOver,
  ChangedV1: sign('// A harmless script', 'component ChangedV1').replace('// A harmless script', takeOver),
  StrangerV1: sign(takeOver, 'component StrangerV1', 'a stranger'),
  MisplacedV1: sign(takeOver, 'web page'),
};
