import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import { responsiveEnhancer } from '@framework/builder/layout/responsive-enhancer';
import { BreakpointProvider, type Breakpoints } from '@framework/responsive';
import type { ViewStyle } from 'react-native';
import type { DynamicContent } from './dynamic-content';
import { ScreenViews } from './ScreenViews';
import { ScreenWrapper } from './ScreenWrapper';
import { useContent } from './use-content';

interface DynamicPageProps {
  dynamicContent: DynamicContent;
  breakpoints: Breakpoints;
  disableRefresh?: boolean;
  screenStyle?: ViewStyle;
}

/** A screen that editors have designed in the builder. */
export function DynamicPage({ dynamicContent, breakpoints, disableRefresh, screenStyle }: DynamicPageProps) {
  const { content, props, style, isLoading, error } = useContent(dynamicContent);
  // For the boundary, which offers another try.
  if (error) throw error;
  const refresh = () => {
    dynamicContent.reload().catch((reason) => console.warn('A published screen stays as it was', reason));
  };
  return (
    <ScreenWrapper
      {...props}
      style={[screenStyle, style]}
      refreshControl={disableRefresh ? undefined : refresh}
      refreshLoading={isLoading}
    >
      <ScreenViews dynamicContent={dynamicContent} />
      <BreakpointProvider {...breakpoints}>
        <LayoutBuilder {...content} enhancer={responsiveEnhancer} />
      </BreakpointProvider>
    </ScreenWrapper>
  );
}
