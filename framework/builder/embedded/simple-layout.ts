/*
 * Builds a fixed layout of two components, a scrolling root and a centred text in it which says
 * that no layout was found.
 */
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';

const text = {
  accessibilityLabel: 'text',
  accessible: true,
  text: 'Sorry no Layout Builder Object found',
  style: { fontSize: 14, marginTop: 30, textAlign: 'center', lineHeight: 16, letterSpacing: 0 },
};

/** Stands for a screen that its editors have left empty, made of components of the given version. */
export function simpleLayoutBuilderObject(given?: string): LayoutBuilderObject {
  // The argument serves as text in the type names and as a number in version: '7' gives
  // 'RootComponentV7' and 7. Each has a default of its own, so changing one leaves the other.
  const suffix = given ?? '22';
  const version = Number.parseInt(given ?? '23', 10);
  return {
    id: '12494949',
    type: `RootComponentV${suffix}`,
    type_id: 1276,
    version,
    props: { safeArea: true, scroll: true },
    metadata: { name: 'Root' },
    childObjects: [
      {
        id: '12494950',
        type: `SerializableTextV${suffix}`,
        type_id: 1289,
        version,
        props: text,
        metadata: { name: 'Text' },
      },
    ],
  };
}
