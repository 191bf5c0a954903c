/** Where a published screen opens. One without a path of its own goes by its id. */
export const pathForScreen = ({ path }: { path?: string }, screenId: number | string): string =>
  path || `/_s/${screenId}/`;
