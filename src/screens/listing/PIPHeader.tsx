import { useNavigator } from '@framework/app-shell/router';
import { BackArrow } from '@src/widgets/BackArrow';
import { HeaderRow } from '@src/widgets/HeaderRow';
import { SearchHeader } from './SearchHeader';

interface PIPHeaderProps {
  title: string;
  /** Of products. */
  total?: number;
  /** In place of closing the screen. */
  onBack?: () => void;
}

export function PIPHeader({ title, total, onBack }: PIPHeaderProps) {
  const navigator = useNavigator();
  return (
    <HeaderRow left={<BackArrow goBack={onBack ?? (() => navigator.pop())} />} right={<SearchHeader />}>
      {total ? `${title} (${total})` : title}
    </HeaderRow>
  );
}
