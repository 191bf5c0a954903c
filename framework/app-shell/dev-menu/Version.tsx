import { useApp } from '@framework/app-shell/contexts';
import { useModals } from '@framework/app-shell/modals';
import { useContext } from 'react';
import { DevMenu } from './DevMenu';
import { ToggleDevMenu } from './shown';
import { VersionBadge } from './VersionBadge';

/** The badge of this app. What it opens can hide it. */
export function Version() {
  const { showModal } = useModals();
  const toggle = useContext(ToggleDevMenu);
  const openMenu = async () => {
    // "Close" rejects, and so does the way back.
    const answer = await showModal(DevMenu).catch(() => undefined);
    if (answer === 'hide') toggle();
  };
  return <VersionBadge version={useApp()?.version ?? ''} onPress={openMenu} />;
}
