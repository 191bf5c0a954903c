/*
 * Makes ToggleButton usable in documents, with disableAnimation and state bound as booleans and
 * the condition wrapped around last.
 */
import { pipe } from '@framework/cellary/functions';
import { ToggleButton } from '@framework/components/ToggleButton';
import { withConditional, withDataBoolean } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import type { ComponentProps } from 'react';

type ToggleButtonProps = ComponentProps<typeof ToggleButton>;

interface SerializableToggleButtonProps extends ToggleButtonProps {
  /** Of the track. */
  style?: ToggleButtonProps['containerStyle'];
}

/**
 * Hands the document's style on as containerStyle. A containerStyle among the other properties is
 * spread later and replaces it.
 */
const BaseSerializableToggleButton = ({ style, ...props }: SerializableToggleButtonProps) => (
  <ToggleButton containerStyle={style} {...props} />
);

export const SerializableToggleButton = pipe(
  BaseSerializableToggleButton,
  withMediaQuery,
  withDataBoolean('disableAnimation', 'state'),
  withConditional(),
);
