import { useNavigator } from '@framework/app-shell/router';
import { BackArrow } from '@src/widgets/frame/BackArrow';
import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { SearchHeader } from './SearchHeader';

interface PIPHeaderProps {
  title: string;
  /** Of products. */
  total?: number;
}

export function PIPHeader({ title, total }: PIPHeaderProps) {
  const navigator = useNavigator();
  return (
    <HeaderRow left={<BackArrow goBack={() => navigator.pop()} />} right={<SearchHeader />}>
      {total ? `${title} (${total})` : title}
    </HeaderRow>
  );
}
