import type { StyleProp, ViewStyle } from 'react-native';
import type { Tip } from '#/models/tips/tip';

type Props = { currentTip: Tip; hasText?: boolean; style?: StyleProp<ViewStyle> };

/** Placeholder: it shows nothing yet. */
export function TipsUploadBanner(_props: Props) {
  return null;
}
