import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { assetsImages } from '@src/theme';
import { MenuList } from '@src/widgets/MenuList';
import type { AccountMenuItem } from './menu-items';

/** A menu whose entries open their screens. */
export function AccountMenu({ items }: { items: readonly AccountMenuItem[] }) {
  const navigator = useNavigator();
  const open = ({ url, path, label }: AccountMenuItem) => {
    navigator.open(`/${url}`, path ? { uri: path, title: label } : undefined).catch(logError);
  };
  return <MenuList items={items} customAccessory={assetsImages.chevronRightBold} onPress={open} />;
}
