import { finalize } from 'rxjs';
import type { Thunk } from '#/store/types';
import { fireAndForget } from '../request/fireAndForget';
import { sendWithPage } from '../request/send';
import { getSynchronisationActions } from './synchronisation';

/** Sent from here. What the loop is sending goes out again, since its requests end with the page. */
const underWay = new Set<unknown>();

/** For a page that is left and has stored nothing: what still waits would be lost, so it goes out at once. */
export const sendAllWithPage = (): Thunk => (dispatch) =>
  sendWithPage(() => {
    for (const { record, request } of dispatch(getSynchronisationActions()).flat()) {
      if (!record || underWay.has(record)) continue;
      underWay.add(record);
      fireAndForget(request.pipe(finalize(() => underWay.delete(record))));
    }
  });
