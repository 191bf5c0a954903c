/** Something that the editors have written, as they know it. */
export interface AvailableModel {
  id: string;
  title?: string;
  type?: string;
}

/** A service in which editors put screens together. What a layout is made of is the layout builder's matter. */
export interface LayoutDataSource<Layout = unknown> {
  fetchLayoutData(id: string): Promise<Layout | undefined>;
  fetchComponents(id: string): Promise<unknown>;
  fetchContentModelData?(id: string): Promise<Record<string, unknown>>;
  fetchAvailableModels?(search: { term: string }): Promise<AvailableModel[]>;
}
