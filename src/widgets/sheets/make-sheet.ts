import { type ModalAnswer, makeModal } from '@framework/app-shell/modals';
import type { ComponentType } from 'react';

/** A modal that is awaited like any other, for a sheet that brings its own ground and its own way in. */
export const makeSheet = <Input extends object, Result = void>(
  Sheet: ComponentType<Input & ModalAnswer<Result>>,
) =>
  makeModal<Input, Result>(Sheet, {
    navigationOptions: {
      modalPresentationStyle: 'overFullScreen',
      animations: { showModal: { enabled: false } },
    },
  });
