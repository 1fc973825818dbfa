import { type ReactNode, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { canUseHover } from '#/views/components/theme/browserFlags';
import { darkGrey200 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  closeIconWrapperStyle?: StyleProp<ViewStyle>;
  closeIconStyle?: StyleProp<ViewStyle>;
};

/** A frame that the reader can dismiss, until the text is drawn anew. */
export function BlockEmbedWrapper({ children, containerStyle, closeIconWrapperStyle, closeIconStyle }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const [isDismissed, setIsDismissed] = useState(false);
  const [isCrossHidden, setIsCrossHidden] = useState(canUseHover);

  if (isDismissed) return null;
  return (
    <View
      style={[styles.row, containerStyle]}
      onPointerEnter={() => setIsCrossHidden(false)}
      onPointerLeave={() => setIsCrossHidden(canUseHover)}
    >
      <View style={[styles.bar, { borderColor: mainColor || darkGrey200 }]} />
      <View style={styles.content}>{children}</View>
      <Touchable
        aria-label={t('global-user:close')}
        hitSlop={10}
        disabled={isCrossHidden}
        onPress={() => setIsDismissed(true)}
        style={[styles.crossBox, closeIconWrapperStyle]}
      >
        {!isCrossHidden && <CloseIcon fill={darkGrey200} style={[styles.cross, closeIconStyle]} />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  bar: { borderWidth: 2, borderRadius: 10, marginVertical: 5 },
  content: { flexShrink: 1, width: '100%', paddingLeft: Platform.select({ web: 15, default: 8 }) },
  crossBox: { width: 20, height: 20 },
  cross: { width: 10, height: 10, top: 10, left: 10 },
});
