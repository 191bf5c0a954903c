import { useModals } from '@framework/app-shell/modals';

/** Gives the two steps that introduce the app to a shopper. Closing one by the device's way back rejects. */
export function useOnboarding() {
  const { showModal } = useModals();
  return {
    showWelcomeModal: async () => {
      const { WelcomeModal } = await import('./Welcome');
      return showModal(WelcomeModal);
    },
    showRequestLocationPermissionModal: async () => {
      const { RequestLocationPermissionsModal } = await import('./RequestLocationPermissions');
      return showModal(RequestLocationPermissionsModal);
    },
  };
}
