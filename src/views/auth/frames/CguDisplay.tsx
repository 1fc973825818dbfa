import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n/useTranslation';
import { Touchable } from '#/views/components/buttons/Touchable';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { Text } from '#/views/components/text/Text';
import { black, white } from '#/views/components/theme/palette';
import { Cgu } from '../terms/Cgu';

type Props = {
  logo?: ImageSourcePropType;
  mainColor?: string;
  backgroundImage?: ImageSourcePropType;
  textStyle?: StyleProp<TextStyle>;
};

/** The link to the terms, which opens them for reading over the screen. */
export function CguDisplay({ logo, mainColor, backgroundImage, textStyle }: Props) {
  const t = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => setIsOpen(!isOpen);
  return (
    <>
      <Touchable onPress={toggle} hitSlop={16}>
        <Text style={[styles.link, textStyle]}>{t('global-user:cguLink')}</Text>
      </Touchable>
      {isOpen && (
        <ModalWindow animationType="slide" onBack={toggle} label={t('global-user:cguLink')}>
          <WithinBars>
            <Cgu
              readonly
              cguAreAccepted
              hideLanguageSwitch
              appLogo={logo}
              mainColor={mainColor}
              backgroundImage={backgroundImage}
              onCguRefused={toggle}
            />
          </WithinBars>
        </ModalWindow>
      )}
    </>
  );
}

/** A window of the system reaches behind its bars. */
function WithinBars({ children }: { children: ReactNode }) {
  const { top, right, bottom, left } = useSafeAreaInsets();
  return (
    <View style={[styles.window, { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left }]}>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: white },
  content: { flex: 1 },
  link: { maxWidth: 200, fontSize: 12, textAlign: 'center', color: black },
});
