import { keys, TLi18n } from '@src/i18n';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import type { OpenedSource } from './use-photo-sources';

/** Leaves a network. The photos that were chosen there stay chosen. */
export const DisconnectButton = ({ source: { disconnect } }: { source: OpenedSource }) =>
  disconnect && <CTAButton text={TLi18n.string(keys.stylesByYou.disconnect)} handleOnPress={disconnect} />;
