import { useEffect } from 'react';
import { TextInput } from 'react-native';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./field-in-view'), typeof import('./field-in-view.ios')>;

/** Between the field and the keyboard, in points. */
const GAP = 20;

export const useFieldInView: typeof import('./field-in-view').useFieldInView = (scroller, keyboardRoom) => {
  useEffect(() => {
    const view = scroller.current;
    const content = view?.getInnerViewRef();
    if (!view || !content || keyboardRoom === 0) return;
    // Nothing is measured of a field that stands elsewhere.
    TextInput.State.currentlyFocusedInput()?.measureLayout(content, (_left, top, _width, height) => {
      const end = top + height + GAP;
      content.measureInWindow((_x, contentTop) => {
        view.measureInWindow((_x, viewTop, _width, viewHeight) => {
          if (contentTop + end > viewTop + viewHeight) view.scrollTo({ y: end - viewHeight });
        });
      });
    });
  }, [scroller, keyboardRoom]);
};
