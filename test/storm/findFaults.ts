import { isDeepEqual } from '#/models/helpers/mergeDeep';
import type { RootState } from '#/store/types';
import type { Database } from '#dev-server/kit/database';
import type { Kind, Ledger } from './kind';

/** A line for each record of the kind that is not where it belongs, as it should be, and once. */
export function findFaults(kind: Kind, ledger: Ledger, db: Database, state: RootState) {
  const made = ledger.of(kind);
  const onServer = kind.onServer(db, [...made.keys()]);
  const inOutbox = kind.inOutbox(state);
  const keys = new Set([...made.keys(), ...onServer.map(([key]) => key), ...inOutbox]);

  const faults = [...keys].flatMap((key) => {
    const { form, isRefused } = made.get(key) ?? {};
    const due = { onServer: form && !isRefused ? [form] : [], inOutbox: isRefused ? 1 : 0 };
    const found = {
      onServer: onServer.filter(([stored]) => stored === key).map(([, storedForm]) => storedForm),
      inOutbox: inOutbox.filter((waiting) => waiting === key).length,
    };
    return isDeepEqual(found, due) ? [] : [`${key} is ${JSON.stringify(found)}, not ${JSON.stringify(due)}`];
  });
  return onServer.length > 0 ? faults : [...faults, 'the server has none'];
}
