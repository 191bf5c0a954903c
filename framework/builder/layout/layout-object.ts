import type { BuilderTheme, ScreenComponent } from '@framework/builder/service/documents';
import { type AppliedTheme, getAppliedTheme } from './theme';

export type LayoutProps = Record<string, unknown>;

/** A component of a screen with those inside it. */
export interface LayoutBuilderObject {
  id: string;
  /** Ends with a version, as in "RootComponentV22". "Fragment" stands for its children alone. */
  type: string;
  /** Only on what a script may draw: the service knows the script by it. */
  type_id?: number | null;
  version?: number;
  props?: LayoutProps;
  metadata?: { name: string };
  /** Scripts find it on all but the root, always empty. */
  defaultChildProps?: LayoutProps;
  childObjects?: LayoutBuilderObject[];
  /** Of the root only. */
  appliedTheme?: AppliedTheme;
}

/** Lays into the props of a component what whoever shows the screen has for it. */
export type DecorateProps = (type: string, props?: LayoutProps) => LayoutProps | undefined;

/** The screen as a tree. What hangs on nothing, or on the root by its id, is left out. */
export function formatApiComponentsAsLayoutBuilderObject(
  [root, ...components]: ReadonlyArray<ScreenComponent | null>,
  theme?: BuilderTheme | null,
  decorateProps: DecorateProps = (_, props) => props,
): LayoutBuilderObject {
  if (!root) return { id: 'Unknown', type: 'Fragment' };
  // Grouped once: a long page has thousands of parts.
  const groups = new Map<string | null, ScreenComponent[]>();
  for (const component of components) {
    if (!component) continue;
    const { parent_id } = component;
    const parent = parent_id === null ? null : String(parent_id);
    const siblings = groups.get(parent) ?? [];
    siblings.push(component);
    groups.set(parent, siblings);
  }
  const childrenOf = (parent: string | null) => {
    const children = groups.get(parent);
    // Components with the same id would each hold them, and one with its parent's id itself, without end.
    groups.delete(parent);
    return children?.map(format);
  };
  const toNode = ({ id, name, type, type_id, version, props }: ScreenComponent): LayoutBuilderObject => ({
    id: String(id),
    type: String(type),
    type_id,
    version,
    props: props ?? undefined,
    metadata: { name },
  });
  const format = (component: ScreenComponent): LayoutBuilderObject => {
    const node = toNode(component);
    return {
      ...node,
      props: decorateProps(node.type, node.props),
      childObjects: childrenOf(node.id),
      defaultChildProps: {},
    };
  };
  return {
    ...toNode(root),
    childObjects: childrenOf(null),
    appliedTheme: theme ? getAppliedTheme('light', theme) : undefined,
  };
}
