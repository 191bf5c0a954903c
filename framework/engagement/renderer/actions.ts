/*
 * Reports a press as an event and then runs the handler for the type of its action. Phone calls
 * and e-mails have handlers here, which a kit can replace.
 */
import { messageOf } from '@framework/engagement/errors';
import { viewLink } from '@framework/engagement/events';
import type { BlockAction } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';
import { alert } from '@platform/alert';
import { openUrl } from '@platform/links';
import type { ScreenKit, ScreenProps } from './screen';

/** The address of an e-mail that is already begun. */
export function mailAddress({ value = '', subject, body }: BlockAction): string {
  // Missing and empty texts leave no trace in the query.
  const texts = Object.entries({ subject, body }).flatMap(([name, text]) =>
    text ? `${name}=${encodeURIComponent(text)}` : [],
  );
  // A value that already has a query goes on with `&`, as a second `?` would not begin another
  // one.
  return texts.length > 0
    ? `mailto:${value}${value.includes('?') ? '&' : '?'}${texts.join('&')}`
    : `mailto:${value}`;
}

/** What the device does by itself. */
const deviceActions: ScreenKit['actions'] = {
  phone: ({ value }) => {
    openUrl(`tel:${value}`).catch((error) => alert(`An error occurred: ${messageOf(error)}`));
  },
  email: (action) => {
    openUrl(mailAddress(action)).catch((error) =>
      alert(`An error occurred when trying to send email to ${action.value}: ${messageOf(error)}`),
    );
  },
};

/** Tells of a press, and does what it asks for. */
export function runAction(
  action: BlockAction | undefined,
  actions: ScreenKit['actions'],
  screen: ScreenProps,
): void {
  // Without a type or a value there is neither an event nor a handler call.
  if (!action?.type || !action.value) return;
  const { type, value, name: title, id, tag, position, contentType, postPosition } = action;
  viewLink.emit(withoutUndefined({ title, id, type, value, tag, position, contentType, postPosition }));
  // The kit's entries come last and win. In a map, a type such as `constructor` finds no inherited
  // member.
  const all = new Map(Object.entries({ ...deviceActions, ...actions }));
  all.get(type)?.(action, screen);
}
