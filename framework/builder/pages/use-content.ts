import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import { useObservableEagerState } from '@framework/cellary';
import { filledProps } from '@framework/zones/filled-props';
import { useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';
import type { DynamicContent } from './dynamic-content';

interface RootProps {
  contentContainerStyle?: ViewStyle;
  safeArea?: boolean;
  scroll?: boolean;
}

/** Loads a published screen when it is first shown. Its root isn't drawn: whoever shows the screen reads its settings. */
export function useContent(dynamicContent: DynamicContent) {
  const [error, setError] = useState<unknown>();
  useEffect(() => {
    dynamicContent.initialLoad().catch(setError);
  }, [dynamicContent]);
  const screen = useObservableEagerState(dynamicContent.content$);
  const { contentContainerStyle, ...props }: RootProps = filledProps('RootComponent', screen?.props);
  const content: LayoutBuilderObject = {
    id: 'Root',
    type: 'Fragment',
    childObjects: screen?.childObjects,
    appliedTheme: screen?.appliedTheme,
  };
  return {
    content,
    props,
    style: contentContainerStyle,
    isLoading: useObservableEagerState(dynamicContent.loading$),
    error,
  };
}
