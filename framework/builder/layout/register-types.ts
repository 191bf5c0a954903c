import { findInLibrary, type LayoutComponent } from '@framework/zones/library';
import { LayoutBuilder } from './LayoutBuilder';
import type { LayoutBuilderObject } from './layout-object';

/** The types of a screen that a script may draw and nobody has registered yet, with the ids of the scripts. */
function unknownTypes(screen: LayoutBuilderObject): Map<string, number> {
  const types = new Map<string, number>();
  const collect = ({ type, type_id, childObjects = [] }: LayoutBuilderObject) => {
    if (type_id != null && !LayoutBuilder.hasComponent(type)) types.set(type, type_id);
    childObjects.forEach(collect);
  };
  collect(screen);
  return types;
}

/** Gives what a script draws a type with. Nothing leaves the type to the library. */
type RunScript = (typeId: number, type: string) => Promise<unknown>;

/** Makes everything on a screen known to the layout builder. What can't be had is told, and is missing alone. */
export async function registerTypes(screen: LayoutBuilderObject, runScript: RunScript): Promise<void> {
  const register = async ([type, typeId]: [string, number]) => {
    try {
      const component = await runScript(typeId, type);
      if (LayoutBuilder.hasComponent(type)) return;
      if (component) LayoutBuilder.registerComponent(type, component as LayoutComponent);
      else if (!findInLibrary(type)) console.warn(`${type} does not have a default export, failed to load.`);
    } catch (error) {
      console.error(`Failed to dynamically register component ${type}`, error);
    }
  };
  await Promise.all([...unknownTypes(screen)].map(register));
}
