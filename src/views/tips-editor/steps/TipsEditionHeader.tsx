/*
 * Runs the top bar of the editor: the way out or the menu on the left, the breadcrumb in the
 * middle, and the button to the next step or to publication on the right. The tip comes from the
 * store and the step from the props; the state held here is whether the menu and the publish modal
 * are open. Presses in the bar end the typing first and act second, so that a field can still
 * write its last words.
 */
import LogOut from 'lucide-react-native/icons/log-out';
import Menu from 'lucide-react-native/icons/menu';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { tipCanBePublished } from '#/models/tips/editing/publication';
import { useAppSelector } from '#/store/hooks';
import { IconButton } from '#/views/components/buttons/IconButton';
import { lineIcon } from '#/views/components/icons/icon';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipsPublishModal } from '../publish/TipsPublishModal';
import { leaveToSourcePage } from '../sourcePage';
import { TipsUploadBanner } from '../uploads/TipsUploadBanner';
import type { StepName, TipsEditionStep } from './steps';
import { TipsEditionBreadcrumb } from './TipsEditionBreadcrumb';
import { TipsEditionPopupMenu } from './TipsEditionPopupMenu';
import { WayOnButton } from './WayOnButton';

type Props = {
  steps: readonly TipsEditionStep[];
  stepName: StepName;
  /** Where the editor was opened from, if it leads back there. */
  sourcePage?: string;
  tipsCid?: string;
  onStepPress: (stepName: StepName) => void;
};

/**
 * Drawn mirrored through styles.exit, so that its arrow points to the left.
 */
const ExitIcon = lineIcon(LogOut);
const MenuIcon = lineIcon(Menu);

export function TipsEditionHeader({ steps, stepName, sourcePage, tipsCid, onStepPress }: Props) {
  const t = useTranslation();
  const design = useDesign();
  const tip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Records the wish to publish. The check below takes it back during render if the tip can't be
  // published, so the modal does not open on its own when the tip becomes complete again.
  const [isPublishing, setIsPublishing] = useState(false);

  // An unknown name gives -1: the next step is then steps[0], and the button stays disabled
  // because there is no steps[-1] to validate.
  const position = steps.findIndex((step) => step.stepName === stepName);
  // Undefined on the last step: at position 2 of three steps there is no steps[3], and the button
  // publishes instead of leading on.
  const nextStep = steps[position + 1];
  // Going on needs the current step alone to be complete, while publishing puts the whole tip to
  // the test.
  const canPublish = !nextStep && tipCanBePublished(tip);
  // The browser has gone back a step, or the last words have emptied a field.
  if (isPublishing && !canPublish) setIsPublishing(false);

  // A field writes what it holds when it loses the focus.
  const afterTyping = (then: () => void) => () => {
    Keyboard.dismiss();
    then();
  };

  // A failure of the portal resets isPublishing, so that a later press can try again.
  return (
    <>
      <HeaderContainer style={styles.bar}>
        <View style={styles.left}>
          <IconButton
            Icon={sourcePage ? ExitIcon : MenuIcon}
            accessibilityLabel={t(sourcePage ? 'global-user:tipsEdit.popupMenu.quitTips' : 'global-user:seeMore')}
            fill={design.mainColor}
            onPress={afterTyping(() => (sourcePage ? leaveToSourcePage(sourcePage) : setIsMenuOpen(true)))}
            iconStyle={sourcePage && styles.exit}
            style={styles.leftButton}
          />
        </View>
        <TipsEditionBreadcrumb
          tip={tip}
          steps={steps}
          actualStepName={stepName}
          onStepPress={(name) => afterTyping(() => onStepPress(name))()}
        />
        <View style={styles.right}>
          <WayOnButton
            key={stepName}
            design={design}
            isLastStep={!nextStep}
            disabled={nextStep ? !steps[position]?.validator(tip) : !canPublish}
            onPress={afterTyping(() => (nextStep ? onStepPress(nextStep.stepName) : setIsPublishing(true)))}
          />
        </View>
      </HeaderContainer>
      {tip && <TipsUploadBanner currentTip={tip} hasText />}
      {tip && isPublishing && (
        <LoggedPortal name={`publish-modal-${tip.cid}`} onFailure={() => setIsPublishing(false)}>
          <TipsPublishModal
            currentTip={tip}
            design={design}
            sourcePage={sourcePage}
            onClose={() => setIsPublishing(false)}
          />
        </LoggedPortal>
      )}
      {isMenuOpen && <TipsEditionPopupMenu design={design} onClose={() => setIsMenuOpen(false)} />}
    </>
  );
}

/**
 * The equal flex of both sides keeps the breadcrumb in the middle, whatever the width of the
 * buttons.
 */
const styles = StyleSheet.create({
  bar: { gap: 6, paddingHorizontal: 8 },
  left: { flex: 1, alignItems: 'flex-start' },
  leftButton: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  exit: { transform: [{ scaleX: -1 }] },
  right: { flex: 1, alignItems: 'flex-end' },
});
