/*
 * Draws a box of blocks under the rules for Container.
 */
import { memo } from 'react';
import { BlocksBox, type BoxProps } from './BlocksBox';

export const Container = memo(function Container(props: BoxProps) {
  return <BlocksBox {...props} slotName="Container" />;
});
