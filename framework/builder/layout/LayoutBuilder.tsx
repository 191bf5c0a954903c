import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import { useVisitKey } from '@framework/commerce/customer-changes';
import { filledProps } from '@framework/zones/filled-props';
import { findInLibrary, type LayoutComponent } from '@framework/zones/library';
import { createContext, memo, useContext, useMemo } from 'react';
import type { LayoutBuilderObject } from './layout-object';
import type { LayoutEnhancer } from './responsive-enhancer';
import { type AppliedTheme, getAppliedTheme } from './theme';

const ThemeContext = createContext<AppliedTheme>(getAppliedTheme('light'));

/** The colours and styles that the editors have set for the app. */
export const useAppliedTheme = () => useContext(ThemeContext);

const registered = new Map<string, LayoutComponent>();

interface LayoutBuilderProps extends LayoutBuilderObject {
  enhancer?: LayoutEnhancer;
  /** The same once more, as a whole: by it the component around this one knows where the document places it. */
  object?: LayoutBuilderObject;
}

function LayoutNode({ type, props, childObjects, enhancer }: LayoutBuilderProps) {
  // The same elements each time, since a zone looks through them and a repeater hands them to every row.
  const children = useMemo(
    () =>
      childObjects?.map((child) => (
        <DrawnLayout key={child.id} {...child} object={child} enhancer={enhancer} />
      )),
    [childObjects, enhancer],
  );
  const byScript = registered.get(type);
  const found = byScript ?? findInLibrary(type);
  const Component = found && enhancer ? enhancer(found) : found;
  return Component && <Component {...(byScript ? props : filledProps(type, props))}>{children}</Component>;
}

const DrawnLayout = memo(function DrawnLayout({ appliedTheme, ...node }: LayoutBuilderProps) {
  const drawn = (
    <FailureBoundary subject={node.props}>
      <LayoutNode {...node} />
    </FailureBoundary>
  );
  return appliedTheme ? <ThemeContext value={appliedTheme}>{drawn}</ThemeContext> : drawn;
});

const Layout = (props: LayoutBuilderProps) => <DrawnLayout key={useVisitKey()} {...props} />;

/**
 * Draws a screen of the builder. A type is drawn by what was registered for it, else by the library; one that neither
 * knows is left out, and so is a component that fails.
 */
export const LayoutBuilder = Object.assign(Layout, {
  registerComponent: (type: string, component: LayoutComponent): void => {
    registered.set(type, component);
  },
  hasComponent: (type: string): boolean => registered.has(type),
  clear: (): void => registered.clear(),
});
