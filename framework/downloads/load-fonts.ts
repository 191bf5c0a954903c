import { registerFonts } from '@platform/fonts';
import type { DownloadManager } from './download-manager';

interface BuilderFont {
  name: string;
  /** Where its file lies. */
  link: string;
}

/** Lets texts use the fonts of a property by their names. The device fetches the files by itself. */
export async function loadFonts(downloads: DownloadManager, propertyId: string): Promise<void> {
  const fonts = await downloads.queueDownload<BuilderFont[]>(`/properties/${propertyId}/fonts`);
  await registerFonts(Object.fromEntries(fonts.map(({ name, link }) => [name, link])));
}
