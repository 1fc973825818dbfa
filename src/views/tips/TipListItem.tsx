import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Tip } from '#/models/tips/tip';
import { Placeholder } from '#/views/components/Placeholder';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';

type Props = { tip: Tip; isEmbeddedItem?: boolean; style?: StyleProp<ViewStyle> };

export function TipListItem({ isEmbeddedItem, style }: Props) {
  return (
    <View style={[{ borderRadius: 5, backgroundColor: white }, isEmbeddedItem && elevationStyles.lvl2, style]}>
      <Placeholder feature="Tip" />
    </View>
  );
}
