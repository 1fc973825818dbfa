/*
 * Wraps page content with buttons that toggle the store's full-screen flag and, on pages meant to
 * open in full screen, close the lesson. The wrapper ties rotation and the flag to its own
 * lifetime, while `Controls` reads the flag to choose labels, icons and what the back button does.
 * The flag lives in the store, so a change made elsewhere shows here too.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { type ReactNode, useEffect } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import { closeLesson } from '#/navigation/actions/lesson';
import { disableFullScreen, toggleFullScreen } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useAndroidBackHandler } from '#/views/components/hooks/useAndroidBackHandler';
import { lineIcon } from '#/views/components/icons/icon';
import { mutedText, white } from '#/views/components/theme/palette';
import { CollapseIcon, FullScreenIcon } from '../media/mediaIcons';
import { useFreeRotation } from '../media/orientation';
import { useFullScreenWhile } from '../media/useFullScreenWhile';

type Props = {
  children: ReactNode;
  /** Without it there are no buttons at all. */
  canGoOutOfFullScreen?: boolean;
  /**
   * Also keeps the Android back button from collapsing the page, since that handler checks it too.
   */
  disableFullScreenButton?: boolean;
  /** At the top, the buttons lie beneath the content. */
  controlBarPosition?: 'top' | 'bottom';
  /** Opens in full screen, with a button that closes the lesson. */
  shouldBeFullScreen?: boolean;
  closeButtonColor?: string;
  disableAnimation?: boolean;
};

export const BackIcon = lineIcon(ChevronLeft, { strokeWidth: 3 });

/** The frame of a page that may turn with the device and fill the screen. Both end with it. */
export function FullScreenContentWrapper({ children, controlBarPosition = 'bottom', ...props }: Props) {
  // The cleanup needs the flag as it stands at unmount, so it reads the store then. A selector
  // would render the wrapper again at each change.
  const store = useAppStore();
  useFreeRotation();
  useFullScreenWhile(Boolean(props.shouldBeFullScreen));
  useEffect(
    () => () => {
      // The check keeps an unmount from dispatching when full screen is already closed.
      if (getFullScreenOpen(store.getState())) store.dispatch(disableFullScreen());
    },
    [store],
  );

  const controls = props.canGoOutOfFullScreen && <Controls {...props} />;
  return (
    <View style={styles.page}>
      {controlBarPosition === 'top' && controls}
      {children}
      {controlBarPosition === 'bottom' && controls}
    </View>
  );
}

/**
 * Its hooks live only while the buttons do, so without `canGoOutOfFullScreen` this component
 * handles no back press.
 */
function Controls(props: Omit<Props, 'children'>) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(getFullScreenOpen);

  const toggle = () => {
    // Has to come before the dispatch, because `LayoutAnimation` applies to the next layout
    // change.
    if (!props.disableAnimation) LayoutAnimation.easeInEaseOut();
    dispatch(toggleFullScreen());
  };
  useAndroidBackHandler(() => {
    // The result tells whether the press was used up. On a page that is not in full screen it is
    // false, which leaves the press to other handlers.
    const collapses = isOpen && !props.disableFullScreenButton;
    if (collapses) toggle();
    return collapses;
  });

  return (
    <>
      {!props.disableFullScreenButton && (
        <RoundedButton
          text={t(`global-user:lesson.chapter.button.${isOpen ? 'collapse' : 'fullscreen'}`)}
          Icon={isOpen ? CollapseIcon : FullScreenIcon}
          bgColor={mutedText}
          textColor={white}
          btnStyle={styles.toggle}
          onPress={toggle}
        />
      )}
      {props.shouldBeFullScreen && isOpen && (
        <RoundedButton
          accessibilityLabel={t('global-user:close')}
          Icon={BackIcon}
          bgColor={props.closeButtonColor}
          textColor={white}
          btnStyle={styles.close}
          onPress={() => dispatch(closeLesson())}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', backgroundColor: white },
  toggle: { position: 'absolute', bottom: 12, left: 12, paddingHorizontal: 14 },
  close: { position: 'absolute', top: 6, left: 12, width: 36 },
});
