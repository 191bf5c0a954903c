import { useNavigator } from '@framework/app-shell/router';
import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { ScreenBackArrow } from '@src/widgets/frame/ScreenBackArrow';
import { SearchHeader } from './SearchHeader';

interface PIPHeaderProps {
  title: string;
  /** Of products. */
  total?: number;
}

export function PIPHeader({ title, total }: PIPHeaderProps) {
  const navigator = useNavigator();
  return (
    <HeaderRow left={<ScreenBackArrow goBack={() => navigator.pop()} />} right={<SearchHeader />}>
      {total ? `${title} (${total})` : title}
    </HeaderRow>
  );
}
