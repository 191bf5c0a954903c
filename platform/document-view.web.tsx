import type { DocumentViewProps } from './document-view';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./document-view'), typeof import('./document-view.web')>;

export const DocumentView = ({ html, title }: DocumentViewProps) => (
  <iframe title={title} srcDoc={html} sandbox="" style={{ flex: 1, width: '100%', border: 0 }} />
);
