import type { ReactNode, Ref } from 'react';
import { Animated, StyleSheet, type TextInputProps, View } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { TextInput } from '#/views/components/form/TextInput';
import { veil60, white } from '#/views/components/theme/palette';

export type UnderlinedFieldProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** Stands at the end of the line. */
  accessory?: ReactNode;
  onFocusChange?: (isFocused: boolean) => void;
};

/** White text on a line that lights up, from its middle, while the field has the focus. */
export function UnderlinedField({ accessory, onFocusChange, ...input }: UnderlinedFieldProps) {
  const light = useAnimationValue(0);
  const setFocused = (isFocused: boolean) => {
    Animated.timing(light, { toValue: isFocused ? 1 : 0, duration: 200, useNativeDriver: NATIVE_DRIVER }).start();
    onFocusChange?.(isFocused);
  };
  return (
    <View>
      <View style={styles.row}>
        <TextInput
          allowFontScaling={false}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          blurOnSubmit={false}
          selectionColor={veil60}
          placeholderTextColor={white}
          underlineColorAndroid="transparent"
          {...input}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.input}
        />
        {accessory}
      </View>
      <View style={styles.line}>
        <Animated.View style={[styles.light, { transform: [{ scaleX: light }] }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 40 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    padding: 0,
    fontSize: 18,
    color: white,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  line: { height: 2, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  light: { flex: 1, backgroundColor: white },
});
