import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import { registerTypes } from '@framework/builder/layout/register-types';
import type { AppBuilderService } from '@framework/builder/service/app-builder-service';
import { fetchScript } from './fetch-script';
import { runScript } from './run-script';
import { load } from './script-files';

/** Registers what the scripts of the builder draw. */
export const makeRegisterUnknownComponent = (service: AppBuilderService) => (screen: LayoutBuilderObject) =>
  registerTypes(screen, async (typeId, type) => {
    const purpose = `component ${type}` as const;
    const script = await load(typeId, purpose, async () => {
      const link = await service.getComponentLink(typeId);
      return link === undefined ? undefined : fetchScript(service.downloads, link, purpose);
    });
    return script === undefined ? undefined : runScript(script);
  });
