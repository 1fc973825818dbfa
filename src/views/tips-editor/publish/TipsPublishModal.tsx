/*
 * Shows the last step before a tip is published: an optional choice of group, a button that asks
 * for publication and one that just leaves. Rights, the proposed group and the need for validation
 * are read from the store by the kind of tip or the tip itself. A chosen group is dispatched as
 * the tip's audience rather than kept here, and publishing sends the group that the selector then
 * proposes. Both ways out close the modal before they navigate.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { getProposedGroup } from '#/models/tips/editing/audience';
import {
  canUserPostParticularTipsInMasterFeed,
  getFeedUserGroupsWhereUserCanPostParticularTips,
  tipsRequireValidation,
} from '#/models/tips/postingRights';
import type { Tip } from '#/models/tips/tip';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import { goToDrawerTipsEditListPage } from '#/navigation/actions/drawer';
import { askForPublication, setTipAudience } from '#/services/tips/editing/publishing';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { CloseButton } from '#/views/components/buttons/CloseButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { Text } from '#/views/components/text/Text';
import { approvalColor, bodyText, white } from '#/views/components/theme/palette';
import { GroupChooserButton } from '#/views/feed/communities/GroupChooserButton';
import { leaveToSourcePage } from '../sourcePage';
import { TipsPublishAnimation } from './TipsPublishAnimation';

/**
 * Without a sourcePage, publishing ends on the list of edited tips, as saving and quitting does.
 * onClose also serves the back action and the cross.
 */
type Props = { currentTip: Tip; design: Design; sourcePage?: string; onClose: () => void };

export function TipsPublishModal({ currentTip, design, sourcePage, onClose }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // The default applies when the tip has no type at all. The three selectors on posting rights
  // below depend on it.
  const { cid, tipsType = TIPS_TYPE.TIPS } = currentTip;
  const groups = useAppSelector((state) => getFeedUserGroupsWhereUserCanPostParticularTips(state, tipsType));
  const canPostInMainFeed = useAppSelector((state) => canUserPostParticularTipsInMasterFeed(state, tipsType));
  const needsValidation = useAppSelector((state) => tipsRequireValidation(state, tipsType));
  // May be absent, in which case publication is asked for without a group id.
  const group = useAppSelector((state) => getProposedGroup(state, currentTip));
  // On a low screen the animation is dropped to save height. The title then moves up beside the
  // close cross and gets side margins to keep clear of it.
  const isLow = useAppSelector(isLowScreen);
  // The selector gives an object keyed by group, while the chooser wants a list. With no groups in
  // it, the whole section is left out. Where the user can't post in the main feed, the chooser is
  // told not to let the group be removed.
  const groupList = Object.values(groups);
  const title = t('global-user:tipsEdit.publishModal.hourraText');

  // Used whether or not the tip needs validation, which here changes just the button's text and
  // colour. Navigation follows at once, without waiting for the outcome of the request.
  const publish = () => {
    onClose();
    dispatch(askForPublication(cid, group?._id));
    if (sourcePage) leaveToSourcePage(sourcePage);
    else dispatch(goToDrawerTipsEditListPage());
  };
  // Dispatches no save of its own: a group chosen in the modal was already dispatched when it was
  // picked.
  const saveAndQuit = () => {
    onClose();
    dispatch(goToDrawerTipsEditListPage());
  };

  return (
    <ModalLayer label={title} onBack={onClose} style={styles.layer}>
      <Backdrop style={styles.backdrop} />
      <View style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          {!isLow && (
            <View style={styles.stage}>
              <TipsPublishAnimation color={design.mainColor} />
            </View>
          )}
          <Text role="heading" style={[styles.title, isLow && styles.besideCross]}>
            {title}
          </Text>
          {groupList.length > 0 && (
            <>
              <Text style={styles.text}>{t('global-user:tipsEdit.publishModal.selectGroup')}</Text>
              <GroupChooserButton
                filterKey={FILTER_KEYS.FEED}
                groups={groupList}
                selectedGroup={group}
                disableGroupRemoval={!canPostInMainFeed}
                onChange={(groupId) => dispatch(setTipAudience(cid, groupId))}
                reverseColor
                style={[styles.group, { borderColor: design.mainColor }]}
              />
            </>
          )}
          <RoundedButton
            text={t(
              needsValidation
                ? 'global-user:tipsEdit.publishModal.needValidationBtn'
                : 'global-user:tipsEdit.publishModal.dontNeedValidationBtn',
            )}
            bgColor={needsValidation ? '#F5A623' : approvalColor}
            textColor={white}
            onPress={publish}
            btnStyle={styles.button}
          />
          <RoundedButton
            look="primary"
            text={t('global-user:saveAndQuit')}
            onPress={saveAndQuit}
            btnStyle={styles.button}
          />
        </ScrollView>
        <CloseButton design={design} onPress={onClose} style={styles.close} />
      </View>
    </ModalLayer>
  );
}

/**
 * The card takes 92% of the width up to 340: a 360 wide screen gives about 331, a 400 wide one
 * stops at 340. It may shrink in height, so that its content scrolls on short screens. The stage's
 * top margin of -24 cancels the content's padding and lets the confetti reach the upper edge. The
 * cross lies outside the scroll view and stays in place while the content moves.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
  backdrop: { backgroundColor: 'rgba(63,63,63,0.91)' },
  card: { width: '92%', maxWidth: 340, flexShrink: 1, borderRadius: 8, backgroundColor: white },
  content: { alignItems: 'center', gap: 14, paddingHorizontal: 20, paddingVertical: 24 },
  stage: { width: '100%', height: 200, marginTop: -24 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  besideCross: { marginHorizontal: 28 },
  text: { fontSize: 15, textAlign: 'center', color: bodyText },
  group: { borderWidth: 1 },
  button: { width: '100%' },
  close: { position: 'absolute', top: 0, right: 0 },
});
