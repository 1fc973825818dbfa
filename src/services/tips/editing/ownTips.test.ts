import { waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { getCurrentEditedTip, getDraftTipsList } from '#/models/tips/editing/editList';
import { type TipName, tipCidOf, tips } from '#dev-server/seed/tips';
import { startSignedInApp } from '#test/testApp';
import { fetchEditTips } from './actions';
import { deleteDrafts } from './deleteDrafts';
import { fetchTipToEdit } from './fetchTipToEdit';
import { editLocalTip } from './localActions';

test.each<[TipName, string, boolean]>([
  ['greeting', 'own', true],
  ['invoices', 'own, and not online', true],
  ['silence', "colleague's", false],
])('a link to the tip "%s" (%s) lets it be edited: %s', async (name, _, canBeEdited) => {
  const { store } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchTipToEdit(tipCidOf(name))));
  expect(getCurrentEditedTip(store.getState(), tipCidOf(name)) !== undefined).toBe(canBeEdited);
});

test('deleted drafts are gone for good, changed on the device or not', async () => {
  const { store, server } = await startSignedInApp();
  const fetchDrafts = async () => {
    await lastValueFrom(store.dispatch(fetchEditTips()));
    return getDraftTipsList(store.getState());
  };
  const [changed, untouched, ...others] = await fetchDrafts();
  store.dispatch(editLocalTip(changed!.cid, (tip) => ({ ...tip, notion: { name: 'Changed' } })));

  const deleted = [changed!, untouched!];
  store.dispatch(deleteDrafts(deleted));
  await waitFor(() => expect(deleted.every(({ cid }) => tips(server.db).get(cid)?.isDeleted)).toBe(true));
  expect(await fetchDrafts()).toEqual(others);
});
