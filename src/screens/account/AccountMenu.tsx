import { assetsImages } from '@src/theme';
import { useOpen } from '@src/widgets/frame/use-open';
import { MenuList } from '@src/widgets/MenuList';
import type { AccountMenuItem } from './menu-items';

/** A menu whose entries open their screens. */
export function AccountMenu({ items }: { items: readonly AccountMenuItem[] }) {
  const open = useOpen();
  const press = ({ url, path, label }: AccountMenuItem) => {
    void open(url, path ? { uri: path, title: label } : undefined);
  };
  return <MenuList items={items} customAccessory={assetsImages.chevronRightBold} onPress={press} />;
}
