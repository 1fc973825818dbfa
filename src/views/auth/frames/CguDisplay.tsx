import { useState } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Touchable } from '#/views/components/buttons/Touchable';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';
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
          <Cgu
            readonly
            cguAreAccepted
            hideLanguageSwitch
            appLogo={logo}
            mainColor={mainColor}
            backgroundImage={backgroundImage}
            onCguRefused={toggle}
          />
        </ModalWindow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  link: { maxWidth: 200, fontSize: 12, textAlign: 'center', color: black },
});
