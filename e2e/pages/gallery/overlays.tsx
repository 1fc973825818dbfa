/*
 * Offers a button for each way of opening a modal, sheet, portal or toast. Local modals are
 * elements handed to show, while portals are dispatched to the store and drawn from there. Either
 * way the opener also supplies the callbacks, which record what happened and then take the overlay
 * down again, with a few deliberate exceptions. Toasts go through the toast service and need
 * neither path.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Category } from '#/models/categories/category';
import { PORTALS, type PortalType } from '#/models/portals/portals';
import { showPermissionModal } from '#/services/app-context/actions';
import { checkPermissions } from '#/services/permissions/permissions';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { defaultErrorToast, defaultSuccessToast, TOAST_TYPE, toast } from '#/services/toasts/toast';
import { FETCH_USER_CONFIG } from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import { getDispatch } from '#/store/store';
import { LESSON_SOCIAL_FILTERS_LIST } from '#/views/components/filters/socialFiltersData';
import { LabeledTextInput } from '#/views/components/form/LabeledTextInput';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { ChooseDeviceTypeModal } from '#/views/components/system-modals/ChooseDeviceTypeModal';
import { IdentityCheckModal } from '#/views/components/system-modals/IdentityCheckModal';
import { NeedLoginModal } from '#/views/components/system-modals/NeedLoginModal';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { STAR_SVG } from './displays';
import { Row, record, Section, say, Trigger } from './kit';

/**
 * Links are written on both sides: an id in _childIds needs the matching _parentIds entry, as with
 * "sales" and "advice". Keep the two in step when adding a category.
 */
const CATEGORIES: Category[] = [
  { _id: 'sales', name: say('Sales'), _childIds: ['welcome', 'advice'] },
  { _id: 'welcome', name: say('Welcoming a customer'), _parentIds: ['sales'] },
  { _id: 'advice', name: say('Giving advice'), _parentIds: ['sales'], svgIcon: STAR_SVG },
  { _id: 'safety', name: say('Safety'), _childIds: ['fire'] },
  { _id: 'fire', name: say('Fire'), _parentIds: ['safety'] },
];

/**
 * Builds small helpers first and then a table of openers from them. The helpers split by path: end
 * and closable serve portals, remove serves elements given to show.
 */
export function Overlays({ show }: { show: (modal: ReactNode) => void }) {
  // Needs the store to exist by the time this renders.
  const dispatch = getDispatch();
  // Closes a portal by its type alone, whatever its props were.
  const end = (type: PortalType, event: string) => {
    record(event);
    dispatch(hidePortal(type));
  };
  const closable = (type: PortalType) => ({ onClose: () => end(type, 'closed') });
  // Returns a handler instead of acting at once, so it can be passed straight to onClose or
  // onSwipeClose with its own event name.
  const remove = (event: string) => () => {
    record(event);
    show(null);
  };

  // Serves both question portals. The optional then runs after a confirmation, not after a close.
  const ask = (type: 'confirm-modal' | 'deletion-modal', text: string, position?: 'top', then?: () => void) => {
    const onConfirm = () => {
      // Has to come before then: a follow-up question may have the same type, and hiding by type
      // afterwards would close the new question instead of the old one.
      end(type, 'confirmed');
      then?.();
    };
    dispatch(showPortal(type, { ...closable(type), text: say(text), position, onConfirm }));
  };

  // Keys count from 1 as strings, so 15 gives "1" to "15", and the active "2" is the row "Store
  // 2". The length must be at least 2 for that row to exist.
  const choose = (length: number) =>
    dispatch(
      showPortal(PORTALS.ELEMENT_CHOOSER, {
        ...closable(PORTALS.ELEMENT_CHOOSER),
        data: Array.from({ length }, (_, index) => ({ key: `${index + 1}`, label: say(`Store ${index + 1}`) })),
        activeValue: '2',
        // The portal does not go away on choosing by itself here: end records, for instance,
        // "chose 7" and hides it.
        onChoose: ({ key }) => end(PORTALS.ELEMENT_CHOOSER, `chose ${key}`),
      }),
    );

  // The bottom position also gets full and a focused input. Done uses closeWithAnimation rather
  // than remove, which would drop the element at once.
  const frame = (position: 'center' | 'bottom') =>
    show(
      <SimpleModal
        label="Rename"
        position={position}
        full={position === 'bottom'}
        showCloseBtn
        onClose={remove('closed')}
      >
        {({ closeWithAnimation }) => (
          <View style={styles.form}>
            <SectionTitle title={say('Rename')} barColor="#3B3B8D" containerStyle={styles.title} />
            <LabeledTextInput label="New name" autoFocus={position === 'bottom'} />
            <Trigger text="Done" onPress={closeWithAnimation} />
          </View>
        )}
      </SimpleModal>,
    );

  // The keys are the button texts as well as the React keys, and the buttons appear in the order
  // written.
  const openers: Record<string, () => void> = {
    Modal: () => frame('center'),
    'Bottom modal': () => frame('bottom'),
    'Bottom sheet': () =>
      show(
        <BottomSheet label="Options" height={300} onSwipeClose={remove('swiped')} onOverlayPress={remove('closed')}>
          <View style={styles.sheet}>
            <SectionTitle title={say('Options')} barColor="#3B3B8D" />
            <Trigger text="Download" onPress={() => record('download')} />
          </View>
        </BottomSheet>,
      ),
    Confirmation: () => ask(PORTALS.CONFIRM_MODAL, 'Leave this capsule?', 'top'),
    Deletion: () => ask(PORTALS.DELETION_MODAL, 'Delete this tip?'),
    'Two questions': () =>
      ask(PORTALS.CONFIRM_MODAL, 'Start again?', undefined, () => ask(PORTALS.CONFIRM_MODAL, 'Really?')),
    'Forgetful opener': () =>
      dispatch(
        showPortal(PORTALS.DELETION_MODAL, {
          text: 'Nobody hides me',
          // Only records, unlike the handlers from closable: nothing in this opener hides the
          // portal, whether it is closed or confirmed.
          onClose: () => record('closed'),
          onConfirm() {},
        }),
      ),
    'Severe first': () => {
      // Puts two member configurations in the store before the member selection is opened, so that
      // there is something to choose between.
      const allConfigs = ['Dornel', 'Halden'].map((name) => ({ _id: name, _memberId: name }));
      dispatch({ type: resolve(FETCH_USER_CONFIG), payload: { allConfigs }, originalData: undefined });
      dispatch(showPortal(PORTALS.APP_MEMBER_SELECTION, closable(PORTALS.APP_MEMBER_SELECTION)));
      // Asked for while the member selection has not been hidden. StoredOverlay draws a single
      // portal, so getCurrentPortal decides which of the two is seen first.
      ask(PORTALS.CONFIRM_MODAL, 'Leave this capsule?');
    },
    'Short chooser': () => choose(15),
    'Long chooser': () => choose(5000),
    Categories: () =>
      dispatch(
        showPortal(PORTALS.CATEGORY_CHOOSER, {
          ...closable(PORTALS.CATEGORY_CHOOSER),
          categories: CATEGORIES,
          activeCategoryId: 'sales',
          // The choice can come without a category, and the log then reads "chose null".
          onChoose: (category) => end(PORTALS.CATEGORY_CHOOSER, `chose ${category?._id ?? null}`),
        }),
      ),
    Filters: () =>
      dispatch(
        showPortal(PORTALS.FILTERS_CHOOSER, {
          ...closable(PORTALS.FILTERS_CHOOSER),
          filterName: 'social',
          filters: { social: 'favorite' },
          activeFilters: LESSON_SOCIAL_FILTERS_LIST,
          onFilterChange: (value) => end(PORTALS.FILTERS_CHOOSER, `chose ${value}`),
          onReset: (name) => end(PORTALS.FILTERS_CHOOSER, `reset ${name}`),
        }),
      ),
    'Leave SCORM': () => dispatch(showPortal(PORTALS.SCORM_CLOSE_MODAL, closable(PORTALS.SCORM_CLOSE_MODAL))),
    // This portal takes its callback as onModalClose, so closable does not fit it.
    Waiting: () =>
      dispatch(showPortal(PORTALS.LOADING_MODAL, { onModalClose: () => end(PORTALS.LOADING_MODAL, 'closed') })),
    // The status arrives through a subscription, so the modal opens only once checkPermissions
    // emits. It is not a portal: it has its own flag in the store, which StoredOverlay looks at
    // first.
    Permissions: () => {
      const permissions = ['camera', 'microphone'] as const;
      const callbacks = { onValidate: () => record('granted'), onCancel: () => record('declined') };
      checkPermissions(permissions).subscribe((permissionsStatus) =>
        dispatch(showPermissionModal({ permissions, permissionsStatus, ...callbacks })),
      );
    },
    'Device type': () => show(<ChooseDeviceTypeModal />),
    'Identity check': () => show(<IdentityCheckModal />),
    'Time is up': () => show(<NeedLoginModal />),
  };

  return (
    <Section title="Overlays">
      <Row>
        {Object.entries(openers).map(([text, open]) => (
          <Trigger key={text} text={text} onPress={open} />
        ))}
      </Row>
    </Section>
  );
}

export function Toasts() {
  // The second toast has 1500 against 60,000 for its neighbours, so it expires between two that
  // stay, and the others have to close the gap.
  const raiseThree = () => {
    toast({ text: 'First', duration: 60_000 });
    toast({ text: 'Second', duration: 1500 });
    toast({ text: 'Third', duration: 60_000 });
  };
  // Buttons come from the values of TOAST_TYPE, so a new kind gets its own button without a change
  // here.
  return (
    <Section title="Toasts">
      <Row>
        {Object.values(TOAST_TYPE).map((type) => (
          <Trigger key={type} text={type} onPress={() => toast({ type, text: say(`A toast of the kind ${type}`) })} />
        ))}
        <Trigger text="Default error" onPress={() => defaultErrorToast()} />
        <Trigger
          text="Top right"
          onPress={() => defaultSuccessToast({ position: 'top', alignement: 'right', size: 'big' })}
        />
        <Trigger text="Three toasts" onPress={raiseThree} />
      </Row>
    </Section>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 }, title: { marginRight: 32 }, sheet: { gap: 16, padding: 16 } });
