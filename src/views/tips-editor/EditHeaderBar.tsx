/*
 * Provides the editor's header, with a cross, a title and a validating button, and that button on
 * its own for use elsewhere. The header only picks colours and passes presses on: saving and
 * leaving are up to the callbacks. The button remembers whether it has been disabled, which
 * decides if it pulses.
 */
import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/i18n/useTranslation';
import { goBack } from '#/navigation/navigationService';
import { getCustomAnimation } from '#/views/components/animation/customAnimations';
import { IconButton } from '#/views/components/buttons/IconButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { lineIcon } from '#/views/components/icons/icon';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { HeaderTitle } from '#/views/components/page/header/headerParts';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { bodyText, editorGrey, white } from '#/views/components/theme/palette';

type Props = {
  title?: string;
  /** For a screen on white. */
  lightMode?: boolean;
  /**
   * Left out, it means enabled, through the default in `ValidateButton`.
   */
  disableValidate?: boolean;
  onValidate: () => void;
  /** Without it, the cross goes back. */
  onClose?: () => void;
};

/** The header of the video editor's screens, whose work is kept only by its green button. */
export function EditHeaderBar({ title, lightMode, disableValidate, onValidate, onClose = goBack }: Props) {
  const t = useTranslation();
  // Shared by the cross and the title, to stand out against the bar's background.
  const color = lightMode ? bodyText : white;
  // The cross calls `onClose` through an arrow function, so the press event never reaches it or
  // `goBack` as an argument.
  return (
    <HeaderContainer style={[styles.bar, { backgroundColor: lightMode ? white : editorGrey }]}>
      <IconButton
        Icon={CloseIcon}
        accessibilityLabel={t('global-user:close')}
        fill={color}
        hitSlop={10}
        onPress={() => onClose()}
        iconStyle={styles.cross}
        style={styles.close}
      />
      <HeaderTitle title={title} style={[styles.title, { color }]} />
      <ValidateButton disabled={disableValidate} onPress={onValidate} />
    </HeaderContainer>
  );
}

/** It gives a short pulse when there is something to keep. */
export function ValidateButton({ disabled = false, onPress }: { disabled?: boolean; onPress: () => void }) {
  const t = useTranslation();
  // Becomes true the first time the button is disabled and is never reset. A button that is
  // enabled from the start therefore doesn't pulse on mounting.
  const [wasDisabled, setWasDisabled] = useState(disabled);
  // Setting state during render is allowed here because the condition turns false at once: React
  // renders again with true and stops.
  if (disabled && !wasDisabled) setWasDisabled(true);
  // Enabled at first gives 'none'. Disabled, then enabled again, gives the bounce. Going back to
  // 'none' while disabled is what lets the next enabling play it anew.
  const animationName = wasDisabled && !disabled ? getCustomAnimation('bouncy') : 'none';

  return (
    <Animated.View style={{ animationName, animationDuration: 1575 }}>
      <Touchable
        aria-label={t('global-user:validate')}
        activeOpacity={0.2}
        disabled={disabled}
        onPress={onPress}
        style={[styles.pill, disabled ? styles.pillOff : styles.pillOn]}
      >
        <CheckIcon fill={disabled ? OFF : white} style={styles.check} />
      </Touchable>
    </Animated.View>
  );
}

/**
 * These constants sit below the components that use them, which works because the components read
 * them at render, after the module has run.
 */
const CheckIcon = lineIcon(Check, { strokeWidth: 3 });
const ON = '#4DB133';
const OFF = '#AAAEB2';

/**
 * `pillOn` spreads `focusRingApart` last, so its keys win over those before it. The border is
 * present in both states and only changes colour, so its width doesn't shift the check.
 */
const styles = StyleSheet.create({
  bar: { justifyContent: 'space-between', paddingHorizontal: 16 },
  close: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 17, height: 17 },
  title: { marginHorizontal: 12, textAlign: 'left' },
  pill: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 14, borderWidth: 1, borderRadius: 18 },
  pillOn: { height: 36, borderColor: ON, backgroundColor: ON, ...focusRingApart },
  pillOff: { height: 35, borderColor: OFF, backgroundColor: 'transparent' },
  check: { width: 23, height: 23 },
});
