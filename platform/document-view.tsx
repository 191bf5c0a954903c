import { WebView } from 'react-native-webview';

export interface DocumentViewProps {
  html: string;
  /** What a screen reader calls it. */
  title: string;
}

/** A document that comes with the app, in its own place. No script runs in it. */
export const DocumentView = ({ html, title }: DocumentViewProps) => (
  <WebView source={{ html }} accessibilityLabel={title} javaScriptEnabled={false} />
);
