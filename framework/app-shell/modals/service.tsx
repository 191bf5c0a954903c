/*
 * Opens modals as native screens and turns each into a promise. `showModal` registers nothing
 * globally: it passes the view, its input and an answer object as props to the one screen
 * registered here, which draws them inside a wrapper, a failure boundary and a store of their own.
 * The answer can come from the view's props, from an action dispatched in it or from the failure
 * view, and a screen that goes away unanswered rejects.
 */
import { matches, NestedStoreProvider, useComponentStore } from '@framework/cellary';
import { InjectedContextProvider, InjectionToken, useDependencyContext } from '@framework/injector';
import * as navigation from '@platform/navigation';
import { type ComponentType, type Context, createContext, Fragment, type ReactNode, useMemo } from 'react';
import { ModalReject, ModalResolve } from './actions';
import { FailureBoundary, type FailureProps } from './FailureBoundary';
import type { Modal, ModalAnswer } from './make-modal';

interface ModalSettings {
  /** Put around every modal. */
  screenWrap?: ComponentType<{ children?: ReactNode }>;
  /** Shown in place of a modal that couldn't be drawn. */
  failure?: ComponentType<FailureProps>;
}

export interface ModalService {
  /** Settles with the modal's answer; a modal that is closed without one rejects. */
  showModal: <Input extends object, Result>(modal: Modal<Input, Result>, input?: Input) => Promise<Result>;
  dismissAllModals: () => Promise<void>;
}

const MODAL_SCREEN = 'modal';

interface ModalContentProps {
  content: Modal<object, unknown>;
  input: object;
  answer: ModalAnswer<unknown>;
}

const tag = Symbol('modal');

/** What a modal dispatches stays its own until it reaches the app-wide store. */
function ModalContent({ content: Content, input, answer }: ModalContentProps) {
  // Actions from inside the content end in the same `answer` as its props, so whichever comes
  // first counts.
  const store = useComponentStore<unknown>({
    createInitialState: () => ({}),
    onInit: (created) => {
      created.registerHandler(matches(ModalResolve), ({ payload }) => answer.resolve(payload));
      created.registerHandler(matches(ModalReject), () => answer.reject());
    },
  });
  return (
    <NestedStoreProvider store={store} tag={tag}>
      <Content {...input} {...answer} />
    </NestedStoreProvider>
  );
}

/**
 * The wrapper stands outside the boundary, so it also surrounds the failure view. The inner
 * provider hands the same settings on to modals opened from this one. Without a `failure`
 * component, a failed modal draws nothing, and its promise waits until the screen is closed.
 */
const ModalScreen = ({
  screenWrap: Wrap = Fragment,
  failure: Failure,
  ...modal
}: ModalContentProps & ModalSettings) => (
  <Wrap>
    <FailureBoundary
      renderFailure={(retry) => Failure && <Failure retry={retry} close={() => modal.answer.reject()} />}
    >
      <ModalProvider screenWrap={Wrap} failure={Failure}>
        <ModalContent {...modal} />
      </ModalProvider>
    </FailureBoundary>
  </Wrap>
);

navigation.registerComponent(MODAL_SCREEN, () => ModalScreen);

const makeService = (settings?: ModalSettings): ModalService => ({
  showModal: <Input extends object, Result>(modal: Modal<Input, Result>, input?: Input) =>
    new Promise<Result>((resolve, reject) => {
      const id = crypto.randomUUID();
      // Closing comes first: whoever waits for the answer may open another screen at once.
      const closeThen =
        <Value,>(settle: (value: Value) => void) =>
        (value: Value) => {
          // A second answer finds the screen gone and stops here.
          if (!navigation.isShown(id)) return;
          // Has to come before the dismissal: the watcher would take the removal for a modal
          // closed without an answer, and its `reject` could get ahead of `settle`.
          stopWatching();
          void navigation.dismissModal(id);
          settle(value);
        };
      // Covers the ways out that bypass `answer`, such as `dismissAllModals`. The event tells of
      // other screens too, hence the check of the id.
      const stopWatching = navigation.screenRemoved.subscribe(({ componentId }) => {
        if (componentId !== id) return;
        stopWatching();
        reject();
      });
      const answer: ModalAnswer<Result> = { resolve: closeThen(resolve), reject: closeThen(reject) };
      const passProps = { ...settings, content: modal, input, answer };
      void navigation.showModal({ name: MODAL_SCREEN, id, passProps, options: modal.navigationOptions });
    }),
  dismissAllModals: () => navigation.dismissAllModals(),
});

export const MODAL_CONTEXT_TOKEN = new InjectionToken<Context<ModalService>>('MODAL_CONTEXT_TOKEN');

/**
 * For callers without a provider: its modals get neither wrapper nor failure view.
 */
const plainService = makeService();
export const ModalContext = createContext(plainService);

/** Gives a screen its modal service; modals, and those that they open, are drawn in the screens' own wrapper. */
export function ModalProvider({ screenWrap, failure, children }: ModalSettings & { children?: ReactNode }) {
  // The same service is kept while both settings are the same, so its readers aren't drawn anew
  // with each render of the screen.
  const service = useMemo(() => makeService({ screenWrap, failure }), [screenWrap, failure]);
  return (
    <InjectedContextProvider token={MODAL_CONTEXT_TOKEN} value={service}>
      {children}
    </InjectedContextProvider>
  );
}

export const useModals = (): ModalService => useDependencyContext(MODAL_CONTEXT_TOKEN) ?? plainService;
