/*
 * Keeps a comment's draft in the store, by place, and derives the picker from it. Each render
 * searches the text around the cursor for a marker, and what it finds is the picker, unless that
 * was closed on this very draft. Typing, moving the cursor and linking replace the draft, which is
 * then searched again. Only the tab, the closing and the selection forced on the field are local
 * state.
 */
import { useState } from 'react';
import { getCommentDraft } from '#/models/discussions/selectors';
import { type Draft, EMPTY_DRAFT, withLink, withMarker, withTypedText } from '#/models/discussions/text/draft';
import {
  CONTENT_TYPE,
  type ContentTab,
  type Linkable,
  type LinkableType,
} from '#/models/discussions/text/linkedContent';
import { type Cursor, getTextAfterClosestDash } from '#/models/discussions/text/markerSearch';
import { changeCommentDraft } from '#/services/discussions/localActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/** The comment being written, and the picker that its markers open. */
export function useDraft({ place, isUserMentionDisabled }: { place: string; isUserMentionDisabled: boolean }) {
  const dispatch = useAppDispatch();
  const draft = useAppSelector((state) => getCommentDraft(state, place));
  const [selectedContentTab, selectTab] = useState<ContentTab>(CONTENT_TYPE.LESSON);
  // A picker that was closed by hand stays so until the text or the cursor changes.
  const [closedOn, setClosedOn] = useState<Draft | undefined>(draft);
  // The field keeps its own cursor, except just after we have changed its text.
  const [selection, setSelection] = useState<Cursor>();

  const search = getTextAfterClosestDash({ ...draft, isUserMentionDisabled, selectedContentTab });
  const picker = closedOn === draft ? undefined : search;
  // Closing leaves the text and its marker alone and only remembers the draft object. The draft
  // found on mount counts as closed too, so a kept text doesn't open the picker by itself.
  const closePicker = () => setClosedOn(draft);

  const change = (next: (current: Draft) => Draft) => dispatch(changeCommentDraft(place, next));
  const rewrite = (next: Draft) => {
    change(() => next);
    setSelection(next.cursorPosition);
  };

  return {
    draft,
    selection,
    picker,
    closePicker,
    selectTab,
    clear() {
      change(() => EMPTY_DRAFT);
      setSelection(undefined);
    },
    type(text: string) {
      setSelection(undefined);
      change((current) => withTypedText(current, text));
    },
    moveCursor(cursorPosition: Cursor) {
      setSelection(undefined);
      change((current) => {
        const { start, end } = current.cursorPosition;
        // An equal cursor must give back the same object. A new one would no longer match
        // `closedOn`, and a picker closed by hand would open again.
        return start === cursorPosition.start && end === cursorPosition.end ? current : { ...current, cursorPosition };
      });
    },
    togglePicker(contentType: LinkableType) {
      if (picker?.contentType === contentType) return closePicker();
      // Mentions have no tab, so the last chosen one stays.
      if (contentType !== CONTENT_TYPE.USER) selectTab(contentType);
      rewrite(withMarker(draft, contentType, search));
    },
    link(linkable: Linkable) {
      if (search) rewrite(withLink(draft, linkable, search));
    },
  };
}
