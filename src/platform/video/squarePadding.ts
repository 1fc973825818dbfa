import { Platform } from 'react-native';

// A comma would end the filter. Encoders refuse odd sides, and no phone plays the ten bits of an HDR clip as H.264.
const SHRINKING = 'scale=w=min(iw\\,1920):h=min(ih\\,1920):force_original_aspect_ratio=1';
const PADDING = 'pad=width=ceil(max(iw\\,ih)/2)*2:height=ow/(1):x=(ow-iw)/2:y=(oh-ih)/2';
const SCALING = 'scale=w=1280:h=1280:force_original_aspect_ratio=1';
const COLOURS = 'format=yuv420p';

/** The filter that centres a picture in a square which every device can play. Android's are spared the largest ones. */
export const getSquarePadding = () => [Platform.OS === 'android' ? SCALING : SHRINKING, PADDING, COLOURS].join(',');
