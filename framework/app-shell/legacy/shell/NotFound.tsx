import { bindProps } from '@framework/components/bind-props';
import type { Layout } from '@platform/navigation';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { Navigator } from './navigator';

interface RedirectProps {
  redirect: true | Layout;
  navigator: Navigator;
}

function Redirect({ redirect, navigator }: RedirectProps) {
  useEffect(() => {
    const leave = redirect === true ? navigator.popToRoot() : navigator.setStackRoot(redirect);
    leave.catch((error) => console.error('Nothing could be shown in place of a missing screen', error));
  }, [redirect, navigator]);
  return <View />;
}

/** A screen that leads away from where there is nothing: to the first screen, or to the one that is given. */
export const NotFound = (redirect: true | Layout) => bindProps(Redirect, { redirect });
