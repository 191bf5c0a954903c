import type { Options } from '@platform/navigation';
import { merge } from '@platform/navigation/options';
import type { LegacyTab } from './config';

export const defaultIdFromName = (name: string): string => `${name.toUpperCase()}_TAB`;

/** Of the stack that a tab's screens stand in. */
export const stackIdOf = ({ id, name }: LegacyTab): string => id || defaultIdFromName(name);

/** The options of a tab, with what used to stand beside them. */
export function deprecatedOptions({ name, options, label, icon, selectedIcon }: LegacyTab) {
  const warnOf = (field: string, option: string) =>
    console.warn(`${field} for tab ${name} has been deprecated. Please switch to ${option}`);
  if (label) warnOf('Label', 'topBar.title.text');
  if (icon) warnOf('Icon', 'bottomTab.icon');
  if (icon && label) warnOf('Label', 'bottomTab.text');
  if (icon && selectedIcon) warnOf('Selected Icon', 'bottomTab.selectedIcon');
  return merge<Options>(options ?? {}, {
    topBar: label ? { title: { text: label } } : undefined,
    bottomTab: icon ? { icon, text: label, selectedIcon } : undefined,
  });
}
