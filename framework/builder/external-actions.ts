type ExternalAction = (...parameters: unknown[]) => unknown;

/** Answered by the frame around the screens, where there is one. Elsewhere such a press does nothing. */
const frameActions = ['ToggleLeftDrawer', 'ToggleRightDrawer', 'CloseDrawer'];

const actions = new Map<string, ExternalAction>(frameActions.map((name) => [name, () => {}]));

/** Offers something that the app can do to the screens of the builder, under a name. */
export const registerExternalAction = (name: string, action: ExternalAction) => actions.set(name, action);

/** A published screen may be newer than the app: a name that it doesn't know is only noted. */
export function runExternalAction(name: string, ...parameters: unknown[]): unknown {
  const action = actions.get(name);
  if (!action) console.warn(`No host action is called ${name}`);
  return action?.(...parameters);
}
