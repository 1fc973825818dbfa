import { ScrollView, StyleSheet, View } from 'react-native';
import { getFrozenOrWindowDimensions } from '#/models/app-context/screenSelectors';
import { getTipContent, getTipTitle } from '#/models/tips/tipContent';
import { useAppSelector } from '#/store/hooks';
import { black, white } from '#/views/components/theme/palette';
import { TitleBand } from '../frame/TitleBand';
import { MarkdownRenderer } from '../markdown/MarkdownRenderer';
import { TipVideo, type TipVideoProps } from './TipVideo';

/** Stands above the page: below it, a low window shows the whole video. */
const HEADER = 50;

/** A video tip, above its title and text. */
export function TipVideoPage(props: TipVideoProps) {
  const { tip, design, isVisible = true } = props;
  const { height } = useAppSelector(getFrozenOrWindowDimensions);
  return (
    <ScrollView bounces={false} style={styles.page}>
      <View style={styles.band}>
        <View style={[styles.box, { maxWidth: Math.min(560, height - HEADER) }]}>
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
  box: { width: '100%' },
  text: { padding: 15 },
});
