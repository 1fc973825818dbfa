import { ScrollView, StyleSheet, View } from 'react-native';
import { getTipContent, getTipTitle } from '#/models/tips/tipContent';
import { black, white } from '#/views/components/theme/palette';
import { TitleBand } from '../frame/TitleBand';
import { MarkdownRenderer } from '../markdown/MarkdownRenderer';
import { TipVideo, type TipVideoProps } from './TipVideo';

/** A video tip, above its title and text. */
export function TipVideoPage(props: TipVideoProps) {
  const { tip, design, isVisible = true } = props;
  return (
    <ScrollView bounces={false} style={styles.page}>
      <View style={styles.band}>
        <View style={styles.box}>
          <TipVideo {...props} />
        </View>
      </View>
      <TitleBand title={getTipTitle(tip)} color={design.mainColor} />
      <View style={styles.text}>
        <MarkdownRenderer design={design} text={getTipContent(tip)} fontSize={15} isActive={isVisible} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: white },
  band: { width: '100%', alignItems: 'center', backgroundColor: black },
  box: { width: '100%', maxWidth: 560 },
  text: { padding: 15 },
});
