// Modal screens on iOS are presented one by the other, so the lower one can't leave alone.
export const keepsCoveredModals = true;
