/*
 * Lets a press ask the app for something by name: the name and its parameters go out as a
 * `HostAction`, and whatever listens for that decides what happens.
 */
import { useActionCreator } from '@framework/cellary';
import { arrayBinding, textBinding } from '@framework/data-binding/bindings';
import { anyType, listOf } from '@framework/query-language/runtime-types';
import { HostAction } from '@framework/zones/actions';
import { trigger } from '@framework/zones/trigger';

interface ExternalActionTriggerProps {
  /** Names something that the app can do for its pages. */
  actionName?: string;
  parameters?: unknown[];
}

function useExternalAction({ actionName, parameters = [] }: ExternalActionTriggerProps) {
  const ask = useActionCreator(HostAction);
  // Without a name there is no handler, which leaves the trigger disabled.
  return actionName ? () => ask({ actionName, parameters }) : undefined;
}

export const ExternalActionTrigger = trigger(
  { actionName: textBinding, parameters: arrayBinding(listOf(anyType)) },
  useExternalAction,
);
