/** The sandbox serves the page itself; one origin needs no cross-origin rules and shares its cookies. */
export const developmentHost = window.location.origin;
