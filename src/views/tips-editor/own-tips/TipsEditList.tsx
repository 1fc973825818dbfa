/*
 * Shows the member's own tips and switches between browsing them and selecting drafts to delete.
 * Tips come from the store, are narrowed by the chosen type, and go to the section list, while a
 * fetch runs through `useLoad`. The edit flag decides which header is shown, what a press on a tip
 * does, and whether the bottom bar or the creation button appears. The selection is kept as `cid`s
 * and matched against the current drafts on each render, so the count, the ticks and the deletion
 * share one source.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { PORTALS } from '#/models/portals/portals';
import { getDraftTipsList, getEditTipList } from '#/models/tips/editing/editList';
import { filterTipsByType } from '#/models/tips/lists/tipFilters';
import { canUserPostTipsType } from '#/models/tips/postingRights';
import type { Tip } from '#/models/tips/tip';
import { TIPS_TYPE, type TipsType } from '#/models/tips/tipsEnums';
import { goToEditTips } from '#/navigation/actions/tipsEditor';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { fetchEditTips } from '#/services/tips/editing/actions';
import { deleteDrafts } from '#/services/tips/editing/deleteDrafts';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { CreateTipActionButton } from '../creation-menu/CreateTipActionButton';
import { TipsEditBottomBar } from './TipsEditBottomBar';
import { TipsEditListHeader } from './TipsEditListHeader';
import { TipsEditSectionList } from './TipsEditSectionList';
import { TipsEditSelectionHeader } from './TipsEditSelectionHeader';

/**
 * On the web the list opens on `INFORMATION` instead of all types, and the text for an empty list
 * can differ.
 */
const IS_WEB = Platform.OS === 'web';

/**
 * One shared empty set serves as the initial and the cleared selection. It is typed read-only
 * because changing it in place would alter both.
 */
const NOTHING: ReadonlySet<string> = new Set();

/** Everything that the member has written, by its state. Drafts can be deleted, several at a time. */
export function TipsEditList() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const isFocused = useIsFocused();
  const showMenuButton = useShowMenuButton();
  const [isInEditMode, setIsInEditMode] = useState(false);
  // The raw choice, which may still name drafts that have since gone or been filtered out. Read
  // `selection` instead when showing or acting on it.
  const [chosen, setChosen] = useState(NOTHING);
  const [type, setType] = useState<TipsType | undefined>(IS_WEB ? TIPS_TYPE.INFORMATION : undefined);

  // An undefined `type` stands for all types. The drafts below get the same filter, so selecting
  // all takes only the drafts of the type on view.
  const tips = filterTipsByType(useAppSelector(getEditTipList), type);
  const drafts = filterTipsByType(useAppSelector(getDraftTipsList), type);
  const load = useLoad('own tips', () => dispatch(fetchEditTips()));
  const hasTips = tips.length > 0;
  // Intersects the choice with the drafts that exist now. If `chosen` holds a and b while the
  // drafts are b and c, only b is selected, counted and deleted.
  const selectedDrafts = drafts.filter(({ cid }) => chosen.has(cid));
  const selection = cidsOf(selectedDrafts);

  // Clears the choice along with the mode, so the next selection starts empty. Leaving out the
  // second step would bring the old ticks back.
  const endEdition = () => {
    setIsInEditMode(false);
    setChosen(NOTHING);
  };
  const toggle = ({ cid }: Tip) => {
    // Copies `selection` rather than `chosen`, which drops stale `cid`s at the same time. A new
    // set is also needed for React to notice the change.
    const next = new Set(selection);
    // `delete` returns true when the item was there, so one call both tests and removes. With a
    // and b selected, toggling b leaves a, and toggling it again adds b back.
    if (!next.delete(cid)) next.add(cid);
    setChosen(next);
  };
  // Opens the confirmation and deletes nothing itself. The bottom bar receives this function only
  // while at least one draft is selected.
  const askToDelete = () => {
    const hide = () => dispatch(hidePortal(PORTALS.DELETION_MODAL));
    dispatch(
      showPortal(PORTALS.DELETION_MODAL, {
        position: 'bottom',
        text: t('global-user:tipsEdit.list.suppressionModal'),
        confirmBtnText: t('global-user:validate'),
        onClose: hide,
        // `selectedDrafts` was captured when the dialog was opened, so clearing the selection in
        // `endEdition` does not empty the list handed to `deleteDrafts`. Drafts chosen after that
        // moment would not be included.
        onConfirm: () => {
          hide();
          endEdition();
          dispatch(deleteDrafts(selectedDrafts));
        },
      }),
    );
  };

  // Loading and failure are shown only while there are no tips to display; tips already in the
  // store stay visible during a fetch. Selecting all is switched off once the sizes match, for
  // instance 3 of 3, and also at 0 of 0. The creation button waits for focus, and on an empty list
  // for the end of loading.
  return (
    <View style={styles.page}>
      {isInEditMode ? (
        <TipsEditSelectionHeader selectedItems={selection} onClosePress={endEdition} />
      ) : (
        <TipsEditListHeader
          design={design}
          selectedType={type}
          onTypePress={setType}
          onEditPress={() => setIsInEditMode(true)}
          showEditButton={drafts.length > 0}
          showMenuButton={showMenuButton}
        />
      )}
      <DesktopLayout contentContainerStyle={styles.column}>
        {hasTips ? (
          <TipsEditSectionList
            tips={tips}
            isInEditMode={isInEditMode}
            selectedItems={selection}
            onItemPress={(tip) => (isInEditMode ? toggle(tip) : dispatch(goToEditTips({ tipsCid: tip.cid })))}
            onItemLongPress={(tip) => {
              // A long press enters selection with that draft already ticked. Outside edit mode
              // the choice is empty, so it becomes the only one; during selection a long press
              // toggles just as a press does. React applies both updates in one render.
              setIsInEditMode(true);
              toggle(tip);
            }}
            contentContainerStyle={styles.roomForButton}
          />
        ) : (
          <View style={styles.center}>
            {load.isLoading && <GridSpinner size={60} color={design.mainColor} />}
            {load.hasFailed && <LoadFailure onRetry={load.retry} />}
            {!load.isLoading && !load.hasFailed && <FirstTipText />}
          </View>
        )}
      </DesktopLayout>
      {isInEditMode && (
        <TipsEditBottomBar
          design={design}
          onDeletePress={selection.size > 0 ? askToDelete : undefined}
          onSelectAllPress={selection.size === drafts.length ? undefined : () => setChosen(cidsOf(drafts))}
        />
      )}
      {!isInEditMode && isFocused && (hasTips || !load.isLoading) && <CreateTipActionButton design={design} />}
    </View>
  );
}

/**
 * Duplicates collapse in the set, so comparing its size with `drafts.length` relies on each draft
 * having its own `cid`.
 */
const cidsOf = (tips: readonly Tip[]): ReadonlySet<string> => new Set(tips.map(({ cid }) => cid));

function FirstTipText() {
  const t = useTranslation();
  // Only matters on the web, where a member who may not post this type is pointed to the mobile
  // app. Elsewhere the ordinary text is shown whatever the right.
  const canWrite = useAppSelector((state) => canUserPostTipsType({ state, tipsType: TIPS_TYPE.INFORMATION }));
  return (
    <Text style={styles.text}>
      {t(
        IS_WEB && !canWrite
          ? 'global-user:tipsEdit.list.createFirstTipsInMobile'
          : 'global-user:tipsEdit.list.createFirstTips',
      )}
    </Text>
  );
}

/**
 * `roomForButton` keeps 80 free at the end of the list, so the last tip can be scrolled clear of
 * the creation button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  column: { backgroundColor: white },
  roomForButton: { paddingBottom: 80 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: bodyText },
});
