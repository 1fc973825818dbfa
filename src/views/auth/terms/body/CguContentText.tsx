import { useRef } from 'react';
import { Platform, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { TextInput } from '#/views/components/form/TextInput';
import { Text } from '#/views/components/text/Text';
import { darkBlue500 } from '#/views/components/theme/palette';

type Props = {
  cguContent: string;
  small?: boolean;
  readonly?: boolean;
  scrollWrapperStyle?: StyleProp<ViewStyle>;
  setHasScrolledToBottom: (hasScrolled: boolean) => void;
};

/** How near to the end counts as the end. */
const END_MARGIN = 20;

/** The text of the terms. It counts as read once it has been scrolled to its end, or at once when it fits its box. */
export function CguContentText({ cguContent, small, readonly, scrollWrapperStyle, setHasScrolledToBottom }: Props) {
  const t = useTranslation();
  const limit = small ? 190 : 240;
  const contentHeight = useRef(0);

  const onContentHeight = (height: number, boxHeight: number) => {
    if (height === contentHeight.current) return;
    contentHeight.current = height;
    setHasScrolledToBottom(height <= boxHeight);
  };
  const onScrolledTo = (bottom: number) => {
    if (bottom >= contentHeight.current - END_MARGIN) setHasScrolledToBottom(true);
  };

  // On ios a very long text is drawn reliably only in a text field.
  if (Platform.OS === 'ios') {
    const readonlyHeight = small ? 300 : 400;
    const height = readonly ? readonlyHeight : limit;
    return (
      <TextInput
        multiline
        editable={false}
        allowFontScaling={false}
        value={cguContent}
        style={[styles.text, { height }]}
        onContentSizeChange={({ nativeEvent }) => onContentHeight(nativeEvent.contentSize.height, height)}
        onScroll={({ nativeEvent }) => onScrolledTo(height + nativeEvent.contentOffset.y)}
      />
    );
  }

  // A text that fits a taller box could never be scrolled to its end.
  const givenHeight = StyleSheet.flatten(scrollWrapperStyle)?.height;
  const boxHeight = typeof givenHeight === 'number' ? givenHeight : limit;
  return (
    <ScrollView
      role="region"
      aria-label={t('global-user:login.terms.title')}
      tabIndex={0}
      bounces={false}
      nestedScrollEnabled
      scrollEventThrottle={16}
      style={[styles.scroller, { height: limit }, scrollWrapperStyle]}
      onContentSizeChange={(_width, height) => onContentHeight(height, boxHeight)}
      onScroll={({ nativeEvent }) => onScrolledTo(nativeEvent.layoutMeasurement.height + nativeEvent.contentOffset.y)}
    >
      <Text style={styles.text}>{cguContent}</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0, flexShrink: 0 },
  text: { padding: 15, fontSize: 14, lineHeight: 20, color: darkBlue500 },
});
