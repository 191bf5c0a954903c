/*
 * Loads one content entry by its id and draws its body as HTML. useLoaded adds the entry if the
 * domain has none, then fetches it while it is idle; RecordState beneath covers loading and
 * failure.
 */
import type { CommerceContentResource } from '@framework/commerce/records';
import { HtmlView } from '@framework/components/HtmlView';
import { useContent } from '@framework/domains/content';
import { textStyles } from '@src/theme/styles';
import { RecordState } from './RecordState';
import { useLoaded } from './use-loaded';

/** A text that the shop's editors have written. */
export function SavedText({ id }: { id: string }) {
  const texts = useContent().getContentInstance();
  const entry = texts?.getContentEntry(id);
  // Does nothing without an entry; useLoaded calls it only once there is a record.
  const load = () => entry?.fetchSelectedContentResults();
  useLoaded({ record: entry?.contentEntry, add: () => texts?.addContentEntry(id), load });
  // The domain leaves it as the shop has it.
  const text = entry?.contentEntry.payload?.value as CommerceContentResource | undefined;
  return (
    <>
      {text && <HtmlView html={String(text.customProperties.body)} textStyle={textStyles.common} />}
      <RecordState record={entry?.contentEntry} loadAgain={load} />
    </>
  );
}
