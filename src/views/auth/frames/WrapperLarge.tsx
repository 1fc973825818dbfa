import type { ReactNode } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import defaultLessonPicture from '#/assets/images/imagepardefault-lesson.webp';
import { isLandscape } from '#/models/app-context/screenClasses';
import { getWindowDimensions, isDesktop } from '#/models/app-context/screenSelectors';
import { lightbrighten } from '#/models/design/colors';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { useAppSelector } from '#/store/hooks';
import { CachedImage } from '#/views/components/images/CachedImage';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { kelvoraBlue500, white } from '#/views/components/theme/palette';
import { FrameBackButton } from './FrameBackButton';
import { LoginViewsLogo } from './LoginViewsLogo';
import { type FooterSwitches, WrapperFooter } from './WrapperFooter';

export type WrapperLargeProps = FooterSwitches & {
  children?: ReactNode;
  logo?: ImageSourcePropType;
  mainColor?: string;
  /** Only a picture with an address is drawn here. Any other is just passed on to the terms. */
  backgroundImage?: ImageSourcePropType;
  /** On a desktop, a side panel rather than a card. */
  useDesktopMode?: boolean;
  onGoBack?: () => void;
  showGoBackBtn?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  logoWrapperStyle?: StyleProp<ViewStyle>;
};

/** Of the highest form, an employee's, with its logo. */
const PANEL_CONTENT_HEIGHT = 650;

export function WrapperLarge(props: WrapperLargeProps) {
  const { logo, onGoBack, mainColor = kelvoraBlue500, showGoBackBtn = true, useDesktopMode = true } = props;
  const { backgroundImage } = props;
  const isSidePanel = useAppSelector(isDesktop) && useDesktopMode;
  const { height } = useAppSelector(getWindowDimensions);
  const isKeyboardShown = useKeyboardShown();
  const isCompact = isKeyboardShown && isLandscape();
  // A laptop's window needs the room for the buttons.
  const isLow = height < 750;
  const panelMargin = Math.min(150, (height - PANEL_CONTENT_HEIGHT) / 2);
  const backgroundUrl =
    typeof backgroundImage === 'object' && 'uri' in backgroundImage ? backgroundImage.uri : undefined;

  return (
    <View
      style={[
        styles.root,
        { backgroundColor: lightbrighten(mainColor) },
        isKeyboardShown && styles.fromTop,
        isSidePanel && styles.fromLeft,
        props.wrapperStyle,
      ]}
    >
      {!!backgroundUrl && <CachedImage url={backgroundUrl} style={StyleSheet.absoluteFill} />}
      <View
        style={[
          styles.box,
          isSidePanel ? [styles.sidePanel, { paddingVertical: panelMargin }] : styles.card,
          isLow && styles.low,
          isCompact && styles.fromTop,
        ]}
      >
        {!!logo && (
          <LoginViewsLogo
            logo={logo}
            smallSize={isCompact || isLow}
            logoStyle={[!isCompact && styles.logoZone, props.logoWrapperStyle]}
            smallLogoWrapper={[styles.compactLogoZone, props.logoWrapperStyle]}
          />
        )}
        {props.children}
        {showGoBackBtn && onGoBack && (
          <FrameBackButton onPress={onGoBack} color={white} backgroundColor={mainColor} inset={15} />
        )}
        <WrapperFooter
          mainColor={mainColor}
          backgroundImage={backgroundImage ?? defaultLessonPicture}
          displayCguLink={props.displayCguLink}
          showAppVersion={props.showAppVersion}
          displaySupportEmail={props.displaySupportEmail}
          containerStyle={styles.footer}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  fromTop: { justifyContent: 'flex-start' },
  fromLeft: { alignItems: 'flex-start' },
  box: { height: '100%', backgroundColor: white, ...createElevationStyle(3) },
  sidePanel: {
    width: '30%',
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 40,
  },
  card: {
    width: '100%',
    maxWidth: 470,
    maxHeight: 650,
    alignItems: 'center',
    paddingVertical: 30,
    paddingHorizontal: 20,
    borderRadius: 40,
  },
  low: { paddingVertical: 20 },
  logoZone: { marginBottom: 20 },
  compactLogoZone: { height: 80 },
  footer: { paddingVertical: 15, paddingHorizontal: 20 },
});
