import { PAGE_SUPPORT_TOKEN } from '@framework/builder/tokens';
import { Injector } from '@framework/injector';
import { loadOnce } from '@framework/load-once';
import { runScriptText } from '@platform/run-script';

const provideLibraries = loadOnce(async () => {
  const { loadScriptLibraries } = await Injector.require(PAGE_SUPPORT_TOKEN)();
  const libraries = await loadScriptLibraries?.();
  Object.defineProperty(globalThis, 'tessel', { value: Object.freeze({ ...libraries }) });
});

/**
 * Runs a script, whose signature was checked before, and gives what it exports: what it first assigns to the global
 * `import`. A script without an export is done when it has run.
 */
export async function runScript(script: string): Promise<unknown> {
  await provideLibraries();
  let exported: unknown;
  Object.defineProperty(globalThis, 'import', {
    configurable: true,
    set: (value) => {
      exported ??= value;
    },
  });
  runScriptText(script);
  return exported;
}
