import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { CheckBox } from '#/views/components/form/CheckBox';
import { ClickableUrlComponent } from '../../links/ClickableUrlComponent';

type Props = {
  url: string;
  text: string;
  /** The part of `text` that opens the document. */
  clickableText: string;
  color?: string;
  isChecked?: boolean;
  onCheck?: () => void;
  /** Shows the link alone. */
  isReadOnly?: boolean;
};

export function CguAcceptRow({ url, text, clickableText, color, isChecked, onCheck, isReadOnly }: Props) {
  if (isReadOnly) {
    return (
      <View style={[styles.row, styles.centred]}>
        <ClickableUrlComponent url={url} clickableText={clickableText} />
      </View>
    );
  }
  return (
    // The whole row takes a finger. A keyboard and a screen reader meet the box and the link, one after the other.
    <Pressable accessible={false} tabIndex={-1} onPress={onCheck} style={styles.row}>
      <CheckBox
        accessibilityLabel={text}
        fill={color}
        isChecked={isChecked}
        onCheck={() => onCheck?.()}
        wrapperStyle={styles.box}
        iconStyle={styles.boxIcon}
      />
      <ClickableUrlComponent url={url} text={text} clickableText={clickableText} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 36 },
  centred: { justifyContent: 'center' },
  box: { paddingHorizontal: 10, paddingVertical: Platform.select({ web: 6, default: 10 }) },
  boxIcon: { width: 20, height: 20 },
});
