import {
  Component,
  type ComponentClass,
  type ComponentType,
  type FunctionComponent,
  isValidElement,
  type RefAttributes,
} from 'react';

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !isValidElement(value);

/** What is given counts, but lists and records, which are styles for the most part, are added to the default. */
function mergeProp(byDefault: unknown, given: unknown): unknown {
  if (Array.isArray(byDefault)) return byDefault.concat(given);
  if (!isRecord(byDefault)) return given;
  if (isRecord(given) || given === null) return { ...byDefault, ...given };
  // Styles come as numbers and as lists too.
  return typeof given === 'number' || Array.isArray(given) ? [byDefault, given].flat() : byDefault;
}

export function mergeProps<Props extends object>(defaults: Partial<Props> | undefined, props: Props): Props {
  if (!defaults) return props;
  const merged = Object.entries(props).map(([name, given]) => [
    name,
    mergeProp(defaults[name as keyof Props], given),
  ]);
  return { ...defaults, ...Object.fromEntries(merged) };
}

export const isStateless = <Props,>(Wrapped: ComponentType<Props>): Wrapped is FunctionComponent<Props> =>
  !Wrapped.prototype?.render;

/** What a reference to the component can do, if the component can. */
interface Settable {
  setValue?: (value: unknown) => void;
}

/** The component with default props that a project sets once. They are read at every drawing. */
export function applyDefaults<Props extends object>(
  defaults: Partial<Props> | undefined,
  Wrapped: ComponentType<Props>,
): ComponentType<Props & RefAttributes<Settable>> {
  if (isStateless(Wrapped)) return (props) => <Wrapped {...mergeProps(defaults, props)} />;
  const Class: ComponentClass<Props> = Wrapped;
  return class ProjectWrapperComponent extends Component<Props> {
    comp: (Component<Props> & Settable) | null = null;

    extratRef = (instance: Component<Props> | null) => {
      this.comp = instance;
    };

    setValue = (value: unknown) => this.comp?.setValue?.(value);

    render() {
      return <Class {...mergeProps(defaults, this.props)} ref={this.extratRef} />;
    }
  };
}
