/*
 * Shows a three-dot button that opens a lesson's actions, either in a bottom sheet or in a
 * drop-down menu. One open flag drives both forms, and the button toggles it. In the menu form, a
 * press on the rest of the parent, a press outside it, the Android back button or a chosen action
 * closes the menu through the same close function.
 */
import Ellipsis from 'lucide-react-native/icons/ellipsis-vertical';
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useAndroidBackHandler } from '#/views/components/hooks/useAndroidBackHandler';
import { lineIcon } from '#/views/components/icons/icon';
import { hitslop } from '#/views/components/theme/accessibility';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey100, darkGrey300, white } from '#/views/components/theme/palette';
import { ClickOutsideView } from './ClickOutsideView';
import { LessonActionModal } from './LessonActionModal';
import { LessonActionsList } from './LessonActionsList';

type Props = {
  lesson: Lesson;
  design?: Design;
  /** A bottom sheet, in place of the menu that drops down over the button's parent. */
  useModal?: boolean;
  small?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  /**
   * When left out, the button has no background colour of its own, while a missing btnIconColor
   * falls back to grey.
   */
  btnColor?: string;
  btnIconColor?: string;
  btnIconStyle?: StyleProp<ViewStyle>;
};

const MoreIcon = lineIcon(Ellipsis, { strokeWidth: 3 });

export function LessonActionBtn(props: Props) {
  const { lesson, useModal: isSheet, small, containerStyle } = props;
  const t = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  // Shared by both forms. containerStyle lands on the button only for the sheet, since the menu
  // form puts it on the surrounding layer instead.
  const button = (
    <Touchable
      aria-label={t('global-user:showMore')}
      accessibilityHint={t('global-user:showMore')}
      aria-expanded={isOpen}
      hitSlop={hitslop}
      onPress={() => setIsOpen(!isOpen)}
      style={[styles.button, { backgroundColor: props.btnColor }, props.btnStyle, isSheet && containerStyle]}
    >
      <MoreIcon fill={props.btnIconColor ?? darkGrey300} style={[styles.icon, props.btnIconStyle]} />
    </Touchable>
  );

  if (isSheet) {
    return (
      <>
        {button}
        {isOpen && <LessonActionModal lesson={lesson} onClose={close} />}
      </>
    );
  }
  // The order of the children matters: the dismiss layer comes first and so lies beneath the
  // button and the menu, which still receive their own presses. Outside presses are watched only
  // while the menu is open.
  return (
    <ClickOutsideView
      onClickOutside={close}
      disableClickOutside={!isOpen}
      style={[StyleSheet.absoluteFill, styles.layer, containerStyle]}
    >
      {isOpen && <DismissLayer onDismiss={close} />}
      {button}
      {isOpen && (
        <LessonActionsList
          lesson={lesson}
          small={small}
          mainColor={props.design?.mainColor}
          onTypePress={close}
          style={[styles.menu, { minWidth: small ? 160 : 220 }]}
        />
      )}
    </ClickOutsideView>
  );
}

/**
 * Rendered only while the menu is open, which limits the back handler to that time.
 */
function DismissLayer({ onDismiss }: { onDismiss: () => void }) {
  const label = useTranslation()('global-user:showLess');
  // Returning true marks the back press as handled, so it closes the menu without also leaving the
  // screen.
  useAndroidBackHandler(() => {
    onDismiss();
    return true;
  });
  return (
    <Pressable
      role="button"
      aria-label={label}
      accessibilityHint={label}
      onPress={onDismiss}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * The layer fills the parent, and box-none lets presses through to the parent's content while the
 * menu is closed.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'flex-end', pointerEvents: 'box-none' },
  button: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center', borderRadius: 13 },
  icon: { width: 14, height: 14 },
  menu: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: darkGrey100,
    borderRadius: 6,
    backgroundColor: white,
    ...elevationStyles.lvl2,
  },
});
