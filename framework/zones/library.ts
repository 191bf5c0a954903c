import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { baseType } from './base-type';
import { PortalOutlet } from './PortalOutlet';
import { SerializableText } from './SerializableText';

interface LayoutComponentProps {
  children?: ReactNode;
  style?: unknown;
  [name: string]: unknown;
}

/** Draws a part of a document with the properties that stand there. */
export type LayoutComponent = ComponentType<LayoutComponentProps>;

const ChildrenAlone = ({ children }: PropsWithChildren) => children;

/** What screens of the builder can be made of without a script. */
const library = new Map<string, ComponentType<never>>(
  Object.entries({
    Fragment: ChildrenAlone,
    FrameComponent: ChildrenAlone,
    PortalOutlet,
    RootComponent: ChildrenAlone,
    SerializableText,
    SerializableView: View,
  }),
);

export const findInLibrary = (type: string) => library.get(baseType(type)) as LayoutComponent | undefined;
