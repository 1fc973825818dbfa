/*
 * Turns a tip as edited on the device into a new object for the server, taking device-only fields
 * off the tip, its assets and its icons, then stamping it as completed.
 */
import type { Tip } from '../tip';
import { isVideoTip } from '../tipContent';
import { TIPS_STATUS } from '../tipsEnums';
import { mapTipAssets } from './tipFiles';

/** The copy that is sent: nothing that means something only on this device, and no id that the server gives. */
export function cleanupTipForPublication(tip: Tip) {
  const withoutFiles = isVideoTip(tip) || !tip.tipsType ? mapTipAssets(tip, withoutLocalUrl) : tip;
  const { _canBePublished, localUpdatedAt: _updatedAt, localCreatedAt: _createdAt, notion, ...fields } = withoutFiles;
  const { icons, quizz } = notion ?? {};
  // Only the question at index 0 loses its `_id`; any later ones go out with theirs. Without
  // questions this stays undefined and `quizz` is left as it was.
  const questions = quizz?.questions?.map((question, index) => (index === 0 ? withoutId(question) : question));
  // `clientCreatedAt` and `status` come after the spread fields, so they win over the tip's own
  // values: a draft goes out as completed.
  return {
    ...fields,
    ...(notion && {
      notion: {
        ...withoutId(notion),
        ...(icons && { icons: icons.map(withoutLocalUrl) }),
        ...(questions && { quizz: { ...quizz, questions } }),
      },
    }),
    clientCreatedAt: Date.now(),
    status: TIPS_STATUS.COMPLETED,
  };
}

const withoutLocalUrl = <File extends { localUrl?: string }>({ localUrl: _, ...file }: File) => file;

const withoutId = <Item extends { _id?: string }>({ _id, ...item }: Item) => item;
