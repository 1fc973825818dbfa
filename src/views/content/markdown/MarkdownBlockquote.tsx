import Quote from 'lucide-react-native/icons/quote';
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';

const QuoteIcon = lineIcon(Quote, { solid: true, strokeWidth: 1 });

export function MarkdownBlockquote({ children }: { children?: ReactNode }) {
  const { mainColor } = useDesign();
  if (Children.toArray(children).length === 0) return null;
  return (
    <View style={styles.quote}>
      <QuoteIcon fill={mainColor} style={[styles.mark, styles.opening]} />
      <View style={styles.content}>
        {Children.map(children, (child) =>
          typeof child === 'string' ? <Text style={styles.bareText}>{child}</Text> : child,
        )}
      </View>
      <QuoteIcon fill={mainColor} style={[styles.mark, styles.closing]} />
    </View>
  );
}

const styles = StyleSheet.create({
  quote: { flexDirection: 'row', gap: 8, marginHorizontal: 5, marginVertical: 10 },
  mark: { width: 15, height: 15 },
  opening: { transform: [{ rotate: '180deg' }] },
  closing: { alignSelf: 'flex-end' },
  // However deep it stands, a word keeps its line.
  content: { flex: 1, minWidth: 100 },
  bareText: { fontSize: 20, fontWeight: 'bold' },
});
