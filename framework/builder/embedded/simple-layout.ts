import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';

/** Stands for a screen that its editors have left empty. */
export const simpleLayoutBuilderObject: LayoutBuilderObject = {
  id: '12494949',
  type: 'RootComponentV22',
  childObjects: [
    {
      id: '12494950',
      type: 'SerializableTextV22',
      props: {
        text: 'Sorry no Layout Builder Object found',
        style: { fontSize: 14, marginTop: 30, textAlign: 'center', lineHeight: 16, letterSpacing: 0 },
      },
    },
  ],
};
