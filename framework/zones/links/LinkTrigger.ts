/*
 * Builds two link triggers over the same press hook and the same text binding for href; they
 * differ in activeOpacity alone.
 */
import { textBinding } from '@framework/data-binding/bindings';
import { trigger } from '@framework/zones/trigger';
import { useLinkPress } from './use-press';

const bindings = { href: textBinding };

export const LinkTrigger = trigger(bindings, useLinkPress, { accessibilityRole: 'link' });

/** Fades while it is pressed. */
export const LinkOpacityTrigger = trigger(bindings, useLinkPress, {
  accessibilityRole: 'link',
  activeOpacity: 0.2,
});
