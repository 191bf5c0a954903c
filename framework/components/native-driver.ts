/** Animations of places and opacities run beside the script on phones. */
export const nativeDriver: boolean = true;
