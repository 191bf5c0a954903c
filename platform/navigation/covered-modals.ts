/** Whether a modal below another one stays on the device until the upper one goes. */
export const keepsCoveredModals = false;
