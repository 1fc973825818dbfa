import { useState } from 'react';
import { type Draft, EMPTY_DRAFT, withLink, withMarker, withTypedText } from '#/models/discussions/text/draft';
import {
  CONTENT_TYPE,
  type ContentTab,
  type Linkable,
  type LinkableType,
} from '#/models/discussions/text/linkedContent';
import { type Cursor, getTextAfterClosestDash } from '#/models/discussions/text/markerSearch';
import { useKeptState } from '#/views/components/hooks/useKeptState';

/** The comment being written, and the picker that its markers open. */
export function useDraft({ key, isUserMentionDisabled }: { key: string | undefined; isUserMentionDisabled: boolean }) {
  const [draft, setDraft] = useKeptState(key, EMPTY_DRAFT);
  const [selectedContentTab, selectTab] = useState<ContentTab>(CONTENT_TYPE.LESSON);
  // A picker that was closed by hand stays so until the text or the cursor changes.
  const [closedOn, setClosedOn] = useState<Draft>();
  // The field keeps its own cursor, except just after we have changed its text.
  const [selection, setSelection] = useState<Cursor>();

  const search = getTextAfterClosestDash({ ...draft, isUserMentionDisabled, selectedContentTab });
  const picker = closedOn === draft ? undefined : search;
  const closePicker = () => setClosedOn(draft);

  const rewrite = (next: Draft) => {
    setDraft(next);
    setSelection(next.cursorPosition);
  };

  return {
    draft,
    selection,
    picker,
    closePicker,
    selectTab,
    clear() {
      setDraft(EMPTY_DRAFT);
      setSelection(undefined);
    },
    type(text: string) {
      setSelection(undefined);
      setDraft((current) => withTypedText(current, text));
    },
    moveCursor(cursorPosition: Cursor) {
      setSelection(undefined);
      setDraft((current) => {
        const { start, end } = current.cursorPosition;
        return start === cursorPosition.start && end === cursorPosition.end ? current : { ...current, cursorPosition };
      });
    },
    togglePicker(contentType: LinkableType) {
      if (picker?.contentType === contentType) return closePicker();
      if (contentType !== CONTENT_TYPE.USER) selectTab(contentType);
      rewrite(withMarker(draft, contentType, search));
    },
    link(linkable: Linkable) {
      if (search) rewrite(withLink(draft, linkable, search));
    },
  };
}
