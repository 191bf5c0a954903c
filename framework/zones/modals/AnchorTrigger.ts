import { textBinding } from '@framework/data-binding/bindings';
import { trigger } from '@framework/zones/trigger';
import { useAnchorService } from '@framework/zones/use-anchors';

interface AnchorTriggerProps {
  /** The `nativeID` of what is scrolled to. */
  anchorHref?: string;
}

function useScrollTo({ anchorHref }: AnchorTriggerProps) {
  const { retriveFromCache, getRootRef } = useAnchorService();
  if (!anchorHref) return undefined;
  return () => {
    const scrollView = getRootRef()?.current;
    // Against the scroll view itself a browser measures from what is in view.
    const content = scrollView?.getInnerViewRef();
    if (content)
      retriveFromCache(anchorHref)?.current?.measureLayout(
        content,
        (x, y) => scrollView?.scrollTo({ x, y, animated: true }),
        () => {},
      );
  };
}

/** Scrolls the page to another part of it. */
export const AnchorTrigger = trigger({ anchorHref: textBinding }, useScrollTo, {
  accessibilityRole: 'link',
});
