import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { ScreenBackArrow } from '@src/widgets/frame/ScreenBackArrow';
import { SearchHeader } from './SearchHeader';

interface PIPHeaderProps {
  title: string;
  /** Of products. */
  total?: number;
}

export const PIPHeader = ({ title, total }: PIPHeaderProps) => (
  <HeaderRow left={<ScreenBackArrow />} right={<SearchHeader />}>
    {total ? `${title} (${total})` : title}
  </HeaderRow>
);
