/*
 * Turns what the article's fields report into edits of the tip with the given `cid`. Title,
 * content and categories each become a change function for the local edit action, while a picked
 * image goes through its own asynchronous action, whose rejection ends in the default error toast.
 */
import type { Category } from '#/models/categories/category';
import type { Tip, TipNotion } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import type { PickedImage } from '#/platform/pictures/imagePicker';
import { changeTipCover } from '#/services/tips/editing/changeTipCover';
import { editLocalTip } from '#/services/tips/editing/localActions';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch } from '#/store/hooks';

/** What the article's fields call with their changes. */
export function useNotionHandlers(cid = '') {
  const dispatch = useAppDispatch();
  const edit = (change: (tip: Tip) => Tip) => dispatch(editLocalTip(cid, change));
  // The old `notion` is spread before the new fields, so a changed title keeps the content that
  // was already there.
  const editNotion = (fields: TipNotion) => edit((tip) => ({ ...tip, notion: { ...tip.notion, ...fields } }));
  return {
    onTitleChange: (name: string) => editNotion({ name }),
    onContentChange: (content: string) => editNotion({ content }),
    onCategoriesChange: (_categoryIds: readonly Id[]) => edit((tip) => ({ ...tip, _categoryIds })),
    onRemovedCategory: ({ _id }: Category) =>
      edit((tip) => ({ ...tip, _categoryIds: tip._categoryIds?.filter((id) => id !== _id) })),
    onImageChange: (image: PickedImage | null) =>
      void dispatch(changeTipCover(cid, image)).catch(() => defaultErrorToast()),
  };
}
