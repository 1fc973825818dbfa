import { Platform } from 'react-native';

// A comma would end the filter. Encoders refuse odd sides.
const PADDING = 'pad=width=ceil(max(iw\\,ih)/2)*2:height=ow/(1):x=(ow-iw)/2:y=(oh-ih)/2';
const SCALED_PADDING =
  'scale=w=1280:h=1280:force_original_aspect_ratio=1,pad=width=max(iw\\,ih):height=ow/(1):x=(ow-iw)/2:y=(oh-ih)/2';

/** The filter that centres a picture in a square. Android's devices are spared the largest ones. */
export const getSquarePadding = () => (Platform.OS === 'android' ? SCALED_PADDING : PADDING);
