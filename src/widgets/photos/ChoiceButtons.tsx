import { keys, TLi18n } from '@src/i18n';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { DisconnectButton } from './DisconnectButton';
import type { OpenedSource } from './use-photo-sources';

const texts = keys.stylesByYou;

interface ChoiceButtonsProps {
  source: OpenedSource;
  hasChoice: boolean;
  onRemoveAll: () => void;
  onNext: () => void;
}

/** What leads on from a choice of photos. Where the source in view can't be looked into yet, that comes first. */
export const ChoiceButtons = ({ source, hasChoice, onRemoveAll, onNext }: ChoiceButtonsProps) => (
  <>
    {hasChoice && (
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={TLi18n.string(texts.removeAll)}
        handleOnPress={onRemoveAll}
      />
    )}
    {source.isAccessRequired ? (
      <CTAButton text={source.accessLabel} handleOnPress={source.requestAccess} />
    ) : (
      hasChoice && <CTAButton text={TLi18n.string(texts.next)} handleOnPress={onNext} />
    )}
    <DisconnectButton source={source} />
  </>
);
